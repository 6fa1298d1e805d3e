// Mocks for what a phone has and Node lacks. Only libraries and their native modules are mocked, never src/platform,
// because the app's own files for phones are to be tested.
import { randomUUID } from 'node:crypto';
import { AppState, Dimensions, I18nManager, NativeModules, Platform, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { RNKeychainManager, RNRSAKeychain } from './keys';
import { Request } from './network';
import { INSETS, VIEW_SIZE, WINDOW } from './sizes';

/**
 * Gives the app a simulated phone before its own files load. Library mocks answer like a phone
 * with every permission granted, whose user cancels each picker. Below them, React Native's own
 * objects are patched in place, so code that already imported them sees the changes too. Sizes,
 * keys and requests come from the neighbouring files, which the tests share.
 */
const nothing = () => undefined;
/**
 * Jest lifts `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names begin with `mock`. That is why the factories below write out `() => undefined`
 * instead of using `nothing`.
 */
const mockSubscribe = () => ({ remove: nothing });
const mockGranted = async () => ({ status: 'granted', granted: true, canAskAgain: true });

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
// `init` is a Jest function because a test counts its calls.
jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  createReactNativeRewriteFrames: () => ({}),
  dedupeIntegration: () => ({}),
  reactNativeErrorHandlersIntegration: () => ({}),
}));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

jest.mock('expo-application', () => ({
  getAndroidId: () => '9774d56d682e549c',
  getIosIdForVendorAsync: async () => '68753A44-4D6F-1226-9C60-0050E4C00067',
}));
jest.mock('expo-audio', () => ({ AudioModule: {}, AudioQuality: {}, IOSOutputFormat: {} }));
// React renders a component given as a string as a host element of that name, so the camera
// appears in the tree without native code.
jest.mock('expo-camera', () => ({
  CameraView: 'CameraView',
  Camera: {
    getCameraPermissionsAsync: mockGranted,
    requestCameraPermissionsAsync: mockGranted,
    getMicrophonePermissionsAsync: mockGranted,
    requestMicrophonePermissionsAsync: mockGranted,
  },
}));
jest.mock('expo-contacts', () => ({ getPermissionsAsync: mockGranted, requestPermissionsAsync: mockGranted }));
jest.mock('expo-contacts/legacy', () => ({ presentContactPickerAsync: async () => null }));
jest.mock('expo-device', () => ({ brand: 'Practice', modelName: 'Phone', osVersion: '17.0', platformApiLevel: 34 }));
jest.mock('expo-document-picker', () => ({ getDocumentAsync: async () => ({ canceled: true, assets: null }) }));
jest.mock('expo-font', () => ({ loadAsync: async () => undefined }));
jest.mock('expo-intent-launcher', () => ({ openApplication: () => undefined }));
jest.mock('expo-notifications', () => ({
  AndroidImportance: { HIGH: 6 },
  addNotificationReceivedListener: mockSubscribe,
  addNotificationResponseReceivedListener: mockSubscribe,
  getDevicePushTokenAsync: async () => ({ data: 'push-token' }),
  // Null means that no notification opened the app.
  getLastNotificationResponse: () => null,
  getPermissionsAsync: mockGranted,
  requestPermissionsAsync: mockGranted,
  setNotificationChannelAsync: async () => null,
  setNotificationHandler: () => undefined,
}));
// The player is created once, outside the hook. A new object for each render would rerun every
// effect that depends on it.
jest.mock('expo-video', () => {
  const player = { addListener: mockSubscribe, play: () => undefined, pause: () => undefined };
  return { VideoView: 'VideoView', useVideoPlayer: () => player };
});
jest.mock('jail-monkey', () => ({ isJailBroken: () => false }));
// The rejection is created on each call, not when the mock loads, where nobody would handle it.
jest.mock('react-native-image-crop-picker', () => {
  const cancelled = () => Promise.reject(Object.assign(new Error('Cancelled'), { code: 'E_PICKER_CANCELLED' }));
  return { openPicker: cancelled, openCamera: cancelled, openCropper: cancelled };
});
jest.mock('react-native-pdf-renderer', () => 'PdfRendererView');
jest.mock('react-native-view-shot', () => ({ captureRef: async () => 'file:///cache/view.png' }));
jest.mock('react-native-webview', () => {
  // Required inside the factory, since it may not refer to the file's imports.
  const { createElement, useEffect } = require('react') as typeof import('react');
  const WebView = (props: { onLoadEnd?: () => void }) => {
    // Without a dependency list the effect runs after every render, so a handler that sets a
    // different state each time would never come to rest.
    useEffect(() => props.onLoadEnd?.());
    return createElement('WebView', props);
  };
  return { WebView };
});

Object.assign(NativeModules, {
  ActionSheetManager: { showActionSheetWithOptions: nothing },
  RNKeychainManager,
  RNRSAKeychain,
  ReactNativeSmsUserConsent: {
    addListener: nothing,
    removeListeners: nothing,
    startNativeSmsListener: nothing,
    stopNativeSmsListener: nothing,
  },
});

// The mock of React Native's Jest preset reports no final value, as if nothing had moved.
Object.assign(NativeModules.NativeAnimatedModule, {
  // Every animation ends after 16 ms, whatever its duration, and reports its target: one towards 1
  // ends with the value 1. With Jest's fake timers it ends only when a test advances the clock.
  startAnimatingNode: (_id: number, _node: number, { toValue }: { toValue?: number }, end: (result: object) => void) =>
    void setTimeout(() => end({ finished: true, value: toValue }), 16),
});

// The mock of React Native's Jest preset takes a callback, but React Native expects a promise.
const { width, height } = VIEW_SIZE;
Object.defineProperty(NativeModules, 'ImageLoader', {
  value: {
    // The native modules differ in their result: for the same picture iOS gives [360, 400],
    // Android an object with width and height.
    getSize: async () => (Platform.OS === 'ios' ? [width, height] : { width, height }),
    prefetchImage: async () => true,
  },
});

Dimensions.set({ window: WINDOW, screen: WINDOW });
// Changed in place, because other modules hold the same object. With a height of 640 and a bottom
// inset of 48, the visible page ends at 592, the limit that `inspectReach` also uses.
Object.assign(initialWindowMetrics!, { frame: { x: 0, y: 0, ...WINDOW }, insets: INSETS });
// Each view reports the same place and size here, however it is laid out.
Object.assign(View.prototype, { getBoundingClientRect: () => ({ x: 0, y: 0, top: 0, left: 0, ...VIEW_SIZE }) });
Object.assign(I18nManager, { isRTL: true });
Object.assign(AppState, { currentState: 'active' });
Object.assign(globalThis.expo, { uuidv4: randomUUID });
// Requests now queue in `network` and get their answers only when `deliver` is called; they fail
// until `connect` has named a bank.
Object.assign(globalThis, { XMLHttpRequest: Request });
