import type {Customer} from '@kelvo/model';
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {Image, Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {SkeletonLoad} from '../../../components/SkeletonLoad';
import {TryAgain} from '../../../components/TryAgain';
import {t} from '../../../i18n/i18n';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {Sizing} from '../../../theme/sizing';
import {ViewExemptionEvidenceModal} from './ViewExemptionEvidenceModal';

const styles = StyleSheet.create({
  block: {gap: Sizing.SM},
  // Its middle shows.
  cut: {height: 200, justifyContent: 'center', overflow: 'hidden'},
  square: {width: '100%', aspectRatio: 1},
  placeholder: {position: 'absolute', top: 0, left: 0, width: '100%'},
});

/**
 * The photo that the pharmacy keeps. It lies behind a link that is given out for each look: there may be another photo
 * since the last one, also under the same id.
 */
function useStoredEvidence(customer: Customer) {
  const {customers} = useStores();
  const load = useCallback(() => customers.getEvidenceUrl(customer.id), [customers, customer]);
  const {status, value, execute} = useAsync(load, false);
  const [picture, setPicture] = useState<'shown' | 'failed'>();
  const look = useCallback(() => {
    setPicture(before => (before === 'failed' ? undefined : before));
    execute();
  }, [execute]);
  useFocusEffect(look);
  return {
    link: value?.link,
    isShown: picture === 'shown',
    hasFailed: status === AsyncCallStatus.error || picture === 'failed',
    handleShown: () => setPicture('shown'),
    handleFailed() {
      logFailure('Failed to show the evidence of an exemption', new Error('The picture did not load'));
      setPicture('failed');
    },
    tryAgain: look,
  };
}

interface StoredEvidenceProps {
  customer: Customer;
  /** Shows no more of it than a list has room for. */
  isCut: boolean;
  onUpdate: () => void;
}

/** What the patient has shown as evidence, at full width on a press, with a way to replace it. */
export function StoredEvidence({customer, isCut, onUpdate}: StoredEvidenceProps) {
  const {link, isShown, hasFailed, ...handle} = useStoredEvidence(customer);
  const {height} = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  const source = {uri: link};
  return (
    <View style={styles.block} testID="exemption-photo-evidence-preview">
      {hasFailed ? (
        <TryAgain onPress={handle.tryAgain} />
      ) : (
        <View style={isCut ? styles.cut : styles.square}>
          {link && (
            <Pressable
              role="button"
              aria-label={t('profile:exemptionsStatus.viewEvidence.title')}
              onPress={() => setIsOpen(true)}
              testID="exemption-evidence-image"
            >
              <Image
                source={source}
                resizeMode="contain"
                onLoad={handle.handleShown}
                onError={handle.handleFailed}
                style={styles.square}
              />
            </Pressable>
          )}
          {!(link && isShown) && <SkeletonLoad style={[styles.placeholder, {height: height / 4}]} />}
        </View>
      )}
      {(isShown || hasFailed) && (
        <>
          <Button.Secondary
            title={t('profile:exemptionsStatus.showEvidence.updateEvidenceTitle')}
            handlePress={onUpdate}
            testID="update-evidence-button"
          />
          <KelvoText variation="body2">{t('profile:exemptionsStatus.addPhotoEvidenceSubtitle')}</KelvoText>
        </>
      )}
      <ViewExemptionEvidenceModal
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        title={t('profile:exemptionsStatus.viewEvidence.title')}
        testID="view-exemption-photo-evidence"
      >
        <Image source={source} resizeMode="cover" style={styles.square} />
      </ViewExemptionEvidenceModal>
    </View>
  );
}
