import type {Customer} from '@kelvo/model';
import type {ComponentProps} from 'react';
import {AcutePrescriptionInfoBanner} from '../../components/AcutePrescriptionInfoBanner';
import {AcutePrescriptionInfoModal} from '../../components/AcutePrescriptionInfoModal';
import {Nominate} from '../../components/Nominate';
import {NominatePharmacy} from '../../components/NominatePharmacy';
import {NominationInfoHeader} from '../../components/NominationInfoHeader';
import {RegisterForNHS} from '../../components/RegisterForNHS';
import {UserProvider} from '../../state/user/UserContext';
import {Opens} from './Opens';

const patient: Customer = {id: 'patient-1', email: 'ann@example.com'};
const address = {addressLine1: '1 High Street', addressPostTown: 'London', addressPostcode: 'SW1A 1AA'};

const register =
  (props: ComponentProps<typeof RegisterForNHS>, given: Partial<Customer> = {}) =>
  () => (
    <UserProvider initialValue={{authorized: true, customer: {...patient, ...given}}}>
      <RegisterForNHS {...props} />
    </UserProvider>
  );

export const nhs = {
  AcutePrescriptionInfoBanner: {'leads to the sheet': () => <AcutePrescriptionInfoBanner onPress={() => {}} />},
  AcutePrescriptionInfoModal: {
    'covers the screen': () => (
      <Opens>{(isOpen, close) => <AcutePrescriptionInfoModal isOpen={isOpen} handleClose={close} />}</Opens>
    ),
  },
  RegisterForNHS: {
    'a guest': register({isGuest: true}),
    'a private patient': register({isGuest: false}),
    'a private patient who has begun': register({isGuest: false}, {...address, landline: '020 7946 0000'}),
    'one step left, as a section': register(
      {isGuest: false, isCard: false},
      {...address, mobile: '07700 900000', gp: 1, exemptionUpdated: '2024-03-01T09:00:00Z'},
    ),
  },
  Nominate: {'the panel alone': () => <Nominate />},
  NominatePharmacy: {'in its card': () => <NominatePharmacy />},
  NominationInfoHeader: {'above the card': () => <NominationInfoHeader />},
};
