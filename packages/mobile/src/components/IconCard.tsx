import type {ReactElement} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';

type IconCardProps = {
  Icon: ReactElement;
  title: string;
  onPress?: () => void;
  /** Keeps the tile apart from its neighbour on the left. */
  space?: boolean;
  testID?: string;
};

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    backgroundColor: Colours.INFO_50,
    paddingVertical: 12,
    borderRadius: 5,
  },
  title: {fontSize: 16, marginTop: Sizing.XS},
});

export const IconCard = ({Icon, title, onPress, space, testID}: IconCardProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({pressed}) => [styles.tile, space && {marginLeft: Sizing.SM}, pressed && {opacity: 0.75}]}
    testID={testID}
  >
    {Icon}
    <KelvoText center variation="title1" style={styles.title}>
      {title}
    </KelvoText>
  </Pressable>
);
