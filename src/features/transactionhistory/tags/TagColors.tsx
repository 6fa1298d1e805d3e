import { StyleSheet, View } from 'react-native';
import { Press, Svg } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';

interface Props {
  chosen?: string | null;
  onChoose: (color: string) => void;
}

/** The colours that the bank offers for tags. One is chosen by its name. */
export const TagColors = ({ chosen, onChoose }: Props) => {
  const colors = useAppSelector((state) => state.tags.tagColors);
  if (colors.length === 0) return null;
  return (
    <View role="radiogroup" aria-label="رنگ برچسب" style={styles.colors}>
      {colors.map(({ color, code }, index) => (
        <Press
          key={color}
          role="radio"
          aria-checked={color === chosen}
          aria-label={`رنگ ${index + 1}`}
          onPress={() => onChoose(color)}
          style={styles.place}
        >
          <View style={[styles.circle, { backgroundColor: code }]}>
            {color === chosen && <Svg name="Checked" size={10} color={Colors.light} />}
          </View>
        </Press>
      ))}
    </View>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  colors: { flexDirection: 'row', flexWrap: 'wrap' },
  place: { ...centred, width: 40, height: 44 },
  circle: { ...centred, width: 24, height: 24, borderRadius: 12 },
});
