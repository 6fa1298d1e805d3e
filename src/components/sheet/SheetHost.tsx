import { useEffect, useLayoutEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Boundary } from '@/components/boundary/Boundary';
import { DialogFrame } from '@/components/dialog/DialogFrame';
import { IS_IOS } from '@/core/constants/device';
import { haste } from '@/core/haste';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { showToast } from '@/core/toast';
import { back } from '@/platform/back';
import { keyboard } from '@/platform/keyboard';
import { LayerKey, PAGE } from './LayerKey';
import { SheetFrame } from './SheetFrame';
import { stack, type Layer } from './stack';

const WITH_KEYBOARD = { duration: 250, update: { type: IS_IOS ? 'keyboard' : 'easeInEaseOut' } } as const;

/** Closes a layer whose contents have thrown an error. Its owner is notified as if the customer had closed it. */
const closeBroken = (layer: Layer) => {
  stack.remove(layer.key);
  if (layer.kind === 'dialog') layer.props.onRequestClose?.();
  showToast('خطا', 'یه چیزی سرجاش نیست!');
};

/**
 * Renders the open sheets and dialogs over its children, in the order in which they were opened. They are ordinary
 * views, not native windows, so the lock can cover them without unmounting them, and toasts are shown above them.
 */
export const SheetHost = ({ children }: { children?: ReactNode }) => {
  const layers = useSyncExternalStore(stack.subscribe, stack.read);
  const topOpening = layers.filter(({ closing }) => !closing).at(-1)?.opening;
  const isAnyOpen = topOpening !== undefined;
  const windowHeight = useWindowDimensions().height;
  const [height, setHeight] = useState(windowHeight);
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  const still = useReducedMotion() ?? false;

  useEffect(
    () =>
      keyboard.listen((covered) => {
        if (stack.top()) LayoutAnimation.configureNext(WITH_KEYBOARD);
        setKeyboardHeight(covered);
      }),
    [],
  );

  useLayoutEffect(() => haste.change(), [topOpening]);

  useEffect(() => {
    if (topOpening === undefined) return;
    // The listener is added again for each layer. The newest listener is called first, so this one comes before that of
    // the screen that opened the layer.
    return back.listen(stack.goBack);
  }, [topOpening]);

  return (
    <View style={styles.host} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {/* If it were collapsable, phones would create its native view only when it is hidden, and move all children. */}
      <View style={styles.host} {...{ inert: isAnyOpen }} aria-hidden={isAnyOpen} collapsable={false}>
        <LayerKey value={PAGE}>{children}</LayerKey>
      </View>
      {layers.map((layer) => {
        const frame = { covered: isAnyOpen && layer.opening < topOpening, screenHeight: height, still };
        return (
          <Boundary key={layer.opening} onError={() => closeBroken(layer)}>
            <LayerKey value={layer.key}>
              {layer.kind === 'sheet' ? (
                <SheetFrame sheet={layer} keyboardHeight={keyboardHeight} {...frame} />
              ) : (
                <DialogFrame dialog={layer} {...frame} />
              )}
            </LayerKey>
          </Boundary>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  host: { flex: 1 },
});
