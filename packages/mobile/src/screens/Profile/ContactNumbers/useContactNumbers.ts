import type {Customer} from '@kelvo/model';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {validateContactNumber} from '../../../state/forms/registrationForms';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useCustomer} from '../../../state/queries/useCustomer';
import {useUsers} from '../../../state/user/UserContext';
import {UserActionTypes} from '../../../state/user/userReducer';

type Numbers = Pick<Customer, 'mobile' | 'landline'>;

const useNumbersForm = () =>
  useValidatedForm<{mobile: string; landline: string}, Numbers>(validateContactNumber, {
    defaultValues: {mobile: '', landline: ''},
  });
export type NumbersForm = ReturnType<typeof useNumbersForm>;

export function useContactNumbers() {
  const {userState, dispatchUsers, getCurrentStatus} = useUsers();
  const {updateContactNumbers} = useCustomer();
  const form = useNumbersForm();
  const {customer} = userState;

  // It goes on after the patient has been led back to their details.
  async function save(typed: Numbers) {
    try {
      const changed = await updateContactNumbers({
        mobile: typed.mobile || customer?.mobile || undefined,
        landline: typed.landline || customer?.landline || undefined,
      });
      dispatchUsers({type: UserActionTypes.SetCustomer, payload: held => ({...held, ...changed})});
    } catch {
      // Only the answer may have been lost: the next change must not bring the old numbers back.
      getCurrentStatus();
    }
  }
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
