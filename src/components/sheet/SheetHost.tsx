import { useEffect, useId, useLayoutEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, useWindowDimensions, View } from 'react-native';
import { IS_IOS } from '@/core/constants/device';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { back } from '@/platform/back';
import { keyboard } from '@/platform/keyboard';
import { SheetFrame } from './SheetFrame';
import { stack } from './stack';

const WITH_KEYBOARD = { duration: 250, update: { type: IS_IOS ? 'keyboard' : 'easeInEaseOut' } } as const;

interface Props {
  /** For a dialog that must know which sheets are its own. */
  id?: string;
  children?: ReactNode;
}

/** Draws the open sheets over what it holds: over the whole app, and over each dialog. */
export const SheetHost = ({ id, children }: Props) => {
  const own = useId();
  const host = id ?? own;
  useLayoutEffect(() => stack.addHost(host), [host]);
  const inSight = useSyncExternalStore(stack.subscribe, stack.read).filter((sheet) => sheet.host === host);
  const top = stack.top(host);
  const windowHeight = useWindowDimensions().height;
  const [height, setHeight] = useState(windowHeight);
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  const still = useReducedMotion() ?? false;

  useEffect(
    () =>
      keyboard.listen((covered) => {
        if (stack.top(host)) LayoutAnimation.configureNext(WITH_KEYBOARD);
        setKeyboardHeight(covered);
      }),
    [host],
  );

  const topOpening = top?.opening;
  useEffect(() => {
    if (topOpening === undefined) return;
    // Anew for each sheet, so that it is asked before the screen from which it was opened.
    return back.listen(() => stack.goBack(host));
  }, [topOpening, host]);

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
