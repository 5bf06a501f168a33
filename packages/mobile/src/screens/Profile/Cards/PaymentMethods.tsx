import type {ReactElement} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import SvgApplePayMark from '../../../assets/illustrations/SvgApplePayMark';
import SvgCardHand from '../../../assets/illustrations/SvgCardHand';
import SvgGooglePayMark from '../../../assets/illustrations/SvgGooglePayMark';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {TryAgain} from '../../../components/TryAgain';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {SavedWalletCard} from './SavedWalletCard';
import {usePaymentMethods} from './usePaymentMethods';

const styles = StyleSheet.create({
  page: {padding: 0},
  list: {flex: 1},
  rows: {paddingHorizontal: Sizing.MD},
  rule: {borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  // Below the toast that tells of it.
  failed: {paddingTop: 40},
  empty: {gap: Sizing.LG, paddingVertical: Sizing.LG},
  texts: {gap: Sizing.SM},
  wallet: {
    flexDirection: 'row',
    gap: Sizing.MD,
    paddingVertical: Sizing.MD,
    borderTopWidth: 0.5,
    borderTopColor: Colours.NAVY_100,
  },
  walletMark: {width: 28, paddingTop: Sizing.XXS},
  mark: {height: Sizing.MD},
  add: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
});

const PlusIcon = () => <Icon name="hospital" color={Colours.TEAL_800} />;
const Rule = () => <View style={styles.rule} />;

const NoSavedCards = () => (
  <View style={styles.empty}>
    <View testID="no-saved-cards-illustration">
      <SvgCardHand />
    </View>
    <View style={styles.texts} testID="no-saved-cards">
      <KelvoText role="heading" aria-level={2} variation="header2">
        {t('profile:profile.paymentMethods.noPaymentMethods')}
      </KelvoText>
      <KelvoText variation="body1">{t('profile:profile.paymentMethods.saveAPaymentCard')}</KelvoText>
    </View>
  </View>
);

const Wallet = ({mark, title, body}: {mark: ReactElement; title: string; body: string}) => (
  <View style={styles.wallet}>
    <View style={styles.walletMark}>{mark}</View>
    <View>
      <KelvoText variation="body1">{title}</KelvoText>
      <KelvoText variation="body2">{body}</KelvoText>
    </View>
  </View>
);

const ApplePayCard = () => (
  <Wallet
    mark={<SvgApplePayMark style={styles.mark} />}
    title={t('profile:profile.paymentMethods.applePayCard.title')}
    body={t('profile:profile.paymentMethods.applePayCard.body')}
  />
);

const GooglePayCard = () => (
  <Wallet
    mark={<SvgGooglePayMark style={styles.mark} />}
    title={t('profile:profile.paymentMethods.googlePayCard.title')}
    body={t('profile:profile.paymentMethods.googlePayCard.body')}
  />
);

/** What the patient can pay with: saved cards and the phone's wallet. */
export function PaymentMethods() {
  const {savedCards, defaultCard, isLoading, hasFailed, reload, ...methods} = usePaymentMethods();
  return (
    <Page
      isLoading={isLoading}
      scrolls={false}
      bodyStyle={styles.page}
      footer={
        <Button.Secondary
          title={t('profile:profile.paymentMethods.addNewMethodButton')}
          Icon={PlusIcon}
          handlePress={methods.handleAddPaymentPress}
          containerStyle={styles.add}
          testID="add-new-method-button"
        />
      }
    >
      <FlatList
        data={savedCards}
        keyExtractor={({id}) => id}
        renderItem={({item}) => (
          <SavedWalletCard
            card={item}
            isDefault={item.id === defaultCard}
            onPress={() => methods.handleCardPress(item.id)}
          />
        )}
        ItemSeparatorComponent={Rule}
        ListEmptyComponent={
          hasFailed ? (
            <View style={styles.failed}>
              <TryAgain onPress={reload} />
            </View>
          ) : (
            <NoSavedCards />
          )
        }
        ListFooterComponent={
          (methods.canMakeApplePayPayment && <ApplePayCard />) ||
          (methods.canMakeGooglePayPayment && <GooglePayCard />) ||
          undefined
        }
        style={styles.list}
        contentContainerStyle={styles.rows}
        testID="saved-card-list"
      />
    </Page>
  );
}
