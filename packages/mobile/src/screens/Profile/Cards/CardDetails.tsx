import type {StoredCard} from '@kelvo/model';
import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {EditLink} from '../../../components/EditLink';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useProfile} from '../../../state/profile/ProfileContext';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {useLeadBack} from '../useLeadBack';
import {DeleteCardModal} from './DeleteCardModal';
import {iconToDisplay} from './iconToDisplay';
import {useCardDetails} from './useCardDetails';

const styles = StyleSheet.create({
  top: {flexDirection: 'row', alignItems: 'flex-start', gap: Sizing.MD},
  card: {flex: 1, alignItems: 'flex-start', gap: Sizing.SM},
  expired: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: 12,
    borderRadius: Sizing.XS,
    backgroundColor: Colours.ERROR_50,
  },
  field: {gap: Sizing.XS, paddingBottom: Sizing.MD, borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
  delete: {borderColor: Colours.ERROR_900},
  deleteTitle: {color: Colours.ERROR_900},
  busy: {opacity: 0.5},
});

const StarIcon = () => <Icon name="star-outline" color={Colours.WHITE} />;
const BinIcon = () => <Icon name="trash-can-outline" color={Colours.ERROR_900} />;

function Field({label, value, isWrong}: {label: string; value?: string; isWrong?: boolean}) {
  return (
    <View style={styles.field}>
      <KelvoText variation="body1" color={isWrong ? Colours.ERROR_800 : Colours.NAVY_400}>
        {label}
      </KelvoText>
      {value && (
        <KelvoText variation="body2" color={isWrong ? Colours.ERROR_800 : undefined}>
          {value}
        </KelvoText>
      )}
    </View>
  );
}

/** A card that the patient has saved. */
export function CardDetails({route}: {route: {params: {id: string}}}) {
  const {savedCards} = useProfile().profileState;
  const email = useUsers().userState.customer?.email;
  const held = savedCards?.cards?.find(({id}) => id === route.params.id);
  // While the screen goes, it still shows one.
  const [card, setCard] = useState(held);
  if (held && held !== card) setCard(held);
  useLeadBack('PaymentMethods', !held);
  return card && email && <Details card={card} email={email} />;
}

function Details({card, email}: {card: StoredCard; email: string}) {
  const navigation = useNavigation();
  const {isEditing, ...details} = useCardDetails(card, email);

  useEffect(() => {
    const title = t(`profile:profile.paymentMethods.cardDetails.${isEditing ? 'editTitle' : 'title'}`);
    navigation.setOptions({title});
  }, [navigation, isEditing]);

  return (
    <Page footer={isEditing ? <EditButtons {...details} /> : <Buttons {...details} />} testID="saved-card-details">
      <View style={styles.top}>
        <View style={styles.card}>
          {iconToDisplay(card, 'LG')}
          <KelvoText role="heading" aria-level={2} variation="header1">
            {card.scheme}
          </KelvoText>
          {details.isDefault && (
            <KelvoText variation="title2" color={Colours.SUCCESS_900} testID="default-messaging">
              {t('profile:profile.paymentMethods.cardDetails.defaultCard')}
            </KelvoText>
          )}
        </View>
        {!isEditing && (
          <EditLink
            title={t('profile:profile.paymentMethods.cardDetails.edit')}
            onPress={details.handleEditButton}
            testID="edit-card-button"
          />
        )}
      </View>
      {details.hasExpired && (
        <View style={styles.expired} testID="expired-card-banner">
          <Icon name="alert" size={22} color={Colours.ERROR_900} />
          <KelvoText variation="body2" color={Colours.ERROR_900}>
            {t('profile:profile.paymentMethods.cardDetails.expiredCard')}
          </KelvoText>
        </View>
      )}
      <Field label={t('profile:profile.paymentMethods.cardDetails.cardholderName')} value={card.name} />
      <Field
        label={t('profile:profile.paymentMethods.cardDetails.cardNumber')}
        value={`${t('profile:profile.paymentMethods.savedCard.dots')}${card.last4 ?? ''}`}
      />
      {isEditing ? (
        <KelvoTextInput
          value={details.typedExpiry}
          onChangeText={details.handleTypedExpiry}
          onSubmitEditing={() => !details.isSaving && details.handleSaveChanges()}
          placeholder={t('profile:profile.paymentMethods.cardDetails.expiryDate')}
          error={details.isExpiryInvalid}
          keyboardType="number-pad"
          returnKeyType="done"
          testID="edit-card-expiry-date-input"
        />
      ) : (
        details.expiry && (
          <Field
            label={t('profile:profile.paymentMethods.cardDetails.expiryDate')}
            value={details.expiry}
            isWrong={details.hasExpired}
          />
        )
      )}
      <DeleteCardModal
        isOpen={details.isSheetOpen}
        isBusy={details.isDeleting}
        onClose={details.closeDeleteSheet}
        handleDeletePress={details.handleDeletePress}
        card={card}
      />
    </Page>
  );
}

type ButtonsProps = Omit<ReturnType<typeof useCardDetails>, 'isEditing'>;

const EditButtons = ({isSaving, handleSaveChanges, stopEditing}: ButtonsProps) => (
  <>
    <Button.Primary
      title={t('profile:profile.paymentMethods.cardDetails.saveChangesButton')}
      handlePress={handleSaveChanges}
      disabled={isSaving}
      inProgress={isSaving}
      testID="save-card-changes"
    />
    <Button.Secondary
      title={t('profile:profile.paymentMethods.cardDetails.cancelChangesButton')}
      handlePress={stopEditing}
      testID="cancel-card-changes"
    />
  </>
);

const Buttons = ({isDefault, hasExpired, isBusy, handleDefaultButton, openDeleteSheet}: ButtonsProps) => (
  <>
    {!isDefault && !hasExpired && (
      <Button.Primary
        title={t('profile:profile.paymentMethods.cardDetails.setDefault')}
        Icon={StarIcon}
        handlePress={handleDefaultButton}
        disabled={isBusy}
        inProgress={isBusy}
        containerStyle={styles.button}
        testID="set-card-as-default-button"
      />
    )}
    <Button.Secondary
      title={t('profile:profile.paymentMethods.cardDetails.deleteCard')}
      titleStyle={styles.deleteTitle}
      Icon={BinIcon}
      handlePress={openDeleteSheet}
      disabled={isBusy}
      containerStyle={[styles.button, styles.delete, isBusy && styles.busy]}
      testID="delete-card-button"
    />
  </>
);
