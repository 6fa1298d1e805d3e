import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomTextInput, type TextInputRef } from '@/components/input/CustomTextInput';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { Caret } from './Caret';
import { enterCode } from './entry';
import { pressedAt } from './pressedAt';

interface Props {
  cellCount?: number;
  /** Smaller where the cells would not fit beside one another. */
  cellSize?: number;
  /** Shown from when it changes until the customer types. */
  value?: string | null;
  /** Gets each complete code, in Latin digits. */
  getValue?: (code: string) => void;
  style?: StyleProp<ViewStyle>;
}

const GAP = SPACE_AROUND.xSmall;

/**
 * The code of an SMS in a row of cells. One text field lies over them all, so that phones and browsers fill the code in,
 * paste it and delete in it as anywhere else.
 */
export const OtpVerifications = ({ cellCount = 5, cellSize = 65, value, getValue, style }: Props) => {
  const field = useRef<TextInputRef>(null);
  const [given, setGiven] = useState(value);
  const [code, setCode] = useState(value ?? '');
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);
  if (value !== given) {
    setGiven(value);
    setCode(value ?? '');
  }

  const change = (text: string) => {
    const next = enterCode(code, text, cellCount);
    if (next === code) return;
    setCode(next);
    if (next.length < cellCount) return;
    field.current?.blur();
    getValue?.(next);
  };

  /** A press on a cell begins anew from there. */
  const cut = (x: number) => width > 0 && setCode(code.slice(0, Math.floor((x / (width + GAP)) * cellCount)));

  return (
    <View style={[styles.area, style]}>
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.row, { maxWidth: cellCount * (cellSize + GAP) - GAP }]}
      >
        {Array.from({ length: cellCount }, (_, place) => {
          const isNext = isFocused && place === code.length;
          return (
            <View key={place} aria-hidden style={[styles.cell, isNext && styles.next]}>
              {isNext ? <Caret /> : <CustomText textMessage={code[place]} fontFamily={IranSans.bold} fontSize={FontSize.large} />}
            </View>
          );
        })}
        <CustomTextInput
          ref={field}
          aria-label="کد تایید"
          value={code}
          onChangeText={change}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          writingDirection="ltr"
          customFontSizeRatio={1}
          caretHidden
          selectionColor="transparent"
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          {...pressedAt(cut)}
          style={styles.field}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { alignItems: 'center', marginTop: GAP, marginBottom: SPACE_AROUND.large },
  // Numbers are read from the left.
  row: { flexDirection: 'row-reverse', width: '100%', gap: GAP },
  cell: {
    flex: 1,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.medium,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: Colors.background,
  },
  next: { backgroundColor: '#cff0e3', borderColor: '#cff0e3' },
  field: { ...StyleSheet.absoluteFill, color: 'transparent', fontSize: FontSize.medium },
});
