import { useEffect, useRef, type ReactNode } from 'react';
import { Modal as Layer, StyleSheet, View, type ModalProps, type StyleProp, type ViewStyle } from 'react-native';
import { ToastHost } from '@/components/toast/ToastHost';
import { back } from '@/platform/back';
import { Blur } from './Blur';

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
  const close = useRef(onRequestClose);
  useEffect(() => {
    close.current = onRequestClose;
  });
  // A phone tells the layer itself. A browser's Back button doesn't know of it.
  useEffect(() => {
    if (!modalVisible) return;
    return back.listen(() => {
      close.current?.();
      return true;
    });
  }, [modalVisible]);

  return (
    <Layer transparent statusBarTranslucent navigationBarTranslucent visible={modalVisible} animationType={animationType} onRequestClose={() => onRequestClose?.()}>
      <View
        {...{ dir: 'rtl' }}
        onStartShouldSetResponder={() => onScreen}
        onResponderRelease={() => onRequestClose?.()}
        style={[styles.layer, !blurEffect && styles.dark, style]}
      >
        {blurEffect && <Blur tint={iosBlurEffectType} />}
        {content}
        <ToastHost />
      </View>
    </Layer>
  );
};

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
