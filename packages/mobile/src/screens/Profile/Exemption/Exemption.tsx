import {type ExemptionCode, isCertificateExemption} from '@kelvo/model';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {SafeView} from '../../../components/SafeView';
import {Surface} from '../../../components/Surface';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {EvidenceSelector} from './EvidenceSelector';
import {StoredEvidence} from './StoredEvidence';

const styles = StyleSheet.create({
  block: {gap: Sizing.MD},
  page: {margin: Sizing.MD},
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.MD,
    paddingVertical: Sizing.SM,
    borderBottomWidth: 0.5,
    borderBottomColor: Colours.NAVY_100,
  },
  text: {flex: 1},
  action: {gap: Sizing.SM},
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
});

const Plus = () => <Icon name="plus" color={Colours.WHITE} />;

function Status({code, onPress}: {code?: ExemptionCode | null; onPress: () => void}) {
  return (
    <Surface
      onPress={onPress}
      pressedOpacity={0.75}
      style={styles.status}
      testID={code ? 'nhs-exemption-status' : 'pay-for-exemptions-row'}
    >
      {code && (
        <KelvoText variation="header1" testID="exemption-code">
          {code}
        </KelvoText>
      )}
      <KelvoText variation="body1" style={styles.text} testID={code ? 'exemption-description' : undefined}>
        {code ? t(`profile:exemptionsStatus.exemptions.${code}`) : t('profile:exemptionsStatus.paidPrescriptions')}
      </KelvoText>
      <Icon name="chevron-right" color={Colours.NAVY_200} />
    </Surface>
  );
}

/** How the patient pays for prescriptions. A certificate is to be shown, too. */
export function Exemption({isDetailList = false}: {isDetailList?: boolean}) {
  const {customer} = useUsers().userState;
  const {navigate} = useAppNavigation();
  const [isSelectorOpen, setIsSelectorOpen] = useState(false);
  const code = customer?.exemptionCode;
  const fileId = customer?.exemptionEvidenceFileId;
  const needsEvidence = isCertificateExemption(code);

  const choose = () => navigate('Profile', {screen: 'SelectExemption'});
  const openSelector = () => setIsSelectorOpen(true);

  const content = (
    <>
      <Status code={code} onPress={choose} />
      {!code && (
        <View style={styles.action} testID="add-exemption-details">
          <Button.Primary
            title={t('profile:exemptionsStatus.addExemptionButton')}
            Icon={Plus}
            handlePress={choose}
            containerStyle={styles.button}
            testID="add-exemption-button"
          />
          <KelvoText variation="body2">
            {t('profile:exemptionsStatus.addExemptionSubtitle.thisEntitlesYou')}
            <Bold>{t('profile:exemptionsStatus.addExemptionSubtitle.freeNHSPrescriptions')}</Bold>
          </KelvoText>
        </View>
      )}
      {needsEvidence && !fileId && (
        <View style={styles.action} testID="exemption-photo-evidence-required">
          <Button.Primary
            title={t('profile:exemptionsStatus.addPhotoEvidenceButton')}
            Icon={Plus}
            handlePress={openSelector}
            containerStyle={styles.button}
            testID="add-photo-evidence-button"
          />
          <KelvoText variation="body2">{t('profile:exemptionsStatus.addPhotoEvidenceSubtitle')}</KelvoText>
        </View>
      )}
      {needsEvidence && fileId && customer && (
        <StoredEvidence key={fileId} customer={customer} isCut={isDetailList} onUpdate={openSelector} />
      )}
      <EvidenceSelector isOpen={isSelectorOpen} onClose={() => setIsSelectorOpen(false)} />
    </>
  );
  return isDetailList ? (
    <View style={styles.block} testID="exemption">
      {content}
    </View>
  ) : (
    <SafeView testID="exemption">
      <View style={[styles.block, styles.page]}>{content}</View>
    </SafeView>
  );
}
