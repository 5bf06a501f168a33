import type {ComponentProps} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {Panel} from '../../../components/Panel';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

interface SummaryCardProps extends Pick<ComponentProps<typeof Panel>, 'title' | 'children'> {
  /** Leads back to the step where it was chosen. */
  change?: {title: string; onPress(): void; testID: string};
}

const styles = StyleSheet.create({
  body: {gap: Sizing.MD},
  underTitle: {paddingTop: Sizing.MD},
});

/** One choice of the order's summary. */
export const SummaryCard = ({title, change, children}: SummaryCardProps) => (
  <Panel
    title={title}
    titleVariation="title2"
    aside={
      change && (
        <Pressable
          role="button"
          aria-label={`${change.title} ${title}`}
          hitSlop={Sizing.MD}
          onPress={change.onPress}
          testID={change.testID}
        >
          <KelvoText variation="body2" color={Colours.TEAL_800}>
            {change.title}
          </KelvoText>
        </Pressable>
      )
    }
  >
    <View style={[styles.body, title && styles.underTitle]}>{children}</View>
  </Panel>
);
