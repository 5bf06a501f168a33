import {type StyleProp, useWindowDimensions, View, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '../../components/Icon';
import {t} from '../../i18n/i18n';
import {Colours} from '../../theme/colours';
import {Bar, DashedLine, RequestStatusItem} from './RequestStatusItem';

type RequestStatusProps = {
  /** The pharmacy has passed the request on to the GP. */
  isProcessed?: boolean;
  /** When it was sent, in words. */
  requestCreated?: string;
  /** The last step is still some way off. */
  isJustSent?: boolean;
  style?: StyleProp<ViewStyle>;
};

const muted = {color: Colours.NAVY_200};

const step = (name: IconName, color: string) => () => <Icon name={name} size={32} color={color} />;
const Sent = step('check-circle', Colours.TEAL_400);
const WithGp = step('timer-sand', Colours.TEAL_400);
const NotYetWithGp = step('timer-sand', Colours.NAVY_100);
const Delivery = () => <Icon name="truck-fast" size={32} color={Colours.NAVY_100} style={{marginTop: -3}} />;

const Done = () => <Bar colour={Colours.TEAL_400} />;
const Ahead = () => <Bar colour={Colours.NAVY_50} />;
const HalfDone = () => (
  <>
    <Done />
    <Ahead />
  </>
);

/** How far a request has come: sent, approved by the GP, delivered. */
export function RequestStatus({isProcessed = false, requestCreated, isJustSent, style}: RequestStatusProps) {
  const dashHeight = 0.12 * useWindowDimensions().height;
  return (
    <View style={style}>
      <RequestStatusItem
        title={t('medication:requestDetails.progress.requestSentTitle')}
        subtitle={requestCreated}
        dashHeight={dashHeight}
        Icon={Sent}
        Dash={isProcessed ? Done : HalfDone}
      />
      <RequestStatusItem
        title={t('medication:requestDetails.progress.gpApprovalTitle')}
        subtitle={isProcessed ? t('medication:requestDetails.progress.gpApprovalSubtitle') : undefined}
        textStyle={isProcessed ? undefined : muted}
        dashHeight={dashHeight}
        Icon={isProcessed ? WithGp : NotYetWithGp}
        Dash={isJustSent ? DashedLine : Ahead}
      />
      <RequestStatusItem
        title={t('medication:requestDetails.progress.scheduleDeliveryTitle')}
        textStyle={muted}
        Icon={Delivery}
      />
    </View>
  );
}
