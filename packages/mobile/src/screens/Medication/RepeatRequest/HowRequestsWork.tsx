import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Button} from '../../../components/Button';
import {Icon, type IconName} from '../../../components/Icon';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {asyncStorageStoreData} from '../../../state/storage/asyncStorage';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {DashedLine, RequestStatusItem} from '../RequestStatusItem';

const styles = StyleSheet.create({
  steps: {paddingTop: Sizing.LG},
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
});

const Plus = () => <Icon set="awesome" name="plus" size={16} color={Colours.WHITE} />;

const step = (name: IconName) => () => <Icon name={name} size={36} color={Colours.TEAL_800} />;
const Items = step('pill');
const Approval = step('clock-outline');
const Delivery = step('truck');

/** Explains a request, until the patient knows. */
export function HowRequestsWork() {
  const {navigate} = useAppNavigation();
  const dashHeight = 0.14 * useWindowDimensions().height;
  const goOn = () => navigate('Medication', {screen: 'SelectRequestItems'});

  function dontShowAgain() {
    asyncStorageStoreData({key: 'hideHowRequestsWork', value: 'true'});
    goOn();
  }

  return (
    <Page
      testID="how-requests-work"
      footer={
        <>
          <Button.Primary
            title={t('medication:howRequestsWork.newRequestButtonTitle')}
            Icon={Plus}
            onPress={goOn}
            containerStyle={styles.button}
            testID="new-request-button"
          />
          <Button.Secondary
            title={t('medication:howRequestsWork.dontShowAgainButtonTitle')}
            onPress={dontShowAgain}
            testID="dont-show-again"
          />
        </>
      }
    >
      <View style={styles.steps}>
        <RequestStatusItem
          title={t('medication:howRequestsWork.infoItems.requestItems.title')}
          subtitle={t('medication:howRequestsWork.infoItems.requestItems.subtitle')}
          dashHeight={dashHeight}
          Icon={Items}
          Dash={DashedLine}
        />
        <RequestStatusItem
          title={t('medication:howRequestsWork.infoItems.gpApproval.title')}
          subtitle={t('medication:howRequestsWork.infoItems.gpApproval.subtitle')}
          dashHeight={dashHeight}
          Icon={Approval}
          Dash={DashedLine}
        />
        <RequestStatusItem
          title={t('medication:howRequestsWork.infoItems.scheduleDelivery.title')}
          subtitle={t('medication:howRequestsWork.infoItems.scheduleDelivery.subtitle')}
          Icon={Delivery}
        />
      </View>
    </Page>
  );
}
