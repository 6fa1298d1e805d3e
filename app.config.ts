import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const GREEN = '#00913e';
/** The background of the splash screen. */
const DARK_GREEN = '#007834';

const rights = {
  camera: 'برای اسکن بارکد، عکس مدارک و ویدیوی احراز هویت',
  microphone: 'برای ویدیوی احراز هویت و فرمان صوتی',
  contacts: 'برای انتخاب شماره موبایل از مخاطبان شما',
  photos: 'برای انتخاب عکس پروفایل و مدارک',
  savedPhotos: 'برای ذخیره رسیدها در گالری شما',
  face: 'برای ورود و تایید تراکنش با چهره',
};

const config: ExpoConfig = {
  name: 'Tavoro', // customers see the Persian name, from `locales`
  locales: { fa: { ios: { CFBundleDisplayName: 'تاورو' }, android: { app_name: 'تاورو' } } },
  slug: 'tavoro',
  version,
  scheme: 'tavoro',
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  icon: './src/asset/app/icon.png',
  android: {
    package: 'ir.tavoro.app',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './src/asset/app/adaptive-icon.png', backgroundColor: GREEN },
    // Keeps the app's data, which is about a customer's money, out of cloud backups.
    allowBackup: false,
    // The push service's google-services.json. Without it Android gets no push token.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
    permissions: ['CAMERA', 'RECORD_AUDIO', 'READ_CONTACTS', 'POST_NOTIFICATIONS', 'USE_BIOMETRIC', 'VIBRATE'],
    // Libraries request these permissions for features that the app doesn't use.
    blockedPermissions: ['WRITE_CONTACTS', 'SYSTEM_ALERT_WINDOW', 'READ_MEDIA_IMAGES'].map(
      (name) => `android.permission.${name}`,
    ),
  },
  ios: {
    bundleIdentifier: 'ir.tavoro.app',
    supportsTablet: false,
    userInterfaceStyle: 'light',
    infoPlist: {
      CFBundleDisplayName: 'تاورو',
      CFBundleDevelopmentRegion: 'fa',
      CFBundleLocalizations: ['fa'],
      NSCameraUsageDescription: rights.camera,
      NSMicrophoneUsageDescription: rights.microphone,
      NSContactsUsageDescription: rights.contacts,
      NSPhotoLibraryUsageDescription: rights.photos,
      NSPhotoLibraryAddUsageDescription: rights.savedPhotos,
      NSFaceIDUsageDescription: rights.face,
      ITSAppUsesNonExemptEncryption: false,
      // Built with Xcode 27, the app can't change the colour of the clock and battery icons before React Native 0.88.
      // Dark ones can be read on green and on white.
      UIStatusBarStyle: 'UIStatusBarStyleDarkContent',
    },
  },
  web: { output: 'single', bundler: 'metro' },
  plugins: [
    // Apps built with Xcode 27 must use iOS's scenes, or they are stopped at launch. Expo 58 does so by itself. Without
    // `usePrecompiledModules: false`, iPhones would get expo-modules-core without our patch.
    ['expo-build-properties', { ios: { enableSceneSupport: true, usePrecompiledModules: false } }],
    './plugins/withLaunchableApps',
    './plugins/withSendOnce',
    './plugins/withPrivateRecents',
    './plugins/withLightTheme',
    './plugins/withFreshIntents',
    ['expo-localization', { supportsRTL: true, forcesRTL: true, supportedLocales: ['fa'] }],
    ['expo-splash-screen', { backgroundColor: DARK_GREEN, image: './src/asset/app/splash.png', imageWidth: 160 }],
    [
      'expo-notifications',
      { icon: './src/asset/app/notification.png', color: GREEN, defaultChannel: 'tavoro-channel' },
    ],
    [
      'expo-camera',
      { cameraPermission: rights.camera, microphonePermission: rights.microphone, recordAudioAndroid: true },
    ],
    // Without `enableBackgroundPlayback: false`, the app would request permission to run in the background.
    ['expo-audio', { microphonePermission: rights.microphone, enableBackgroundPlayback: false }],
    ['expo-contacts', { contactsPermission: rights.contacts }],
  ],
};

export default config;
