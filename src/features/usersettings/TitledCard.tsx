import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, FlatListHeader } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

/** Where the text begins in a row with an icon. */
const TEXT_START = INNER_CARD_SPACE.large + 20 + INNER_CARD_SPACE.medium;

/** A card without padding. Its rows have their own, so that their whole area can be pressed. */
export const TitledCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[Common.shadow, styles.round]}>
    <View style={[styles.round, styles.card]}>
      <FlatListHeader title={title} marginLeft={0} style={styles.header} />
      {Children.map(children, (row, index) => (
        <Fragment>
          {index > 0 && <Divider left={TEXT_START} />}
          {row}
        </Fragment>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  round: { borderRadius: ROUND.medium },
  card: { backgroundColor: Colors.light, overflow: 'hidden' },
  header: { marginBottom: 0 },
});
