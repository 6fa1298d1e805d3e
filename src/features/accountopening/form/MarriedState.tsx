/*
 * Offers single and married as two radio tiles side by side. It holds no state of its own: the
 * selected tile is worked out from the married prop on each render, and a press reports the tile's
 * boolean through onChange.
 */
import { StyleSheet } from 'react-native';
import { Checkbox, CustomText, Press, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

interface Tile {
  name: string;
  icon: IconName;
  /**
   * The answer this tile stands for, not whether it is chosen: when the customer is single, the
   * first tile has married false and selected true.
   */
  married: boolean;
  selected: boolean;
}

const TILES = [
  { name: 'مجرد', icon: 'ProfileFill', married: false },
  { name: 'متأهل', icon: 'Users', married: true },
] as const;

const MarriedStateTile = ({ item: { name, icon, selected }, onPress }: { item: Tile; onPress: () => void }) => {
  const color = selected ? Colors.primary : Colors.lightDark;
  return (
    <Press role="radio" aria-checked={selected} onPress={onPress} style={[styles.tile, selected && styles.selected]}>
      <Svg name={icon} size={24} color={color} />
      <CustomText textMessage={name} color={color} />
    </Press>
  );
};

/**
 * Checkbox hands over a list, of which the first tile counts. An empty list is ignored, so the
 * answer can change but never disappear.
 */
export const MarriedState = ({ married, onChange }: { married: boolean; onChange: (married: boolean) => void }) => (
  <Checkbox<Tile>
    label="وضعیت تأهل"
    data={TILES.map((tile) => ({ ...tile, selected: tile.married === married }))}
    onPress={([tile]) => tile && onChange(tile.married)}
    CustomTemplate={MarriedStateTile}
    checkBoxesStyle={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: INNER_CARD_SPACE.xSmall },
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    minHeight: 48,
    borderWidth: 1,
    borderColor: Colors.shadow,
    borderRadius: ROUND.small,
    backgroundColor: Colors.light,
  },
  selected: { borderColor: Colors.primary, backgroundColor: Colors.headerList },
});
