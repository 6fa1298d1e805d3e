import { useId, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { darkenColor } from '@/core/util/colors';
import { CloseButton } from '@/components/button/CloseButton';
import { Svg } from '@/components/icon/Svg';
import { useFaultyField } from '@/components/keyboard/faultyFields';
import { Label } from '@/components/label/Label';
import { PressBeside } from '@/components/press/PressBeside';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { DISABLE_OPACITY, INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { ChosenValue, type ChosenValueProps } from './ChosenValue';
import { CustomTextInput, type CustomTextInputProps, type TextInputRef } from './CustomTextInput';
import type { Mask } from './mask';
import { Notes } from './Notes';

type Typing = Omit<
  CustomTextInputProps,
  'ref' | 'mask' | 'accepts' | 'style' | 'placeholderTextColor' | 'editable' | 'onPress'
>;

interface Props extends Typing, ChosenValueProps {
  label?: string;
  isRequiered?: boolean;
  /** Rendered at the other end of the label's line. */
  leftComponent?: ReactNode;
  placeholderTextColor?: string;
  /** A change that would give more lines is ignored. */
  numberOfLines?: number;
  getRef?: Ref<TextInputRef | null>;
  /** With `maskOptions`: the text is formatted by the mask while it is typed. */
  maskInput?: boolean;
  maskOptions?: Mask | { type?: undefined };
  /** Masked fields only: a change is ignored unless this returns true. */
  checkText?: (current: string, proposed: string) => boolean;
  height?: number;
  /** With `multiline` or `pressable`: the field grows with its contents up to this height. Typed text then scrolls. */
  maxHeight?: number;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  hasIcon?: boolean;
  icon?: IconName;
  iconColor?: string;
  iconSize?: number;
  leftIcon?: ReactNode;
  /** Shows a button that empties the field, while it isn't empty. */
  hasClose?: boolean;
  /** What that button does, if it isn't the same as deleting the text. */
  clear?: (value: null) => void;
  disable?: boolean;
  /** By default the message is shown if `validation` calls the value invalid. */
  showErrorMessage?: boolean;
  validation?: { isInvalid?: boolean; message?: string };
  /** A line of help below the field. */
  description?: string;
  /** Shown in its place: why the field didn't take what was just typed. */
  refusal?: string;
  noteSize?: number;
  /** The value is chosen with a press, not typed. */
  pressable?: boolean;
}

const FILL = darkenColor(Colors.background, 0.01);

/**
 * The labelled field of every form. It is controlled: it shows the screen's `value`, and the error that the screen has
 * found.
 */
export const CommonInput = ({
  label,
  isRequiered = false,
  leftComponent,
  value,
  placeholder,
  placeholderTextColor = Colors.lightDark,
  multiline = false,
  numberOfLines = 1,
  onFocus,
  onBlur,
  getRef,
  testID,
  maskInput = false,
  maskOptions,
  checkText,
  height = 44,
  maxHeight,
  backgroundColor = FILL,
  style,
  inputContainerStyle,
  inputStyle,
  hasIcon = true,
  icon = 'Edit',
  iconColor = Colors.lightDark,
  iconSize = 20,
  leftIcon,
  hasClose = false,
  onChangeText,
  clear = () => onChangeText?.(''),
  disable = false,
  validation,
  showErrorMessage = !!validation?.isInvalid,
  description,
  refusal,
  noteSize,
  pressable = false,
  onPress,
  customTemplate,
  pressableStyle,
  button,
  loading,
  responseError,
  onButtonInput,
  ...typing
}: Props) => {
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<TextInputRef>(null);
  useImperativeHandle<TextInputRef | null, TextInputRef | null>(getRef, () => field.current);
  const notes = useId();

  const text = String(value ?? '');
  const canClear = hasClose && text !== '';
  const mask = maskInput && maskOptions?.type ? maskOptions : undefined;
  const accepts = (current: string, proposed: string) =>
    proposed.split('\n').length <= numberOfLines && (!mask || !checkText || checkText(current, proposed));

  const error = showErrorMessage ? validation?.message : undefined;
  const borderColor = isFocused ? Colors.button : showErrorMessage ? Colors.danger : 'transparent';
  const size = (multiline || pressable) && maxHeight ? { minHeight: height, maxHeight } : { height };
  const inner = {
    paddingStart: hasIcon ? iconSize + 2 * INNER_CARD_SPACE.small : INNER_CARD_SPACE.small,
    paddingEnd: hasClose ? INNER_CARD_SPACE.large + INNER_CARD_SPACE.small : INNER_CARD_SPACE.small,
  };
  const box = useFaultyField(!!error);
  const heading = <Label label={label} isRequired={isRequiered} leftComponent={leftComponent} />;

  return (
    <View ref={box} role="group" style={style}>
      {pressable || disable ? heading : <PressBeside onPress={() => field.current?.focus()}>{heading}</PressBeside>}
      <View
        style={[styles.box, size, { backgroundColor, borderColor }, disable && styles.disabled, inputContainerStyle]}
      >
        {hasIcon && <Svg name={icon} size={iconSize} color={iconColor} style={styles.icon} />}
        {pressable ? (
          <ChosenValue
            {...{
              text,
              placeholder,
              label,
              testID,
              height,
              onPress,
              customTemplate,
              pressableStyle,
              button,
              loading,
              responseError,
              onButtonInput,
            }}
            placeholderColor={placeholderTextColor}
            disabled={disable}
            canClear={canClear}
            textStyle={inputStyle}
            style={inner}
          />
        ) : (
          <CustomTextInput
            aria-label={label ?? placeholder}
            returnKeyType="done"
            {...typing}
            {...{ 'aria-invalid': showErrorMessage, 'aria-required': isRequiered, 'aria-describedby': notes }}
            ref={field}
            testID={testID}
            value={value}
            onChangeText={onChangeText}
            placeholder={placeholder}
            placeholderTextColor={placeholderTextColor}
            multiline={multiline}
            mask={mask}
            accepts={accepts}
            editable={!disable}
            // `selectTextOnFocus` is never switched on while the customer types: browsers would select the text a
            // moment later, and Android whenever the field moves.
            selectTextOnFocus={!disable && text !== '' && !isFocused}
            onFocus={(event) => {
              setIsFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              onBlur?.(event);
            }}
            style={[styles.field, size, multiline && styles.lines, inner, inputStyle]}
          />
        )}
        {leftIcon}
        {canClear && <CloseButton disabled={disable} onPress={() => clear(null)} container={styles.close} />}
      </View>
      <Notes id={notes} fontSize={noteSize} {...{ description, error, refusal }} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: ROUND.small,
    paddingEnd: INNER_CARD_SPACE.xxSmall,
  },
  disabled: { opacity: DISABLE_OPACITY },
  icon: { position: 'absolute', start: INNER_CARD_SPACE.small, pointerEvents: 'none' },
  field: { flex: 1, minWidth: 0 },
  // This CSS property makes a browser's text field grow with its text; on phones it does so by itself.
  lines: { paddingVertical: INNER_CARD_SPACE.small, textAlignVertical: 'top', ...{ fieldSizing: 'content' } },
  close: { position: 'absolute', end: INNER_CARD_SPACE.small },
});
