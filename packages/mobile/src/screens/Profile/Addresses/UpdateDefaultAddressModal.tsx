import {CustomerAddressType} from '@kelvo/model';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useAddressChange} from '../../../state/addresses/addressChange';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {shortAddress} from './shortAddress';
import {useFormerDefault} from './useFormerDefault';

const NEW_ADDRESS = 'new-address';

/** What is chosen is the default one already while the former is being deleted. */
const offered: (string | undefined)[] = [CustomerAddressType.Additional, CustomerAddressType.Default];

const styles = StyleSheet.create({
  body: {backgroundColor: Colours.BACKGROUND.LIGHT_GREY},
  bold: {fontWeight: 'bold'},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: Sizing.MD,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
    backgroundColor: Colours.WHITE,
  },
  chosen: {borderColor: Colours.SUCCESS_900},
  texts: {flex: 1, gap: Sizing.XS},
  disabled: {opacity: 0.25},
});

interface ChoiceProps {
  title: string;
  text?: string;
  selected: boolean;
  onClick(): void;
  testID: string;
}

const Choice = ({title, text, selected, onClick, testID}: ChoiceProps) => (
  <Pressable
    role="radio"
    aria-checked={selected}
    onPress={onClick}
    style={[styles.card, selected && styles.chosen]}
    testID={testID}
  >
    <Icon name={selected ? 'check-circle' : 'map-marker'} color={selected ? Colours.SUCCESS_900 : Colours.NAVY_100} />
    <View style={styles.texts}>
      <KelvoText variation="body2" style={styles.bold}>
        {title}
      </KelvoText>
      {text && <KelvoText variation="label">{text}</KelvoText>}
    </View>
  </Pressable>
);

function useNextDefault() {
  const {customer} = useUsers().userState;
  const {navigate} = useAppNavigation();
  const {change, setDefault, remove, isChanging} = useAddressChange();
  const former = useFormerDefault(true, isChanging);
  const [choice, setChoice] = useState<string>();
  const options =
    customer?.deliveryAddresses?.filter(({id, addressType}) => id !== former && offered.includes(addressType)) ?? [];

  return {
    options,
    choice,
    setChoice,
    // The record can change while the patient looks at it.
    hasChosen: choice === NEW_ADDRESS || options.some(({id}) => id === choice),
    async handleConfirm() {
      if (!choice || !former) return;
      if (choice === NEW_ADDRESS) {
        navigate('Profile', {screen: 'AddNewAddress', params: {isReplacingDefault: true}});
        return;
      }
      await change(async () => {
        await setDefault(choice);
        await remove(former);
      }, 'Default delivery address updated');
    },
  };
}

/** Before the default address is deleted, the patient chooses the one that takes its place. */
export function UpdateDefaultAddressModal() {
  const {options, choice, setChoice, hasChosen, handleConfirm} = useNextDefault();
  const {goBack} = useAppNavigation();
  return (
    <Page
      bodyStyle={styles.body}
      footer={
        <>
          <Button.Primary
            title={t('profile:profile.addresses.setNewDefaultAddress.confirm')}
            disabled={!hasChosen}
            disabledStyle={styles.disabled}
            handlePress={handleConfirm}
            testID="confirm-new-default-address-button"
          />
          <Button.Secondary title={t('profile:profile.addresses.setNewDefaultAddress.cancel')} handlePress={goBack} />
        </>
      }
    >
      <KelvoText variation="body1" style={styles.bold}>
        {t('profile:profile.addresses.setNewDefaultAddress.bodyText')}
      </KelvoText>
      {options.map((address, index) => {
        const isChosen = address.id === choice;
        return (
          <Choice
            key={address.id}
            title={address.nickname || `Address ${index + 1}`}
            text={shortAddress(address)}
            selected={isChosen}
            onClick={() => setChoice(address.id)}
            testID={isChosen ? 'default-saved-address' : `saved-address-${index}`}
          />
        );
      })}
      <Choice
        title="Add a new address"
        selected={choice === NEW_ADDRESS}
        onClick={() => setChoice(NEW_ADDRESS)}
        testID="add-new-address"
      />
    </Page>
  );
}
