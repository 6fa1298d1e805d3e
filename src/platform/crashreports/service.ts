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
    // Uncaught errors come from `catchUncaught`, which works before the library is loaded.
    integrations: [Sentry.createReactNativeRewriteFrames(), Sentry.dedupeIntegration()],
    // The library's native code must only store and send these reports. Reports that it makes itself wouldn't pass
    // through `beforeSend`, which removes what could identify a customer.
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
