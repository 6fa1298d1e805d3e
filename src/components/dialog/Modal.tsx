import { useContext, useEffect, useId, useRef, type ReactNode } from 'react';
import { Modal as Layer, StyleSheet, View, type ModalProps, type StyleProp, type ViewStyle } from 'react-native';
import { SheetHost } from '@/components/sheet/SheetHost';
import { stack } from '@/components/sheet/stack';
import { ToastHost } from '@/components/toast/ToastHost';
import { back } from '@/platform/back';
import { Blur } from './Blur';
import { Covered } from './Covered';
import { PrivacyBlur } from './PrivacyBlur';

interface Props {
  modalVisible?: boolean;
  content?: ReactNode;
  /** Called by Back and, with `onScreen`, by a press beside the controls. */
  onRequestClose?: () => void;
  onScreen?: boolean;
  /** False darkens what lies beneath. */
  blurEffect?: boolean;
  iosBlurEffectType?: 'light' | 'dark';
  animationType?: ModalProps['animationType'];
  style?: StyleProp<ViewStyle>;
}

/** A browser's text fields leave their touches to what lies beneath. */
const isTextField = (target: object | number | null) =>
  typeof target === 'object' && target !== null && 'selectionStart' in target;

/** A layer over the whole screen with something in its middle. */
export const Modal = ({
  modalVisible = false,
  content,
  onRequestClose,
  onScreen = false,
  blurEffect = true,
  iosBlurEffectType = 'light',
  animationType = 'none',
  style,
}: Props) => {
  const id = useId();
  const isVisible = !useContext(Covered) && modalVisible;
  // A phone brings Back to the layer itself, past the sheets that were opened from it.
  const goBack = () => {
    if (!stack.goBack(id)) onRequestClose?.();
  };
  const newest = useRef(goBack);
  useEffect(() => {
    newest.current = goBack;
  });
  // A browser's Back button doesn't know of the layer.
  useEffect(() => {
    if (!isVisible) return;
    return back.listen(() => {
      newest.current();
      return true;
    });
  }, [isVisible]);

  return (
    <Layer
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isVisible}
      animationType={animationType}
      onRequestClose={goBack}
    >
      <View {...{ dir: 'rtl' }} style={styles.screen}>
        <SheetHost id={id}>
          <View
            onStartShouldSetResponder={({ target }) => onScreen && !isTextField(target)}
            onResponderRelease={() => onRequestClose?.()}
            style={[styles.layer, !blurEffect && styles.dark, style]}
          >
            {blurEffect && <Blur tint={iosBlurEffectType} />}
            {content}
          </View>
        </SheetHost>
        <ToastHost />
        <PrivacyBlur />
      </View>
    </Layer>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
