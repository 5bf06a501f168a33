import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import SvgExpressCheckout from '../../assets/illustrations/SvgExpressCheckout';
import SvgNominateClipboard from '../../assets/illustrations/SvgNominateClipboard';
import {Button} from '../../components/Button';
import {FullScreenSpinner} from '../../components/FullScreenSpinner';
import {KelvoText} from '../../components/KelvoText';
import {KelvoTextInput} from '../../components/KelvoTextInput';
import {Page} from '../../components/Page';
import {SafeView} from '../../components/SafeView';
import {Sheet} from '../../components/Sheet';
import {SomethingWentWrong} from '../../components/SomethingWentWrong';
import {Colours} from '../../theme/colours';
import {Opens} from './Opens';

const styles = StyleSheet.create({
  screen: {height: 480, borderWidth: 1, borderColor: Colours.NAVY_100},
});

const AsksWhy = () => (
  <Opens>
    {(isOpen, close) => (
      <Sheet isVisible={isOpen} onClose={close} style={{padding: 16, gap: 16}}>
        <KelvoText center role="heading" variation="title1">
          Delete address
        </KelvoText>
        <KelvoTextInput placeholder="Reason" />
        <Button.Primary title="Delete this address" onPress={close} />
      </Sheet>
    )}
  </Opens>
);

const screen = (content: ReactNode) => () => <View style={styles.screen}>{content}</View>;
const nothing = () => {};
const save = <Button.Primary title="Save" />;

export const frames = {
  Image: {
    'a picture of its own size': () => <SvgExpressCheckout />,
    'as wide as it is told': () => <SvgNominateClipboard windowWidth={160} />,
  },
  SafeView: {
    'a white screen': screen(
      <SafeView>
        <KelvoText variation="body1">Clear of the notch</KelvoText>
      </SafeView>,
    ),
  },
  FullScreenSpinner: {'a screen that loads': screen(<FullScreenSpinner />)},
  Page: {
    'with a footer': screen(
      <Page title="Contact numbers" footer={save}>
        <KelvoText variation="body1">Would you like to change your mobile number?</KelvoText>
        <KelvoTextInput placeholder="New mobile number" />
        <KelvoTextInput placeholder="New landline number" />
      </Page>,
    ),
    empty: screen(
      <Page
        title="Payment methods"
        empty={
          <KelvoText center variation="body1">
            There are no payment methods saved to your account.
          </KelvoText>
        }
      />,
    ),
    'loading failed': screen(<Page title="Payment methods" tryAgain={nothing} />),
  },
  Sheet: {'rises from the bottom edge': AsksWhy},
  SomethingWentWrong: {
    'with a way out': screen(<SomethingWentWrong tryAgainCallback={nothing} onBackButtonPress={nothing} />),
  },
};
