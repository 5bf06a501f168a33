import {View} from 'react-native';
import {Icon, type IconName} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Colours} from '../../theme/colours';
import {KelvoTextSizes, OstrelTextSizes, type TextVariation} from '../../theme/designTextStyles';
import {glyphs} from '../../theme/glyphs';

const variations = Object.keys({...KelvoTextSizes, ...OstrelTextSizes}) as TextVariation[];
const LONG = 'Your medication is on its way to 12 Llanfairpwllgwyngyll Crescent and arrives today';

export const texts = {
  KelvoText: {
    'each variation': () =>
      variations.map(variation => (
        <KelvoText key={variation} variation={variation}>
          {variation}: Your medication
        </KelvoText>
      )),
    'centred, in a colour, long': () => (
      <KelvoText center variation="body1" color={Colours.TEAL_800}>
        {LONG}
      </KelvoText>
    ),
    'cut after one line': () => (
      <KelvoText variation="body1" numberOfLines={1}>
        {LONG}
      </KelvoText>
    ),
  },
  Icon: {
    'each glyph': () => (
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 12}}>
        {(Object.keys(glyphs.community) as IconName[]).map(name => (
          <Icon key={name} name={name} />
        ))}
        {(Object.keys(glyphs.awesome) as (keyof typeof glyphs.awesome)[]).map(name => (
          <Icon key={name} set="awesome" name={name} color={Colours.TEAL_800} size={20} />
        ))}
      </View>
    ),
  },
};
