import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

type OrderFooterActionsProps = {
  primaryActionTitle: string;
  secondaryActionTitle: string;
  handlePrimaryActionPress: () => void;
  handleSecondaryActionPress: () => void;
};

const styles = StyleSheet.create({
  footer: {
    gap: Sizing.SM,
    padding: Sizing.MD,
    backgroundColor: Colours.WHITE,
    borderTopWidth: 1,
    borderTopColor: Colours.NAVY_50,
  },
});

export const OrderFooterActions = ({
  primaryActionTitle,
  secondaryActionTitle,
  handlePrimaryActionPress,
  handleSecondaryActionPress,
}: OrderFooterActionsProps) => (
  <View style={styles.footer}>
    <Button.Primary
      title={primaryActionTitle}
      handlePress={handlePrimaryActionPress}
      testID="order-footer-schedule-button"
    />
    <Button.Secondary title={secondaryActionTitle} handlePress={handleSecondaryActionPress} testID="need-help-button" />
  </View>
);
