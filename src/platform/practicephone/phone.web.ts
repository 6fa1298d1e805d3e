/*
 * Stands in for a phone during development. `window.device` changes the settings and sends links,
 * notifications and Back to the app through `lines`, while the returned object answers the app's
 * questions about biometry. Both sides share the settings in local storage, so a change holds from
 * the next call on and survives a reload.
 */
import { drawPrompt } from './prompt';
import type { Controls, Lines, PracticePhone } from './types';

declare global {
  interface Window {
    device?: Controls;
  }
}

const KEPT = 'practice phone';
const FRESH = { biometry: 'Fingerprint', prompt: 'ask' } satisfies Partial<Controls>;

type Kept = Pick<Controls, 'biometry' | 'prompt'>;
/**
 * Kept values override the fresh ones, and a setting that was never changed falls back to `FRESH`.
 */
const read = (): Kept => ({ ...FRESH, ...(JSON.parse(localStorage.getItem(KEPT) ?? '{}') as Partial<Kept>) });
const keep = (change: Partial<Kept>) => localStorage.setItem(KEPT, JSON.stringify({ ...read(), ...change }));

// Errors in the form that Android's prompt gives them. The app has no message of its own for code 6.
const REFUSALS = {
  cancel: 'code: 13, msg: The owner pressed cancel.',
  fail: 'code: 6, msg: The sensor gave no reason.',
};

export const startPhone = (lines: Lines): PracticePhone => {
  window.device = {
    get biometry() {
      return read().biometry;
    },
    set biometry(biometry) {
      keep({ biometry });
    },
    get prompt() {
      return read().prompt;
    },
    set prompt(prompt) {
      keep({ prompt });
    },
    openLink: lines.link,
    push: (notification, { tapped = false } = {}) =>
      lines.notification({ title: '', message: '', data: {}, ...notification }, { tapped }),
    goBack: lines.back,
  };

  return {
    biometryType: () => read().biometry,
    recogniseOwner: async (texts) => {
      // 'ask' draws the prompt; any other setting is the answer itself, without a dialog.
      const { prompt } = read();
      const answer = prompt === 'ask' ? await drawPrompt(texts) : prompt;
      if (answer !== 'accept') throw new Error(REFUSALS[answer]);
    },
  };
};
