import { StyleSheet, View } from 'react-native';
import { Press, ServerIcon, Svg, SwitchButton } from '@/components';
import { TAVORO_URL } from '@/core/settings';
import type { SortRow } from '@/core/types/widget';
import { Colors } from '@/theme/colors';
import { ROUND } from '@/theme/sizes';
import { labelOf } from './rows';
import { RowTexts } from './RowTexts';

interface Props {
  row: SortRow;
  selected: boolean;
  switchButton: boolean;
  onToggle: () => void;
}

/** The width of a row's star, icon or tick; its texts begin after it. */
export const MARK_WIDTH = 52;

/** The bank sends SVG markup, or the path of a picture. */
const Icon = ({ icon }: Pick<SortRow, 'icon'>) =>
  icon?.includes('svg') ? (
    <ServerIcon value={icon.trimStart().startsWith('<') ? icon : TAVORO_URL + icon} size={24} />
  ) : (
    <Svg name="Star" size={24} stroke={Colors.dark} />
  );

/** A row of `Sort`: chosen by its star, or by its switch. */
export const UserDataTemplate = ({ row, selected, switchButton, onToggle }: Props) => (
  <View style={styles.row}>
    {switchButton ? (
      <View style={styles.mark}>
        <Icon icon={row.icon} />
      </View>
    ) : (
      <Press role="checkbox" aria-checked={selected} aria-label={labelOf(row)} onPress={onToggle} style={styles.mark}>
        <Svg name={selected ? 'StarFill' : 'Star'} size={20} stroke={Colors.primary} />
      </Press>
    )}
    <RowTexts row={row} />
    {switchButton && <SwitchButton isEnabled={selected} setIsEnabled={onToggle} accessibilityLabel={labelOf(row)} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  mark: {
    width: MARK_WIDTH,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.medium,
  },
});
