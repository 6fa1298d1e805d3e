import { useContext, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { UnderLock } from '@/components/input/UnderLock';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { Caret } from './Caret';
import { DigitCells } from './DigitCells';

export interface OtpHandle {
  /** Empties the cells and takes the focus. After a wrong code they are marked until the next digit. */
  askAgain: (options?: { wasWrong?: boolean }) => void;
}

interface Props {
  ref?: Ref<OtpHandle>;
  cellCount?: number;
  /** Pass a smaller size if the cells wouldn't fit beside one another. */
  cellSize?: number;
  /** Fills the cells whenever it changes; the customer can still change them. */
  value?: string | null;
  /** Called with each complete code, in Latin digits. */
  getValue?: (code: string) => void;
  /** Focuses the cells on mount. */
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
}

const GAP = SPACE_AROUND.xSmall;

/** The field for a code that the bank has sent by SMS. */
export const OtpVerifications = ({ ref, cellCount = 5, cellSize = 65, value, getValue, autoFocus, style }: Props) => {
  const [given, setGiven] = useState(value);
  const [code, setCode] = useState(value ?? '');
  const [isWrong, setIsWrong] = useState(false);
  const isUnderLock = useContext(UnderLock);
  const cells = useRef<{ focus: () => void }>(null);
  if (value !== given) {
    setGiven(value);
    setCode(value ?? '');
    if (value) setIsWrong(false);
  }

  useImperativeHandle(ref, () => ({
    askAgain: ({ wasWrong = false } = {}) => {
      setCode('');
      setIsWrong(wasWrong);
      // The bank's answer can arrive while the app is locked, when the keyboard belongs to the password field.
      if (!isUnderLock) cells.current?.focus();
    },
  }));

  return (
    <View style={[styles.area, style]}>
      <DigitCells
        ref={cells}
        isWrong={isWrong}
        name="کد تایید"
        autoFocus={autoFocus}
        length={cellCount}
        value={code}
        onChange={(digits) => {
          setCode(digits);
          setIsWrong(false);
          if (digits.length === cellCount) getValue?.(digits);
        }}
        drawCell={(digit, isNext) => (
          <View style={[styles.cell, isNext && styles.next, isWrong && styles.wrong]}>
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
  wrong: { borderColor: Colors.danger },
  next: { backgroundColor: '#cff0e3', borderColor: '#cff0e3' },
});
