import type { NavigationState, ParamListBase } from '@react-navigation/native';
import { useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { haste } from '@/core/haste';
import type { LoadedScreen } from '@/core/navigation/lazyScreen';
import { BEFORE_PASSWORD } from '@/core/navigation/navigation';

/** On a slow line too, most code arrives sooner. After that, the new page shows that it is on its way. */
const LONGEST_MS = 800;

interface Props {
  state: Pick<NavigationState<ParamListBase>, 'routes' | 'index'>;
  screens: Readonly<Record<string, object>>;
  /** The navigator's pages. */
  children: ReactNode;
}

/**
 * While the code of a new page is loading, the customer still sees the page before it. The navigator is already at the
 * new one: so Back leads away from that, and the kit ignores presses on the old page.
 */
export const HeldPage = ({ state: { routes, index }, screens, children }: Props) => {
  const { key = '', name = '' } = routes[index] ?? {};
  const screen = screens[name];
  const code = screen && 'prepare' in screen ? (screen as LoadedScreen<never>) : undefined;
  const [dueKey, setDueKey] = useState(key);
  // After a sign-out, the customer's page must not stay on the screen.
  const isDue = !code || code.isLoaded() || dueKey === key || BEFORE_PASSWORD.has(name);
  const [held, hold] = useState(children);
  if (isDue && held !== children) hold(children);

  // In a layout effect, so that the new page is never in sight before `haste` knows of it.
  useLayoutEffect(() => {
    if (isDue) return undefined;
    let isCurrent = true;
    const show = () => isCurrent && setDueKey(key);
    const timer = setTimeout(show, LONGEST_MS);
    void code?.prepare().then(show);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      haste.change();
    };
  }, [isDue, key, code]);

  return (
    <View {...{ inert: !isDue }} style={styles.pages}>
      {isDue ? children : held}
    </View>
  );
};

const styles = StyleSheet.create({ pages: { flex: 1 } });
