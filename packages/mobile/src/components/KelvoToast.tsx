import {useEffect} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import Toast, {type ToastConfig, type ToastConfigParams} from 'react-native-toast-message';
import {topInset} from '../platform/SafeAreaView';
import {hideToast, type KelvoToastType} from '../platform/toast';
import {useSession} from '../state/session/session';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon, type IconName} from './Icon';
import {KelvoText} from './KelvoText';

type Layout = {background: string; icon: IconName; colour: string; iconPlace: 'center' | 'flex-start'};

const layouts: Record<KelvoToastType, Layout> = {
  success: {
    background: Colours.SUCCESS_50,
    icon: 'check-circle-outline',
    colour: Colours.SUCCESS_700,
    iconPlace: 'center',
  },
  warning: {
    background: Colours.WARNING_50,
    icon: 'alert-circle-outline',
    colour: Colours.WARNING_900,
    iconPlace: 'flex-start',
  },
  error: {
    background: Colours.ERROR_50,
    icon: 'alert-circle-outline',
    colour: Colours.ERROR_800,
    iconPlace: 'flex-start',
  },
};

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    padding: Sizing.MD,
    elevation: 2,
    ...Platform.select({ios: {marginTop: Sizing.SM}, default: {top: -30}}),
  },
  message: {flex: 1, marginLeft: Sizing.SM, fontWeight: 'bold'},
});

/** Clear of the status bar and the notch, counting what `frame` adds or takes. */
const topOffset = Math.max(40, topInset + (Platform.OS === 'ios' ? -Sizing.SM : 30));

const draw =
  ({background, icon, colour, iconPlace}: Layout) =>
  ({text1, isVisible}: ToastConfigParams<undefined>) => (
    <View accessible role="alert" aria-hidden={!isVisible} style={[styles.frame, {backgroundColor: background}]}>
      <Icon name={icon} color={colour} style={{alignSelf: iconPlace}} />
      {text1 ? (
        <KelvoText variation="title2" style={styles.message}>
          {text1}
        </KelvoText>
      ) : null}
    </View>
  );

const config: ToastConfig = {
  success: draw(layouts.success),
  warning: draw(layouts.warning),
  error: draw(layouts.error),
};

/** The one host that draws every toast. It stands outside the design system, so a toast's text has a fixed size. */
export function KelvoToast() {
  const session = useSession();
  // What was said to one patient doesn't greet the next.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs when the session is another one
  useEffect(() => hideToast, [session]);
  return <Toast config={config} topOffset={topOffset} />;
}
