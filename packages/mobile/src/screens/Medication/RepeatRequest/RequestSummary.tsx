import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {outOfReach} from '../../../components/outOfReach';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useMedication} from '../../../state/medication/MedicationContext';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {RequestedItems} from './RequestedItems';
import {SendRequestButton} from './SendRequestButton';
import {useSendsByItself} from './useSendsByItself';

const styles = StyleSheet.create({
  body: {gap: Sizing.LG},
  header: {gap: Sizing.SM},
  disabled: {opacity: 0.5},
});

/** The last look at a request before it goes to the GP. */
export function RequestSummary() {
  const {navigate} = useAppNavigation();
  const {selectedRequests = [], gpNote, sending} = useMedication().medicationState;
  const isSending = sending === 'running';
  const sendsByItself = useSendsByItself();
  return (
    <Page
      testID="request-summary"
      footer={
        sendsByItself ? (
          <Button.Primary
            title={t('medication:requestSummary.continueButtonTitle')}
            onPress={() => navigate('Medication', {screen: 'RequestDeliveryAddress'})}
            inProgress={isSending}
            disabled={isSending || selectedRequests.length === 0}
            disabledStyle={styles.disabled}
            testID="request-continue-button"
          />
        ) : (
          <SendRequestButton title={t('medication:requestSummary.sendRequestButtonTitle')} />
        )
      }
    >
      <View {...(isSending && outOfReach)} style={styles.body}>
        <View style={styles.header}>
          <KelvoText role="heading" variation="header1">
            {t('medication:requestSummary.header.title')}
          </KelvoText>
          <KelvoText variation="body2" color={Colours.NAVY_400}>
            {t('medication:requestSummary.header.subtitle')}
          </KelvoText>
        </View>
        {selectedRequests.length > 0 && <RequestedItems items={selectedRequests} hasNoteToGP={Boolean(gpNote)} />}
        {!gpNote && (
          <>
            <KelvoText center variation="body2">
              {t('medication:requestSummary.noteToGp.label')}
            </KelvoText>
            <Button.Secondary
              title={t('medication:requestSummary.noteToGp.buttonTitle')}
              onPress={() => navigate('Medication', {screen: 'AddNoteToGp'})}
              testID="add-note-to-gp-button"
            />
          </>
        )}
      </View>
    </Page>
  );
}
