import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {ConfirmExemptionModal} from './ConfirmExemptionModal';
import {ExemptionRow} from './ExemptionRow';
import {useSelectExemption} from './useSelectExemption';

const styles = StyleSheet.create({
  page: {backgroundColor: Colours.GREY_12},
  list: {gap: Sizing.MD},
  saving: {opacity: 0.75},
});

const Or = () => (
  <KelvoText center variation="title1">
    {t('profile:exemptionsStatus.selectExemption.listDivider')}
  </KelvoText>
);

/** The patient tells how they pay for prescriptions. */
export function SelectExemption() {
  const {current, offered, chosen, choose, isSaving, save, savePaying, ...confirmation} = useSelectExemption();
  const currentLabel = t('profile:exemptionsStatus.selectExemption.currentExemption');
  return (
    <Page bodyStyle={styles.page} testID="select-exemption">
      <View style={[styles.list, isSaving && styles.saving]} testID="exemption-list">
        {current && (
          <ExemptionRow
            letter={current}
            reason={t(`profile:exemptionsStatus.exemptions.${current}`)}
            selected
            selectedLabel={currentLabel}
            Divider={<Or />}
          />
        )}
        <ExemptionRow
          reason={t('profile:exemptionsStatus.selectExemption.payForPrescriptions')}
          selected={!current}
          selectedLabel={currentLabel}
          inProgress={isSaving}
          onPress={savePaying}
          Divider={<Or />}
        />
        {offered.map(code => (
          <ExemptionRow
            key={code}
            letter={code}
            reason={t(`profile:exemptionsStatus.exemptions.${code}`)}
            inProgress={isSaving}
            onPress={() => choose(code)}
            Divider={code === 'F' && <Or />}
          />
        ))}
      </View>
      {chosen && (
        <ConfirmExemptionModal
          isOpen={confirmation.isConfirming}
          exemption={chosen}
          isSaving={isSaving}
          onConfirm={save}
          onClose={confirmation.stopConfirming}
          onHide={confirmation.forgetChosen}
        />
      )}
    </Page>
  );
}
