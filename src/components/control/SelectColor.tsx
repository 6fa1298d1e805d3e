import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '@/components/press/Press';
import { findBankCardPattern } from '@/core/util/cards/faces';
import { Colors } from '@/theme/colors';

interface Props {
  /** `colors` and `currentColor` are read on the first render only. */
  colors: readonly string[];
  currentColor?: string;
  /** The card's number. Each dot has the background colour that the card would get. */
  pan?: string;
  getSelectedColor?: (color: string) => void;
  /** The diameter of a dot. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** How far the ring lies around a dot, and how wide its line is. */
const GAP = 2.5;
const LINE = 3;

/** Dots to choose a card's colour. */
export const SelectColor = ({ colors, currentColor = '', pan = '', getSelectedColor, size = 32, style }: Props) => {
  const [dots] = useState(colors);
  const [marked, setMarked] = useState(() => Math.max(colors.indexOf(currentColor), 0));

  const ring = { padding: GAP, borderWidth: LINE, borderRadius: size };
  return (
    <View role="radiogroup" aria-label="رنگ کارت" style={[styles.row, style]}>
      {dots.map((color, position) => (
        <Press
          key={position}
          role="radio"
          aria-checked={position === marked}
          aria-label={`رنگ ${position + 1}`}
          onPress={() => {
            setMarked(position);
            getSelectedColor?.(color);
          }}
          style={styles.place}
        >
          <View style={[styles.ring, ring, position === marked && styles.marked]}>
            <View
              style={{
                width: size,
                height: size,
                borderRadius: size / 2,
                backgroundColor: findBankCardPattern(pan, color).backgroundColor,
              }}
            />
          </View>
        </Press>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  place: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  ring: { borderColor: 'transparent' },
  marked: { borderColor: Colors.primary, backgroundColor: Colors.light },
});
