import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomTextInput, type TextInputRef } from '@/components/input/CustomTextInput';
import { FontSize } from '@/theme/fonts';
import { enterCode } from './entry';
import { pressedAt } from './pressedAt';

interface Props {
  /** What a screen reader says. */
  name: string;
  length: number;
  value: string;
  /** Called with the digits after each change, always Latin ones. */
  onChange: (digits: string) => void;
  autoFocus?: boolean;
  isWrong?: boolean;
  /** False keeps the system from offering a code from an SMS. */
  isCode?: boolean;
  ref?: Ref<{ focus: () => void }>;
  /** Renders one cell. `isNext` marks the cell for the next digit. */
  drawCell: (digit: string | undefined, isNext: boolean, place: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
  cellStyle?: StyleProp<ViewStyle>;
}

/**
 * Digits in a row of cells. One invisible text field covers them all, so that autofill, pasting and deleting work as
 * usual.
 */
export const DigitCells = ({
  name,
  length,
  value,
  onChange,
  autoFocus,
  isWrong,
  isCode = true,
  ref,
  drawCell,
  style,
  cellStyle,
}: Props) => {
  const field = useRef<TextInputRef>(null);
  const edges = useRef<number[]>([]);
  const [isFocused, setIsFocused] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }), []);

  const change = (text: string) => {
    const next = enterCode(value, text, length);
    if (next === undefined || next === value) return;
    if (next.length === length) field.current?.blur();
    onChange(next);
  };

  /** A press on a cell deletes its digit and those after it. */
  const cut = (x: number) => {
    const pressed = edges.current.filter((edge) => edge <= x).length - 1;
    if (pressed < value.length) onChange(value.slice(0, Math.max(0, pressed)));
  };

  return (
    <View style={[styles.row, style]}>
      {Array.from({ length }, (_, place) => (
        <View
          key={place}
          aria-hidden
          onLayout={({ nativeEvent }) => {
            edges.current[place] = nativeEvent.layout.x;
          }}
          style={cellStyle}
        >
          {drawCell(value[place], isFocused && place === value.length, place)}
        </View>
      ))}
      <CustomTextInput
        ref={field}
        aria-label={name}
        aria-invalid={isWrong}
        value={value}
        accepts={(before, text) => enterCode(before, text, length) !== undefined}
        onChangeText={change}
        autoFocus={autoFocus}
        keyboardType="number-pad"
        autoComplete={isCode ? 'one-time-code' : 'off'}
        textContentType={isCode ? 'oneTimeCode' : 'none'}
        writingDirection="ltr"
        caretHidden
        selectionColor="transparent"
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        {...pressedAt(cut)}
        style={styles.field}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // Numbers are read from the left.
  row: { flexDirection: 'row-reverse' },
  // Invisible, but not 'transparent': Android treats the colour value 0 as unset and would show the text in black.
  field: { ...StyleSheet.absoluteFill, color: '#ffffff00', fontSize: FontSize.medium },
});
