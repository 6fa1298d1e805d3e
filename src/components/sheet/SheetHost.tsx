import { useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useKeyboardHeight } from '@/components/keyboard/useKeyboardHeight';
import { useReducedMotion } from '@/components/lottie/useReducedMotion';
import { IS_IOS } from '@/core/constants/device';
import { back } from '@/platform/back';
import { keyboard } from '@/platform/keyboard';
import { SheetFrame } from './SheetFrame';
import { sheets, stack } from './stack';

const WITH_KEYBOARD = { duration: 250, update: { type: IS_IOS ? 'keyboard' : 'easeInEaseOut' } } as const;

/** Stands once around the whole app and draws the open sheets over it. Back is for the top one only. */
export const SheetHost = ({ children }: { children?: ReactNode }) => {
  const inSight = useSyncExternalStore(stack.subscribe, stack.read);
  const top = stack.top();
  const windowHeight = useWindowDimensions().height;
  const [height, setHeight] = useState(windowHeight);
  // Before the new height is drawn, so that the sheet glides there.
  useEffect(() => keyboard.listen(() => stack.top() && LayoutAnimation.configureNext(WITH_KEYBOARD)), []);
  const keyboardHeight = useKeyboardHeight();
  const still = useReducedMotion() ?? false;

  const topOpening = top?.opening;
  useEffect(() => {
    if (topOpening === undefined) return;
    // Anew for each sheet, so that it is asked before the screen from which it was opened.
    return back.listen(() => {
      if (stack.top()?.props.backHandler !== false) sheets.dismissTop();
      return true;
    });
  }, [topOpening]);

  return (
    <View style={styles.host} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <View style={styles.host} {...{ inert: top !== undefined }} aria-hidden={top !== undefined}>
        {children}
      </View>
      {inSight.map((sheet) => (
        <SheetFrame
          key={sheet.opening}
          sheet={sheet}
          covered={top !== undefined && sheet.opening < top.opening}
          screenHeight={height}
          keyboardHeight={keyboardHeight}
          still={still}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  host: { flex: 1 },
});
