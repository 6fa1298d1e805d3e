import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { DarkStatusBar } from '@/components/frame/DarkStatusBar';
import { Notice } from '@/components/notice/Notice';
import { SheetHost } from '@/components/sheet/SheetHost';
import { ToastHost } from '@/components/toast/ToastHost';
import { TourGuideAuxiliaryProvider } from '@/components/tour/TourGuideAuxiliaryProvider';
import { NotLoaded } from '@/core/navigation/lazyScreen';
import { endWithStoredSignIn } from '@/core/endSession';
import { haste } from '@/core/haste';
import { CHECK_INTEGRITY } from '@/core/settings';
import { store } from '@/core/statestore/store';
import { files } from '@/platform/files';
import { registerFonts } from '@/platform/fonts';
import { integrity } from '@/platform/integrity';
import { initialMetrics } from '@/platform/safearea';
import { fontFiles } from '@/theme/fontfiles';
import { AppSheets } from './AppSheets';
import { startAttribution } from './attribution';
import { Failure } from './Failure';
import { Lock } from './lock/Lock';
import { Measures } from './Measures';
import { ScreenNotLoaded } from './navigator/ScreenNotLoaded';
import { startPush } from './push';
import { RootNavigator } from './RootNavigator';

const fonts = registerFonts(fontFiles);

const Everything = () => (
  <Lock>
    <TourGuideAuxiliaryProvider>
      <SheetHost>
        <RootNavigator />
        <AppSheets />
      </SheetHost>
    </TourGuideAuxiliaryProvider>
  </Lock>
);

const Unsafe = () => (
  <>
    <DarkStatusBar />
    <Notice
      title="این گوشی امن نیست."
      text="حفاظت سیستم این گوشی برداشته شده است و برنامه‌های دیگر می‌توانند به رمزها و حساب‌های شما دست پیدا کنند. برای حفظ پول شما، تاورو اینجا باز نمی‌شود."
    />
  </>
);

export const App = () => {
  const [ready, setReady] = useState(!fonts);
  const [isSafe] = useState(() => CHECK_INTEGRITY !== 'true' || !integrity.isBroken());

  useEffect(startAttribution, []);
  useEffect(endWithStoredSignIn, []);
  useEffect(() => void files.discardLeftovers(), []);
  useEffect(() => {
    // The app also starts if its fonts can't be loaded.
    void fonts?.catch(() => undefined).then(() => setReady(true));
    return startPush();
  }, []);

  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <Measures />
        <StatusBar barStyle="light-content" />
        <View style={styles.app} {...{ dir: 'rtl' }} onStartShouldSetResponderCapture={haste.touch}>
          <Failure>
            <NotLoaded value={ScreenNotLoaded}>{ready && (isSafe ? <Everything /> : <Unsafe />)}</NotLoaded>
          </Failure>
          <ToastHost />
        </View>
      </SafeAreaProvider>
    </Provider>
  );
};

const styles = StyleSheet.create({
  app: { flex: 1 },
});
