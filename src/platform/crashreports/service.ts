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
      // Only for rejected promises. Thrown errors come from `catchUncaught`, which works before the library is loaded.
      Sentry.reactNativeErrorHandlersIntegration({ onerror: false, patchGlobalPromise: false }),
      Sentry.createReactNativeRewriteFrames(),
      Sentry.dedupeIntegration(),
    ],
    // The library's native code only stores and sends reports: its own ones wouldn't pass `beforeSend`.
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
