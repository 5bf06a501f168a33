import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '../../components/Button';
import {Colours} from '../../theme/colours';

const styles = StyleSheet.create({
  disabled: {backgroundColor: Colours.TEAL_800_DISABLED, opacity: 0.25},
});

/** Saves a step's answers. Faded until there is something to save. */
export const StepButton = (props: ComponentProps<typeof Button.Primary>) => (
  <Button.Primary disabledStyle={!props.inProgress && styles.disabled} {...props} />
);
