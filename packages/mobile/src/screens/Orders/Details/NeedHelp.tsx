import {useEffect, useRef} from 'react';
import {type ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {Bold} from '../../../components/Bold';
import {Button} from '../../../components/Button';
import {aboveNext, FilterDropdown} from '../../../components/FilterDropdown';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {TextInput} from '../../../components/TextInput';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {useDesignSystem} from '../../../theme/DesignSystem';
import {Sizing} from '../../../theme/sizing';
import {DetailsHeader} from './DetailsHeader';
import {OrderSpinner} from './OrderSpinner';
import {useOrderCancellation} from './useOrderCancellation';

const styles = StyleSheet.create({
  page: {padding: 0, backgroundColor: Colours.BLUE_10},
  header: {backgroundColor: Colours.WHITE},
  section: {gap: Sizing.MD, padding: Sizing.MD, backgroundColor: Colours.WHITE},
  fill: {flex: 1},
  contact: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
  cancel: {backgroundColor: Colours.ERROR_800},
  cancelDisabled: {backgroundColor: Colours.ERROR_50},
  form: {gap: Sizing.MD},
  reasonTitle: {marginTop: Sizing.MD, marginBottom: Sizing.SM},
  roomForReasons: {paddingBottom: 80},
  note: {textAlignVertical: 'top', padding: Sizing.SM},
});

const PhoneIcon = () => <Icon name="phone" size={20} color={Colours.TEAL_900} />;
const EmailIcon = () => <Icon name="email" size={20} color={Colours.TEAL_900} />;

/** Help from the pharmacists; for an order also the way to cancel it. */
export function NeedHelp({route}: {route: {params?: {id?: string}}}) {
  const id = route.params?.id;
  const {goBack} = useAppNavigation();
  const help = useOrderCancellation(id);
  const {isLoading, cancellationInProgress} = help;

  const scrollRef = useRef<ScrollView>(null);
  useEffect(() => {
    if (cancellationInProgress && !isLoading) scrollRef.current?.scrollToEnd({animated: true});
  }, [cancellationInProgress, isLoading]);

  if (isLoading) return <OrderSpinner onBack={goBack} />;
  return (
    <Page scrollRef={scrollRef} bodyStyle={styles.page} testID="need-help">
      <View style={styles.header}>
        <DetailsHeader title={t('help:needHelp.headerTitle')} onBack={goBack} />
      </View>
      <View style={[styles.section, !id && styles.fill]}>
        <KelvoText variation="header2">{t('help:needHelp.title')}</KelvoText>
        <KelvoText variation="body1">
          {`${t('help:needHelp.callSubtitleOne')} `}
          <Bold>{t('help:needHelp.callSubtitleTwo')}</Bold>
        </KelvoText>
        <Button.Secondary
          title={t('help:needHelp.callButtonTitle')}
          Icon={PhoneIcon}
          containerStyle={styles.contact}
          handlePress={help.handleCallPharmacistPress}
          testID="call-pharmacist-button"
        />
        <KelvoText variation="body1">{t('help:needHelp.emailSubtitle')}</KelvoText>
        <KelvoBanner variation="info">
          <KelvoText variation="title2">{t('help:needHelp.emailInfoText')}</KelvoText>
        </KelvoBanner>
        <Button.Secondary
          title={t('help:needHelp.emailButtonTitle')}
          Icon={EmailIcon}
          containerStyle={styles.contact}
          handlePress={help.handleEmailPress}
          testID="email-pharmacist-button"
        />
      </View>
      {id && (
        <View style={[styles.section, cancellationInProgress && styles.roomForReasons]}>
          <KelvoText variation="header2">{t('help:needHelp.cancelOrderTitle')}</KelvoText>
          <KelvoText variation="body1">{t('help:needHelp.cancelOrderSubtitle')}</KelvoText>
          {cancellationInProgress ? (
            <CancellationForm {...help} />
          ) : (
            <Button.Primary
              title={t('help:needHelp.cancelOrderButtonTitle')}
              containerStyle={styles.cancel}
              handlePress={help.toggleCancellationRequest}
              testID="start-cancellation-request-button"
            />
          )}
        </View>
      )}
    </Page>
  );
}

function CancellationForm({
  reasons,
  reasonId,
  setReasonId,
  reasonDetails,
  isReasonListOpen,
  setIsReasonListOpen,
  reasonNote,
  setReasonNote,
  cancelOrderInProgress,
  handleCancelOrder,
  toggleCancellationRequest,
}: ReturnType<typeof useOrderCancellation>) {
  const {height} = useWindowDimensions();
  const {textStyles} = useDesignSystem();
  return (
    <View style={styles.form} testID="cancellation-in-progress">
      <View style={aboveNext()}>
        <KelvoText variation="title2" style={styles.reasonTitle}>
          {t('help:needHelp.cancellationSubtitle')}
        </KelvoText>
        <FilterDropdown
          label={t('help:needHelp.cancellationSubtitle')}
          open={isReasonListOpen}
          setOpen={setIsReasonListOpen}
          currentValue={reasonId ?? ''}
          setValue={setReasonId}
          items={reasons.map(({id, text}, index) => ({
            value: id,
            label: text,
            itemKey: `cancellation-reason-${index}`,
          }))}
          testID="cancellation-dropdown"
        />
      </View>
      {reasonDetails?.requiresNote && (
        <TextInput
          multiline
          numberOfLines={4}
          maxLength={400}
          label={t('help:needHelp.requiresNote')}
          labelStyle={textStyles.title2}
          value={reasonNote}
          onChangeText={setReasonNote}
          autoCapitalize="sentences"
          autoCorrect
          style={[styles.note, {height: height / 10}]}
          testID="reason-note"
        />
      )}
      <Button.Primary
        title={t('help:needHelp.sendCancellationRequest')}
        containerStyle={styles.cancel}
        disabled={!reasonDetails || cancelOrderInProgress}
        disabledStyle={styles.cancelDisabled}
        handlePress={handleCancelOrder}
        testID="send-cancellation-request-button"
      />
      <Button.Secondary
        title={t('help:needHelp.cancelRequest')}
        disabled={cancelOrderInProgress}
        handlePress={toggleCancellationRequest}
        testID="still-want-my-order-button"
      />
    </View>
  );
}
