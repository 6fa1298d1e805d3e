import { Suspense, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/SheetHost';
import { ToastHost } from '@/components/toast/ToastHost';
import { haste } from '@/core/haste';
import { getFontSizeRatio } from '@/core/statestore/settings/actions';
import { store } from '@/core/statestore/store';
import { registerFonts } from '@/platform/fonts';
import { initialMetrics } from '@/platform/safearea';
import { Colors } from '@/theme/colors';
import { fontFiles } from '@/theme/fontfiles';
import { markDrawn } from './core';
import { pages } from './pages';

void registerFonts(fontFiles);

/**
 * Reads the address: "#Button" for a component, "#Button/loading" for one of its states alone, and "?1.2" before the
 * "#" for larger texts.
 */
const place = () => {
  const [name = '', state = ''] = decodeURIComponent(location.hash.slice(1)).split('/');
  return { name, state, ratio: Number(location.search.slice(1)) || 1 };
};

const Contents = () => (
  <ScrollView contentContainerStyle={styles.contents}>
    {pages.map(({ name }) => (
      <Pressable key={name} role="link" onPress={() => (location.hash = name)}>
        <Text style={styles.link}>{name}</Text>
      </Pressable>
    ))}
  </ScrollView>
);

const Page = ({ name, state }: { name: string; state: string }) => {
  const page = pages.find((other) => other.name === name);
  if (!page) return <Contents />;
  const states = page.read();
  const Alone = states[state];
  if (Alone) return <Alone />;
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
      {Object.entries(states).map(([title, State]) => (
        <View key={title} testID={title} {...{ dataSet: { state: title } }}>
          <Text style={styles.title}>{title}</Text>
          <State />
        </View>
      ))}
    </ScrollView>
  );
};

/** Shows the kit's components in their states, for developers. It isn't part of any released build. */
export const App = () => {
  const [{ name, state, ratio }, setPlace] = useState(place);
  useEffect(() => {
    const follow = () => setPlace(place());
    addEventListener('hashchange', follow);
    return () => removeEventListener('hashchange', follow);
  }, []);
  useEffect(() => markDrawn(), []);
  useEffect(() => {
    store.dispatch(getFontSizeRatio(ratio));
  }, [ratio]);

  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <View style={styles.app} {...{ dir: 'rtl' }} onStartShouldSetResponderCapture={haste.touch}>
          <SheetHost>
            <Suspense>
              <Page key={`${name}/${state}`} name={name} state={state} />
            </Suspense>
          </SheetHost>
          <ToastHost />
        </View>
      </SafeAreaProvider>
    </Provider>
  );
};

const styles = StyleSheet.create({
  app: { flex: 1, backgroundColor: Colors.background },
  contents: { padding: 16, gap: 8 },
  link: { color: Colors.secondary, fontSize: 16, padding: 8 },
  page: { padding: 16, gap: 24 },
  title: { color: Colors.lightDark, fontSize: 12, marginBottom: 8, textAlign: 'left' },
});
