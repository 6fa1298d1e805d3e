import { StyleSheet, View } from 'react-native';
import { Bar, BarLine, CustomText, Press, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { DISABLE_OPACITY, INNER_CARD_SPACE, ROUND, SKELETON_TEXT_WIDTH, SPACE_AROUND } from '@/theme/sizes';
import type { BillKind } from '../types';

const DISC = 52;
/** As many as the bank has types. With fewer, the saved bills below would move away from the customer's finger. */
const PLACEHOLDERS = 9;

const BillMethod = ({ item: { title, icon, enabled }, onPress }: { item: BillKind; onPress: () => void }) => (
  <Press onPress={onPress} disabled={!enabled} style={[styles.tile, !enabled && styles.disabled]}>
    <Svg name={icon} size={25} color={Colors.primary} style={styles.disc} />
    <CustomText textMessage={title} fontSize={FontSize.xSmall} centred />
  </Press>
);

interface Props {
  /** Undefined while they load. */
  types: readonly BillKind[] | undefined;
  onPress: (kind: BillKind) => void;
}

/** The types of bill, in rows of four. */
export const BillMethods = ({ types, onPress }: Props) => (
  <View style={styles.grid}>
    {types?.map((kind) => <BillMethod key={kind.id} item={kind} onPress={() => onPress(kind)} />) ??
      Array.from({ length: PLACEHOLDERS }, (_, index) => (
        <View key={index} style={styles.tile}>
          <Bar width={DISC} height={DISC} radius={ROUND.large} />
          <BarLine start={[SKELETON_TEXT_WIDTH.xSmall, FontSize.xSmall]} />
        </View>
      ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACE_AROUND.medium },
  tile: { width: '25%', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall },
  disabled: { opacity: DISABLE_OPACITY },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.large,
    backgroundColor: Colors.background,
  },
});
