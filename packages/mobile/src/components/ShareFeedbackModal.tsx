import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {t} from '../i18n/i18n';
import {isDateWithinLast24Hours} from '../state/dates/timeSince';
import {CustomFirebaseEvents} from '../state/feedback/customFirebaseEvents';
import {recordCustomFbEvent} from '../state/feedback/recordCustomFbEvent';
import {useAppNavigation} from '../state/navigation/navigation';
import {asyncStorageGetData} from '../state/storage/asyncStorage';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Button} from './Button';
import {CloseButton} from './CloseButton';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';
import {Sheet} from './Sheet';

type ShareFeedbackModalProps = {isVisible: boolean; handleClose: () => void; style?: StyleProp<ViewStyle>};

const styles = StyleSheet.create({
  card: {alignItems: 'center', paddingTop: 12, paddingBottom: 20, paddingHorizontal: Sizing.MD},
  subtitle: {marginTop: 12},
  answers: {flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: Sizing.MD},
  answer: {flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 6, paddingHorizontal: Sizing.SM},
});

const Heart = () => <Icon name="cards-heart" size={20} color={Colours.WHITE} />;

/** A happy patient is led to the store's stars, an unhappy one to a form. */
export function ShareFeedbackModal({isVisible, handleClose, style}: ShareFeedbackModalProps) {
  const {navigate} = useAppNavigation();

  function answer(experience: 'positive' | 'negative') {
    handleClose();
    recordCustomFbEvent({name: CustomFirebaseEvents.ShareFeedback, params: {experience}});
  }

  function praise() {
    answer('positive');
    navigate('General', {screen: 'RateOnAppStoreModal'});
  }

  async function complain() {
    answer('negative');
    const date = await asyncStorageGetData('lastSubmittedAppFeedback');
    if (date && isDateWithinLast24Hours({date}))
      navigate('General', {screen: 'ThanksForSharingModal', params: {hasAlreadyReviewed: true}});
    else navigate('General', {screen: 'WhatCanWeDoBetterModal'});
  }

  return (
    <Sheet
      isCard
      isVisible={isVisible}
      onClose={handleClose}
      style={[styles.card, style]}
      testID="share-feedback-modal"
    >
      <CloseButton label="close modal" size={28} hitSlop={10} onPress={handleClose} testID="close-resend-modal" />
      <KelvoText center role="heading" variation="header1">
        {t('general:shareFeedbackModal.title')}
      </KelvoText>
      <KelvoText center variation="body2" color={Colours.NAVY_700} style={styles.subtitle}>
        {t('general:shareFeedbackModal.subtitle')}
      </KelvoText>
      <View style={styles.answers}>
        <Button.Secondary
          title={t('general:shareFeedbackModal.notSoGoodAction')}
          handlePress={complain}
          containerStyle={styles.answer}
        />
        <Button.Primary
          title={t('general:shareFeedbackModal.loveItAction')}
          Icon={Heart}
          handlePress={praise}
          containerStyle={styles.answer}
        />
      </View>
    </Sheet>
  );
}
