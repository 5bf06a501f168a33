import {Page} from '../../../components/Page';
import {usePractice} from '../../../state/profile/usePractice';
import {useUsers} from '../../../state/user/UserContext';
import {ProfileDetailsList} from '../ProfileDetailsList';
import {useMedicalInformation} from './useMedicalInformation';

/** How the patient pays for prescriptions, and who their GP is. */
export function MedicalInformation() {
  const {customer} = useUsers().userState;
  const {gp, isLoading, tryAgain} = usePractice();
  const {detailsList} = useMedicalInformation({customer, gp});
  return (
    <Page
      testID="medical-information"
      isLoading={isLoading}
      tryAgain={tryAgain}
      scrolls={false}
      bodyStyle={{padding: 0}}
    >
      <ProfileDetailsList items={detailsList} />
    </Page>
  );
}
