import { useContext, useEffect, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { StyleSheet, TextInput, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';
import { showToast } from '@/core/toast';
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
   * Called with the text as it is shown, including the mask's separators. Free text keeps its digits; those of numbers,
   * codes and passwords are Latin.
   */
  onChangeText?: (text: string) => void;
  /**
   * Pass a function if the mask depends on the text, so that pasted text isn't cut to the mask of the text that it
   * replaces.
   */
  mask?: Mask | ((text: string) => Mask);
  /**
   * Longer words are cut. A number with a limit takes nothing but digits, a code in capitals only letters and digits:
   * pasted separators are dropped, and what is still too long is refused as a whole.
   */
  maxLength?: number;
  /** Called before a change is applied. If it returns false, text and caret stay as they are. */
  accepts?: (current: string, proposed: string) => boolean;
  /** False uses the system's own font. */
  hasFontFamily?: boolean;
  /** The side on which the text begins. Numbers run from left to right in both cases. */
  writingDirection?: 'rtl' | 'ltr';
  /** Merged last. Unlike other texts, a field's text doesn't follow the font size that the customer has chosen. */
  style?: StyleProp<TextStyle>;
}

/** What the customer has typed, and where the caret is then. */
interface Typed {
  text: string;
  caret: number;
  /** The screen hasn't rendered its answer yet. A sheet's contents get it one render later than the field itself. */
  isNew: boolean;
}

const NUMBERS = new Set<string | undefined>(['numeric', 'number-pad', 'decimal-pad', 'phone-pad', 'decimal', 'tel']);

const NOT_PASTED = ['جاگذاری نشد', 'متن کپی‌شده بیش از اندازه‌ی مجاز این قسمت است.'] as const;

/**
 * The text field inside every input. It owns the font, the direction, the digits and the masks. Components around it
 * show whether it has the focus.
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
  const [typed, setTyped] = useState<Typed>();
  const [caret, setCaret] = useState<Selection>();
  // Phones have no `inert`: if a field that mounts under the lock took the focus, the customer would type the password
  // into it.
  const isUnderLock = useContext(UnderLock);

  const isNumber = !!mask || NUMBERS.has(others.inputMode ?? others.keyboardType);
  // Persian is written from right to left and has no capitals, so a field that sets either is for a code.
  const hasCapitals = others.autoCapitalize === 'characters';
  const isCode = isNumber || secureTextEntry || writingDirection === 'ltr' || hasCapitals;
  const foreign = mask || !maxLength ? undefined : hasCapitals ? /[^a-z0-9]/gi : isNumber ? /[^0-9]/g : undefined;
  const read = (text: string) => (isCode ? persianNumberToEnglish(text) : text);
  const maskOf = (text: string) => (typeof mask === 'function' ? mask(withoutInvisible(read(text))) : mask);
  const masked = (text: string) => applyMask(read(text), maskOf(text));
  const given = masked(String(value ?? ''));
  // The typed text isn't replaced while it means the same as the screen's value. A keyboard still edits the word that
  // it has just written, and would otherwise write it twice; and an amount keeps its zeros while its first digit is
  // replaced.
  const isKept = typed && (typed.isNew || (given !== '' && isSameText(masked(typed.text), given)));
  const text = isKept ? typed.text : given;
  const selection = useRef<Selection>({ start: text.length, end: text.length });

  const putCaret = (place: Selection) => {
    selection.current = place;
    setCaret({ ...place });
  };

  useLayoutEffect(() => {
    if (typed?.isNew) return setTyped({ ...typed, isNew: false });
    if (!typed || typed.text === text) return;
    // The screen has refused a character or changed the text. The caret stays in front of what follows it.
    const behind = typed.text.slice(typed.caret);
    const place = text.endsWith(behind) ? text.length - behind.length : Math.min(typed.caret, text.length);
    putCaret({ start: place, end: place });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a later change of the screen's own doesn't move the caret
  }, [typed]);

  // The caret is set once after a change; then the customer can move it again.
  useEffect(() => {
    if (caret) setCaret(undefined);
  }, [caret]);

  const change = (next: string) => {
    const edited = editText(read(text), selection.current, read(next), { mask: maskOf(next), maxLength, foreign });
    const proposed = masked(edited.text);
    const isRefused = edited.isTooLong || (proposed !== given && accepts?.(given, proposed) === false);
    if (isRefused && edited.isPasted) showToast(...NOT_PASTED);
    if (isRefused || edited.text === withoutInvisible(read(text))) return putCaret(selection.current);

    const isAsTyped = next === edited.text || (!isNumber && withoutInvisible(read(next)) === edited.text);
    setTyped({ text: isAsTyped ? next : edited.text, caret: edited.caret, isNew: true });
    selection.current = { start: edited.caret, end: edited.caret };
    if (!isAsTyped) setCaret(selection.current);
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
      // `dir` sets the side of a browser's paddings; the direction of the text itself is set in the style. `lang` is
      // needed because Firefox shows only the first dot of a hidden Persian text.
      {...{ dir: writingDirection, lang: isHidden ? 'en' : undefined }}
      secureTextEntry={secureTextEntry}
      value={text}
      selection={caret}
      onChangeText={change}
      onBlur={(event) => {
        setTyped(undefined);
        onBlur?.(event);
      }}
      onSelectionChange={({ nativeEvent }) => {
        selection.current = nativeEvent.selection;
      }}
      style={[
        styles.text,
        // Unlike in texts, phones don't swap left and right in text fields.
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
