import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { useIsInFront } from '@/components/sheet/useIsInFront';
import { haste } from '@/core/haste';
import { HIT_SLOB_AREA } from '@/theme/sizes';
import './lateClicks';
import { menuKey, spaceKey } from './spaceKey';

export interface PressProps extends Omit<PressableProps, 'style' | 'children' | 'hitSlop' | 'onPress' | 'onLongPress'> {
  /** Without it this is a plain view, for screen readers too. */
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  /** Enlarges the touch area of a small control. */
  wide?: boolean;
  /** It pays, files, deletes or ends something, which an impatient second tap mustn't do. */
  final?: boolean;
  /** It lies at the same place on the page that it opens, where two quick presses are two presses. */
  lasting?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Merged into the style while the control is pressed. By default it becomes paler. */
  pressedStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The basis of every control that can be pressed: it shows the press, has a role, and can be used with the keyboard.
 */
export const Press = ({
  role = 'button',
  onPress,
  onLongPress,
  wide = false,
  final = false,
  lasting = role === 'tab',
  disabled,
  style,
  pressedStyle = styles.pressed,
  children,
  ...others
}: PressProps) => {
  const isInFront = useIsInFront();
  const isTooSoon = final ? haste.isHasty : haste.isBlind;
  const taken = (action?: () => void) => action && (() => void (isInFront() && (lasting || !isTooSoon()) && action()));
  const press = taken(onPress);
  const longPress = taken(onLongPress);
  return (
    <Pressable
      role={role}
      {...(press && !disabled && spaceKey(role, press))}
      {...(longPress && !disabled && menuKey(longPress))}
      {...others}
      {...{ dataSet: { press: wide ? 'wide' : '' } }}
      disabled={disabled || !press}
      hitSlop={wide ? HIT_SLOB_AREA : undefined}
      onPress={press}
      onLongPress={longPress}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    >
      {children}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
});
