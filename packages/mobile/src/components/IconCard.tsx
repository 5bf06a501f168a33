import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';
import {Surface} from './Surface';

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
  apart: {marginLeft: Sizing.SM},
  title: {fontSize: 16, marginTop: Sizing.XS},
});

export const IconCard = ({Icon, title, onPress, space, testID}: IconCardProps) => (
  <Surface onPress={onPress} pressedOpacity={0.75} style={[styles.tile, space && styles.apart]} testID={testID}>
    {Icon}
    <KelvoText center variation="title1" style={styles.title}>
      {title}
    </KelvoText>
  </Surface>
);
