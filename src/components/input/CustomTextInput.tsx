import { useContext, useEffect, useRef, useState, type Ref } from 'react';
import { StyleSheet, TextInput, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';
import { isSameText, persianNumberToEnglish } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { FontSize, Password, VazirFont } from '@/theme/fonts';
import { editText, type Selection } from './edit';
import { applyMask, withoutInvisible, type Mask } from './mask';
import { UnderLock } from './UnderLock';

export type TextInputRef = TextInput;

type Own = 'value' | 'defaultValue' | 'onChange' | 'onChangeText' | 'selection' | 'onSelectionChange' | 'style';

export interface CustomTextInputProps extends Omit<TextInputProps, Own> {
  ref?: Ref<TextInputRef>;
  value?: string | number | null;
  /**
   * Gets the text as it is shown, separators of the mask included. Free text keeps its digits; those of numbers, codes
   * and passwords are Latin.
   */
  onChangeText?: (text: string) => void;
  /** A function where the text decides its mask, so that what is pasted isn't cut to the mask of what it replaces. */
  mask?: Mask | ((text: string) => Mask);
  /** Asked before a change is taken; a refused one leaves text and caret as they are. */
  accepts?: (current: string, proposed: string) => boolean;
  /** False draws the system's own face. */
  hasFontFamily?: boolean;
  /** The side on which the text begins. Numbers are typed left to right on either. */
  writingDirection?: 'rtl' | 'ltr';
  /** Merged last. What one types keeps its size, whichever the customer has chosen for texts. */
  style?: StyleProp<TextStyle>;
}

const NUMBERS = new Set<string | undefined>(['numeric', 'number-pad', 'decimal-pad', 'phone-pad', 'decimal', 'tel']);

/**
 * The text field underneath every input. It owns the font, the direction, the digits and the masks; what surrounds it
 * shows that it has the focus.
 */
export const CustomTextInput = ({
  value,
  onChangeText,
  mask,
  accepts,
  maxLength,
  hasFontFamily = true,
  writingDirection = 'rtl',
  secureTextEntry,
  style,
  onBlur,
  autoFocus,
  ...others
}: CustomTextInputProps) => {
  const [typed, setTyped] = useState('');
  const [caret, setCaret] = useState<Selection>();
  // Phones have no `inert`: a field that mounts beneath the lock would get the password typed into it.
  const isUnderLock = useContext(UnderLock);

  const isNumber = !!mask || NUMBERS.has(others.inputMode ?? others.keyboardType);
  // Persian runs from right to left and knows no capitals: where a field does otherwise, a code is typed.
  const isCode = isNumber || secureTextEntry || writingDirection === 'ltr' || others.autoCapitalize === 'characters';
  const read = (text: string) => (isCode ? persianNumberToEnglish(text) : text);
  const maskOf = (text: string) => (typeof mask === 'function' ? mask(withoutInvisible(read(text))) : mask);
  const masked = (text: string) => applyMask(read(text), maskOf(text));
  const given = masked(String(value ?? ''));
  // What was typed stays as it is while it means what the screen holds: keyboards still work on the words they have
  // written and would write them twice, and an amount keeps its zeros while its first digit is exchanged.
  const text = given && isSameText(masked(typed), given) ? typed : given;
  const selection = useRef<Selection>({ start: text.length, end: text.length });

  // The caret is put in its place once; from then on it is the customer's again.
  useEffect(() => {
    if (caret) setCaret(undefined);
  }, [caret]);

  const change = (next: string) => {
    const edited = editText(read(text), selection.current, read(next), { mask: maskOf(next), maxLength });
    const proposed = masked(edited.text);
    const isRefused = proposed !== given && accepts?.(given, proposed) === false;
    if (isRefused || edited.text === withoutInvisible(read(text))) return setCaret({ ...selection.current });

    selection.current = { start: edited.caret, end: edited.caret };
    const isKept = next === edited.text || (!isNumber && withoutInvisible(read(next)) === edited.text);
    setTyped(isKept ? next : edited.text);
    if (!isKept) setCaret(selection.current);
    if (proposed !== given) onChangeText?.(proposed);
  };

  const ownStyle = StyleSheet.flatten(style) ?? {};
  const isHidden = secureTextEntry && text !== '';
  const family = isHidden ? Password.medium : hasFontFamily ? VazirFont.thin : undefined;
  const direction = writingDirection === 'ltr' || (isNumber && text !== '') ? 'ltr' : 'rtl';

  return (
    <TextInput
      allowFontScaling={false}
      autoCapitalize="none"
      autoCorrect={false}
      placeholderTextColor={Colors.lightDark}
      selectionColor={Colors.secondary}
      autoFocus={autoFocus && !isUnderLock}
      {...others}
      // Where a browser's paddings begin; the direction of the text itself stands in the style.
      // In a Persian text Firefox draws only the first of the dots.
      {...{ dir: writingDirection, lang: isHidden ? 'en' : undefined }}
      secureTextEntry={secureTextEntry}
      value={text}
      selection={caret}
      onChangeText={change}
      onBlur={(event) => {
        setTyped('');
        onBlur?.(event);
      }}
      onSelectionChange={({ nativeEvent }) => {
        selection.current = nativeEvent.selection;
      }}
      style={[
        styles.text,
        // In fields, unlike in texts, phones don't swap these sides.
        { writingDirection: direction, textAlign: writingDirection === 'rtl' ? 'right' : 'left' },
        ownStyle,
        (isHidden || !ownStyle.fontFamily) && { fontFamily: family },
      ]}
    />
  );
};

const styles = StyleSheet.create({
  text: { color: Colors.dark, fontSize: FontSize.small, paddingVertical: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
