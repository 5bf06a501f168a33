/*
 * Offers the patient a phone call, an email or the cancellation of the order, all within one
 * sheet. The checkout state decides whether the sheet is visible, while a local flag decides which
 * of two contents it holds: the help page or the cancellation request. The cancellation hook
 * supplies the request and its loading state, and it is given the means to close the sheet.
 */
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Button} from '../../components/Button';
import {callPharmacy, emailPharmacy} from '../../components/contactPharmacy';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Sheet} from '../../components/Sheet';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../state/checkoutV3/checkoutV3Reducer';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {CancellationRequest} from './CancellationRequest';
import {useCancellation} from './useCancellation';

/**
 * Each key is also the name of the icon, so ClickableLink needs just one prop to find its icon,
 * label and action. The arrow around callPharmacy keeps the press event from reaching it as an
 * argument. The labels are read from the settings once, when the module loads.
 */
const contacts = {
  phone: {label: settings.supportPhone, open: () => callPharmacy()},
  'email-outline': {label: settings.supportEmail, open: emailPharmacy},
} as const;

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  scrolls: {flexGrow: 0, flexShrink: 1},
  body: {padding: Sizing.MD, paddingTop: Sizing.LG, gap: Sizing.MD},
  section: {gap: Sizing.XS},
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Sizing.SM,
    paddingVertical: Sizing.SM,
  },
  pressed: {opacity: 0.8},
  divider: {height: 1, backgroundColor: Colours.NAVY_50},
  buttons: {padding: Sizing.MD, gap: Sizing.SM},
  cancel: {backgroundColor: Colours.ERROR_800},
});

/** Whom to ask, and how to cancel the order. */
export function NeedHelpModal() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  // Goes back to false in onClosed rather than in close, so the help page doesn't reappear while
  // the sheet is still on its way out. The next opening then starts at the help page again.
  const [isCancelling, setIsCancelling] = useState(false);
  // Sends no target value, only a toggle, so it is meant for a sheet that is open.
  const close = () => dispatchCheckout({type: CheckoutV3ReducerActionType.toggleNeedHelpModalVisibility});
  const {requestCancellation, isRequestCancellationLoading} = useCancellation(close);
  // The same Sheet stays in place for both contents and turns full screen when the cancellation
  // starts. CancellationRequest is mounted only while isCancelling is true, so whatever state it
  // holds is gone once the sheet has closed. A request under way marks the sheet as busy.
  return (
    <Sheet
      isVisible={checkoutState.isNeedHelpModalVisible}
      onClose={close}
      onClosed={() => setIsCancelling(false)}
      isFullScreen={isCancelling}
      isBusy={isRequestCancellationLoading}
      style={styles.sheet}
      testID="need-help-modal"
    >
      {isCancelling ? (
        <CancellationRequest onCloseIconPress={close} requestCancellation={requestCancellation} />
      ) : (
        <>
          <ScrollView style={styles.scrolls} contentContainerStyle={styles.body}>
            <KelvoText role="heading" variation="H3">
              {t('checkout:needHelpModal.title')}
            </KelvoText>
            <View style={styles.section}>
              <KelvoText variation="T2">{t('checkout:needHelpModal.speakToPharmacy.section.title')}</KelvoText>
              <KelvoText variation="B2">{t('checkout:needHelpModal.speakToPharmacy.section.subtitle')}</KelvoText>
              <ClickableLink iconName="phone" />
            </View>
            <View style={styles.section}>
              <KelvoText variation="T2">{t('checkout:needHelpModal.schedule.section.title')}</KelvoText>
              <KelvoText variation="B2">{t('checkout:needHelpModal.schedule.section.subtitle')}</KelvoText>
              <ClickableLink iconName="email-outline" />
            </View>
            <View style={styles.divider} />
            <View style={styles.section}>
              <KelvoText variation="T2">{t('checkout:needHelpModal.cancel.section.title')}</KelvoText>
              <KelvoText variation="B2" color={Colours.NAVY_700}>
                {t('checkout:needHelpModal.cancel.section.subtitle')}
              </KelvoText>
            </View>
          </ScrollView>
          <View style={styles.buttons}>
            <Button.Primary
              title={t('checkout:needHelpModal.startCancellationButton')}
              handlePress={() => setIsCancelling(true)}
              containerStyle={styles.cancel}
              testID="start-cancellation"
            />
            <Button.Secondary title={t('checkout:needHelpModal.closeButton')} handlePress={close} />
          </View>
        </>
      )}
    </Sheet>
  );
}

/**
 * The type admits only the keys of contacts, so a new link needs an entry there first, under a key
 * that is also a valid icon name.
 */
function ClickableLink({iconName}: {iconName: keyof typeof contacts}) {
  const {label, open} = contacts[iconName];
  return (
    <Pressable role="link" onPress={open} style={({pressed}) => [styles.link, pressed && styles.pressed]}>
      <Icon name={iconName} size={18} color={Colours.TEAL_800} />
      <KelvoText variation="T3" color={Colours.TEAL_800}>
        {label}
      </KelvoText>
    </Pressable>
  );
}
