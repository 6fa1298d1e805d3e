import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomText, Divider, Press, Svg } from '@/components';
import type { SortRow } from '@/core/types/widget';
import { Colors } from '@/theme/colors';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { Heading, useListStyles, type HeadingProps } from './Heading';
import { labelOf, ROW_HEIGHT } from './rows';
import { RowTexts } from './RowTexts';
import { usePublished } from './usePublished';
import { MARK_WIDTH } from './UserDataTemplate';

interface Props extends HeadingProps {
  /** The rows that are selected at the start. */
  userData: SortRow[];
  availableData: SortRow[];
  /** Shown above the rows. */
  availableTitle?: string;
}

const DefaultItems = ({ row, value, onPress }: { row: SortRow; value: boolean; onPress: () => void }) => (
  <Press role="radio" aria-checked={value} aria-label={labelOf(row)} onPress={onPress} style={styles.row}>
    <View style={styles.mark}>{value && <Svg name="Checked" size={16} stroke={Colors.primary} />}</View>
    <RowTexts row={row} />
  </Press>
);

/** Rows of which one can be chosen. The choice is written to the store. */
export const SingleSelect = ({ userData, availableData, availableTitle, ...heading }: Props) => {
  const [chosen, setChosen] = useState(userData);
  usePublished(chosen);
  const rows = [...userData, ...availableData];

  return (
    <ScrollView {...useListStyles()} showsVerticalScrollIndicator={false}>
      <Heading {...heading} />
      {rows.length > 0 && (
        <>
          <CustomText textMessage={availableTitle} thin style={styles.title} />
          <View role="radiogroup" aria-label={availableTitle} style={styles.card}>
            {rows.map((row, index) => (
              <Fragment key={row.id}>
                {index > 0 && <Divider left={MARK_WIDTH} />}
                <DefaultItems
                  row={row}
                  value={chosen.some(({ id }) => id === row.id)}
                  onPress={() => setChosen([row])}
                />
              </Fragment>
            ))}
          </View>
        </>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  title: { marginStart: SPACE_AROUND.medium, marginBottom: SPACE_AROUND.small },
  card: { borderRadius: ROUND.medium, backgroundColor: Colors.light },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    paddingEnd: SPACE_AROUND.medium,
    borderRadius: ROUND.medium,
  },
  mark: { width: MARK_WIDTH, alignItems: 'center' },
});
