import {StyleSheet, View} from 'react-native';
import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {t} from '../../i18n/i18n';
import {useAppNavigation} from '../../state/navigation/navigation';
import {asyncStorageGetData} from '../../state/storage/asyncStorage';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {RequestOrReason} from './RequestOrReason';

const styles = StyleSheet.create({
  footer: {
    padding: Sizing.MD,
    backgroundColor: Colours.WHITE,
    borderTopWidth: 0.5,
    borderTopColor: Colours.NAVY_100,
  },
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
});

const Plus = () => <Icon set="awesome" name="plus" size={20} color={Colours.WHITE} />;

interface RequestMedicationFooterProps {
  shouldShowThirdPartyRequestsDisabledBanner: boolean;
}

/** Starts a request, or tells why none is possible. */
export function RequestMedicationFooter({shouldShowThirdPartyRequestsDisabledBanner}: RequestMedicationFooterProps) {
  const {navigate, isFocused} = useAppNavigation();

  async function request() {
    const isExplained = await asyncStorageGetData('hideHowRequestsWork');
    if (isFocused()) navigate('Medication', {screen: isExplained ? 'SelectRequestItems' : 'HowRequestsWork'});
  }

  return (
    <View style={styles.footer}>
      <RequestOrReason gpRefusesRequests={shouldShowThirdPartyRequestsDisabledBanner}>
        <Button.Primary
          title={t('medication:medication.footer.buttonTitle')}
          Icon={Plus}
          onPress={request}
          containerStyle={styles.button}
          testID="request-medication-button"
        />
      </RequestOrReason>
    </View>
  );
}
