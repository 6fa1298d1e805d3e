/*
 * Sets up Sentry for browsers with the shared options and returns a sender that captures an error
 * and waits for the flush.
 */
import * as Sentry from '@sentry/browser';
import { optionsFor } from './options';
import type { Connect } from './types';

export const connect: Connect = (settings) => {
  Sentry.init({ ...optionsFor(settings), integrations: [Sentry.dedupeIntegration()] });
  return (error) => {
    Sentry.captureException(error);
    return Sentry.flush();
  };
};
