import { memo, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { focus } from '@/components/sheet/focus';
import { stack, type OpenDialog } from '@/components/sheet/stack';
import { haste } from '@/core/haste';
import { Motion } from '@/theme/motion';
import { Blur } from './Blur';

interface Props {
  dialog: OpenDialog;
  /** A sheet or another dialog lies over this one. */
  covered: boolean;
  screenHeight: number;
  /** The customer prefers reduced motion. */
  still: boolean;
}

/**
 * In browsers a text field doesn't claim its touches, so the layer beneath gets them too, and would close the dialog.
 */
const isTextField = (target: object | number | null) =>
  typeof target === 'object' && target !== null && 'selectionStart' in target;

const Frame = ({ dialog: { key, closing, giveFocusBack, props }, covered, screenHeight, still }: Props) => {
  const { onRequestClose, onScreen = false, blurEffect = true, iosBlurEffectType = 'light' } = props;
  const animation = still ? 'none' : (props.animationType ?? 'none');

  const [presence] = useState(() => new Animated.Value(animation === 'none' ? 1 : 0));
  useEffect(() => {
    const remove = () => closing && stack.remove(key);
    if (animation === 'none') remove();
    else
      Animated.timing(presence, closing ? { toValue: 0, ...Motion.leave } : { toValue: 1, ...Motion.arrive }).start(
        ({ finished }) => finished && remove(),
      );
  }, [animation, closing, key, presence]);

  const layer = useRef<View>(null);
  useEffect(() => {
    focus.moveInto(layer.current);
    return giveFocusBack;
  }, [giveFocusBack]);

  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [screenHeight, 0] });
  return (
    <Animated.View
      ref={layer}
      role="dialog"
      aria-modal
      aria-label={props.accessibilityLabel ?? 'تاورو'}
      aria-hidden={covered}
      accessible={false}
      collapsable={false}
      tabIndex={-1}
      onAccessibilityEscape={onRequestClose}
      pointerEvents={closing ? 'none' : 'auto'}
      {...{ inert: covered || closing }}
      style={[
        styles.screen,
        animation === 'fade' && { opacity: presence },
        animation === 'slide' && { transform: [{ translateY }] },
      ]}
    >
      <View
        onStartShouldSetResponder={({ target }) => onScreen && !haste.isHasty() && !isTextField(target)}
        onResponderRelease={() => onRequestClose?.()}
        style={[styles.layer, !blurEffect && styles.dark, props.style]}
      >
        {blurEffect && <Blur tint={iosBlurEffectType} />}
        {props.content}
      </View>
    </Animated.View>
  );
};

/** Renders an open `Modal` in the host. A dialog that is closing keeps its last contents. */
export const DialogFrame = memo(Frame, (before) => before.dialog.closing);

const styles = StyleSheet.create({
  // The dialog gets the focus only for screen readers; a focus ring would look like a text field's.
  screen: { ...StyleSheet.absoluteFill, ...({ outlineStyle: 'none' } as object) },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
