import {KelvoBanner} from '../../components/Banner';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {hideToast, type KelvoToastType, showToast} from '../../platform/toast';
import {type BannerVariation, KelvoBannerTypes} from '../../theme/bannerTypes';
import {Colours} from '../../theme/colours';

const kinds = Object.keys(KelvoBannerTypes) as BannerVariation[];

const banner = (variation: BannerVariation) => () => (
  <KelvoBanner variation={variation}>
    <KelvoText variation="body2" color={variation === 'gpSuccessfullyUpdated' ? Colours.WHITE : undefined}>
      Changing your default address will not affect any medication orders in progress.
    </KelvoText>
  </KelvoBanner>
);

const raise = (type: KelvoToastType, text1: string) => () => (
  <Button.Secondary title={`Show "${type}"`} onPress={() => showToast({type, text1, autoHide: false})} />
);

export const banners = {
  KelvoBanner: {
    ...Object.fromEntries(kinds.map(kind => [kind, banner(kind)])),
    'pressable, without its icon': () => (
      <KelvoBanner variation="info" hideLogo onPress={() => {}}>
        <KelvoText variation="title2">Learn more about NHS login</KelvoText>
      </KelvoBanner>
    ),
    'a name that is not known': () => (
      <KelvoBanner variation="party">
        <KelvoText variation="body2">Only the text</KelvoText>
      </KelvoBanner>
    ),
  },
  KelvoToast: {
    success: raise('success', 'Address set as default'),
    warning: raise(
      'warning',
      'Something went wrong trying to load your orders, please refresh to try again. If it goes on, call a pharmacist.',
    ),
    error: raise('error', 'The invoice could not be downloaded'),
    hidden: () => <Button.Secondary title="Hide" onPress={hideToast} />,
  },
};
