import type {Customer} from '@kelvo/model';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {validateContactNumber} from '../../../state/forms/registrationForms';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useCustomer} from '../../../state/queries/useCustomer';
import {useUsers} from '../../../state/user/UserContext';

type Numbers = Pick<Customer, 'mobile' | 'landline'>;

const useNumbersForm = () =>
  useValidatedForm<{mobile: string; landline: string}, Numbers>(validateContactNumber, {
    defaultValues: {mobile: '', landline: ''},
  });
export type NumbersForm = ReturnType<typeof useNumbersForm>;

export function useContactNumbers() {
  const {userState} = useUsers();
  const {data: customer = userState.customer, updateContactNumbers} = useCustomer();
  const form = useNumbersForm();

  // It goes on after the patient has been led back to their details.
  const save = ({mobile, landline}: Numbers) =>
    updateContactNumbers({...(mobile && {mobile}), ...(landline && {landline})});
  const {status, execute} = useAsync(form.handleSubmit(save), false);

  return {
    form,
    mobile: customer?.mobile,
    landline: customer?.landline,
    /** Else NHS login tells the pharmacy the numbers. */
    isEditable: Boolean(customer && !customer.isNhsLoginVerified),
    isAddingMobile: Boolean(customer?.landline && !customer.mobile),
    isSaving: status === AsyncCallStatus.pending,
    handleContinue: () => execute(),
  };
}
