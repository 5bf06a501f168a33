import {LinkedAccountPatientName} from '../../components/LinkedAccountPatientName';
import {LinkedAccountsInfoModal} from '../../components/LinkedAccountsInfoModal';
import {OrderItems} from '../../components/OrderItems';
import {Opens} from './Opens';

const items = [
  {description: 'Levothyroxine 100microgram tablets', itemQuantityText: '28 tablets'},
  {
    description: 'Salbutamol 100micrograms/dose breath actuated inhaler CFC free',
    itemQuantityText: '1 inhaler',
    onHoldDetails: {reason: 'Out of stock', expectedResolutionDate: {longText: 'Monday 11 March'}},
  },
];

export const orderDetails = {
  OrderItems: {
    'of a placed order': () => <OrderItems items={items} />,
    'on hold': () => <OrderItems orderIsOnHold items={items} />,
    'with the prescriber, without quantities': () => (
      <OrderItems items={items} showQuantity={false} prescriber="Kelvo Clinic" />
    ),
  },
  LinkedAccountPatientName: {
    'of a long name': () => (
      <LinkedAccountPatientName
        openInfoModal={() => {}}
        patientName="Hubert Blaine Wolfeschlegelsteinhausenbergerdorff-Featherstonehaugh"
      />
    ),
  },
  LinkedAccountsInfoModal: {
    'tells why': () => (
      <Opens>
        {(isOpen, close) => <LinkedAccountsInfoModal isLinkedAccountsInfoModalOpen={isOpen} closeModal={close} />}
      </Opens>
    ),
  },
};
