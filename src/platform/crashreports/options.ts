import type { ErrorEvent, StackFrame } from '@sentry/browser';
import { device } from '../device';
import { scrub } from '../outbound/scrub';
import type { CrashSettings } from './types';

// The library can mistake a line of the error's message for a stack frame. Real frames have a line and a column.
const framesOf = (frames: StackFrame[] = []): StackFrame[] =>
  frames
    .filter(({ lineno, colno }) => lineno !== undefined && colno !== undefined)
    .map((frame) => ({ ...frame, filename: frame.filename?.replace(/[?#].*/, '') }));

/** Copies only fields that are known to be harmless, so that nothing added by the library can identify a customer. */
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
  // The library's default integrations would record every address, press and console message, and add headers to
  // requests to the bank.
  defaultIntegrations: false as const,
  maxBreadcrumbs: 0,
  sendClientReports: false,
  beforeSend: withoutCustomer,
});
