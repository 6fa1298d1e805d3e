import { Dimensions } from 'react-native';
import { os } from '@/platform/os';

export const IS_IOS = os === 'ios';

/** The window as it was when the app started. */
export const { width, height } = Dimensions.get('window');

export const PERMISSIONS_ANDROID_RESULTS = {
  GRANTED: 'granted',
  DENIED: 'denied',
  NEVER_ASK_AGAIN: 'never_ask_again',
} as const;

/** On a short screen crowded pages have less spacing, so that they fit without scrolling. */
export const IS_SHORT_SCREEN = height < 700;
