import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { device } from '@/platform/device';
import { os } from '@/platform/os';
import { Colors } from '@/theme/colors';
import type { ScreenName } from './routes';

const ANDROID_10 = 29;

const stackOptions: NativeStackNavigationOptions = {
  headerShown: false,
  // iOS 26 would take any drag to the left for Back, even one that signs or moves a slider. Swiping from the edge still
  // works.
  fullScreenGestureEnabled: false,
  // On newer versions of Android screens change without an animation.
  ...(os === 'android' && Number(device.osVersion) >= ANDROID_10 && { animation: 'none' }),
};

const signIn: NativeStackNavigationOptions = { animation: 'fade', contentStyle: { backgroundColor: Colors.secondary } };
const fromBelow: NativeStackNavigationOptions = { animation: 'slide_from_bottom' };

const own: Partial<Record<ScreenName, NativeStackNavigationOptions>> = {
  Splash: { contentStyle: { backgroundColor: Colors.secondary } },
  NationalCodeScreen: signIn,
  PhoneNumberScreen: signIn,
  SetPasswordScreen: { ...signIn, gestureEnabled: false },
  SortWidget: fromBelow,
  sortDeposit: fromBelow,
  sortCard: fromBelow,
  sortEachWidget: fromBelow,
  webView: fromBelow,
  inquiryIban: fromBelow,
  feedback: fromBelow,
  staticPage: fromBelow,
  // Swiping back would lead to the payment that has just been made.
  receipt: { gestureEnabled: false },
  giftReceipt: { gestureEnabled: false },
  openDepositReceipt: { gestureEnabled: false },
};

export const optionsOf = (name: ScreenName): NativeStackNavigationOptions => ({ ...own[name], ...stackOptions });
