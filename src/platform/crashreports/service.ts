import * as Sentry from '@sentry/react-native';
import { optionsFor } from './options';
import type { Connect } from './types';

// Only a report marked like this is written to the disk at once.
const FATAL = {
  mechanism: { type: 'onerror', handled: false },
  captureContext: { level: 'fatal' },
} as const;

export const connect: Connect = (settings) => {
  Sentry.init({
    ...optionsFor(settings),
    integrations: [
      // For rejected promises. What is thrown comes from `catchUncaught`, which is there before the library.
      Sentry.reactNativeErrorHandlersIntegration({ onerror: false, patchGlobalPromise: false }),
      Sentry.createReactNativeRewriteFrames(),
      Sentry.dedupeIntegration(),
    ],
    // What the native half reports by itself would not pass `beforeSend`. It only stores and delivers.
    enableNativeCrashHandling: false,
    enableNdk: false,
    enableAppHangTracking: false,
    enableWatchdogTerminationTracking: false,
    enableAutoSessionTracking: false,
    enableAutoPerformanceTracing: false,
    enableNativeNagger: false,
  });
  return (error, isFatal) => {
    Sentry.getClient()?.captureException(error, isFatal ? FATAL : {});
    return Sentry.flush();
  };
};
