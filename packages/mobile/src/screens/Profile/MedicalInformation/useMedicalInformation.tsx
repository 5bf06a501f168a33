import type {Customer, GeneralPractice} from '@kelvo/model';
import {Button} from '../../../components/Button';
import {openIfPossible} from '../../../components/contactPharmacy';
import {Icon, type IconName} from '../../../components/Icon';
import {t} from '../../../i18n/i18n';
import {formatFullAddress} from '../../../state/addresses/addressMappers';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {Exemption} from '../Exemption/Exemption';
import type {ProfileDetailsItem} from '../ProfileDetailsList';
import {PracticeNotice} from './PracticeNotice';

const addressOf = ({address1, address2, address3, city, postcode}: GeneralPractice) =>
  address1 &&
  city &&
  postcode &&
  formatFullAddress({line1: address1, line2: address2, line3: address3, postTown: city, postcode});

const icon = (name: IconName) => () => <Icon name={name} color={Colours.TEAL_900} />;
const Phone = icon('phone');
const Envelope = icon('email-outline');
const buttonStyle = {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM, marginTop: Sizing.SM} as const;

interface Known {
  customer?: Customer;
  gp?: GeneralPractice;
}

export function useMedicalInformation({customer, gp}: Known): {detailsList: ProfileDetailsItem[]} {
  if (!customer || !gp) return {detailsList: []};
  const items: ProfileDetailsItem[] = [
    {
      title: 'How I pay for prescriptions',
      testID: 'how-i-pay-for-prescriptions',
      content: <Exemption isDetailList />,
      mainTitle: true,
      endsSection: true,
    },
    {
      heading: t('profile:profile.medicalInformation.gpSurgeryDetailsTitle'),
      title: 'GP practice',
      testID: 'gp-practice',
      content: addressOf(gp),
      Banner: gp.phone && <PracticeNotice isNhsLoginVerified={customer.isNhsLoginVerified} />,
    },
    {
      title: 'GP contact number',
      testID: 'gp-contact-number',
      content: gp.phone,
      hideDivider: true,
      Button: (
        <Button.Secondary
          title={t('profile:profile.medicalInformation.callGpButton')}
          Icon={Phone}
          handlePress={() => openIfPossible(`tel:${gp.phone}`)}
          containerStyle={buttonStyle}
          testID="call-gp-button"
        />
      ),
    },
    {
      title: 'GP email address',
      testID: 'gp-email-address',
      content: gp.email,
      hideDivider: true,
      Button: (
        <Button.Secondary
          title={t('profile:profile.medicalInformation.emailGpButton')}
          Icon={Envelope}
          handlePress={() => openIfPossible(`mailto:${gp.email}`)}
          containerStyle={buttonStyle}
          testID="email-gp-button"
        />
      ),
    },
  ];
  return {detailsList: items.filter(({content}) => content)};
}
