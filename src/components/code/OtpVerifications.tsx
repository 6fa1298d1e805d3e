import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { Caret } from './Caret';
import { DigitCells } from './DigitCells';

interface Props {
  cellCount?: number;
  /** Smaller where the cells would not fit beside one another. */
  cellSize?: number;
  /** Shown from when it changes until the customer types. */
  value?: string | null;
  /** Gets each complete code, in Latin digits. */
  getValue?: (code: string) => void;
  /** The customer can type at once. */
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
}

const GAP = SPACE_AROUND.xSmall;

/** The code that the bank has sent in a message. */
export const OtpVerifications = ({ cellCount = 5, cellSize = 65, value, getValue, autoFocus, style }: Props) => {
  const [given, setGiven] = useState(value);
  const [code, setCode] = useState(value ?? '');
  if (value !== given) {
    setGiven(value);
    setCode(value ?? '');
  }

  return (
    <View style={[styles.area, style]}>
      <DigitCells
        name="کد تایید"
        autoFocus={autoFocus}
        length={cellCount}
        value={code}
        onChange={(digits) => {
          setCode(digits);
          if (digits.length === cellCount) getValue?.(digits);
        }}
        drawCell={(digit, isNext) => (
          <View style={[styles.cell, isNext && styles.next]}>
            {isNext ? (
              <Caret />
            ) : (
              <CustomText textMessage={digit} fontFamily={IranSans.bold} fontSize={FontSize.large} />
            )}
          </View>
        )}
        style={[styles.row, { maxWidth: cellCount * (cellSize + GAP) - GAP }]}
        cellStyle={styles.place}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  area: { alignItems: 'center', marginTop: GAP, marginBottom: SPACE_AROUND.large },
  row: { width: '100%', gap: GAP },
  place: { flex: 1 },
  cell: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.medium,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: Colors.background,
  },
  next: { backgroundColor: '#cff0e3', borderColor: '#cff0e3' },
});
