import type { ErrorEvent, StackFrame } from '@sentry/browser';
import { device } from '../device';
import { scrub } from '../outbound/scrub';
import type { CrashSettings } from './types';

// A line of the message can be taken for a frame; a real one has a place in a file.
const framesOf = (frames: StackFrame[] = []): StackFrame[] =>
  frames
    .filter(({ lineno, colno }) => lineno !== undefined && colno !== undefined)
    .map((frame) => ({ ...frame, filename: frame.filename?.replace(/[?#].*/, '') }));

/** Built from what is known to be harmless, so that nothing which the library adds can name a customer. */
const withoutCustomer = (event: ErrorEvent): ErrorEvent => ({
  type: undefined,
  event_id: event.event_id,
  timestamp: event.timestamp,
  level: event.level,
  platform: event.platform,
  environment: event.environment,
  release: event.release,
  tags: { model: device.modelId, osVersion: device.osVersion },
  exception: {
    values: event.exception?.values?.map(({ type, value = '', mechanism, stacktrace }) => ({
      type,
      value: scrub(value),
      mechanism,
      stacktrace: { frames: framesOf(stacktrace?.frames) },
    })),
  },
});

export const optionsFor = (settings: CrashSettings) => ({
  ...settings,
  tracesSampleRate: 1,
  // The library's own would note every address, press and line of the console, and add headers to the bank's requests.
  defaultIntegrations: false as const,
  maxBreadcrumbs: 0,
  sendClientReports: false,
  beforeSend: withoutCustomer,
});
