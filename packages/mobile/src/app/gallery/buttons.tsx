import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {Spinner} from '../../components/Spinner';
import {TextLink} from '../../components/TextLink';
import {Colours} from '../../theme/colours';

const LONG = 'Confirm the delivery address and continue to the payment of this order';
const inRow = {flexDirection: 'row', justifyContent: 'center', gap: 8} as const;
const Phone = () => <Icon name="phone" size={20} color={Colours.WHITE} />;
const TealPhone = () => <Icon name="phone" size={20} color={Colours.TEAL_900} />;
const whileDisabled = {backgroundColor: Colours.TEAL_800_DISABLED, opacity: 0.25};

export const buttons = {
  Button: {
    primary: () => <Button.Primary title="Continue" />,
    'primary, disabled': () => <Button.Primary title="Continue" disabled disabledStyle={whileDisabled} />,
    'primary, in progress': () => <Button.Primary title="Continue" inProgress disabled />,
    'primary, long title': () => <Button.Primary title={LONG} />,
    'primary with an icon': () => <Button.Primary title="Call a pharmacist" Icon={Phone} containerStyle={inRow} />,
    'primary, icon at the right, in progress': () => (
      <Button.Primary title="Call a pharmacist" Icon={Phone} iconReverse containerStyle={inRow} inProgress disabled />
    ),
    secondary: () => <Button.Secondary title="Cancel" />,
    'secondary with an icon': () => (
      <Button.Secondary title="Call a pharmacist" Icon={TealPhone} containerStyle={inRow} />
    ),
    'secondary, long title': () => <Button.Secondary title={LONG} />,
    plain: () => <Button title="Plain" />,
  },
  TextLink: {
    'on a line of its own': () => <TextLink title="Forgot your password?" />,
  },
  Spinner: {
    'in a colour': () => <Spinner color={Colours.BRAND_PRIMARY} />,
  },
};
