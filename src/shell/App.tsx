import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/SheetHost';
import { ToastHost } from '@/components/toast/ToastHost';
import { TourGuideAuxiliaryProvider } from '@/components/tour/TourGuideAuxiliaryProvider';
import { loadShared } from '@/core/navigation/lazyScreen';
import { store } from '@/core/statestore/store';
import { registerFonts } from '@/platform/fonts';
import { initialMetrics } from '@/platform/safearea';
import { fontFiles } from '@/theme/fontfiles';
import { RootNavigator } from './RootNavigator';

const fonts = registerFonts(fontFiles);

export const App = () => {
  const [ready, setReady] = useState(!fonts);

  useEffect(() => {
    // A missing face is no reason to keep anybody from their money.
    void fonts?.catch(() => undefined).then(() => setReady(true));
    void loadShared().catch(() => undefined);
  }, []);

  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <View style={styles.app} {...{ dir: 'rtl' }}>
          <TourGuideAuxiliaryProvider>
            <SheetHost>{ready && <RootNavigator />}</SheetHost>
          </TourGuideAuxiliaryProvider>
          <ToastHost />
        </View>
      </SafeAreaProvider>
    </Provider>
  );
};

const styles = StyleSheet.create({
  app: { flex: 1 },
});
