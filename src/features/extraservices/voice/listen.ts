import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { files } from '@/platform/files';
import { recorder } from '@/platform/recorder';
import type { Recording } from '@/platform/recorder/types';

/** The time that the sheet needs to open. */
const START_DELAY_MS = 500;
export const LONGEST_SECONDS = 10;

export interface Listening {
  stop(): void;
  /** Turns the microphone off, even if it is still starting, and discards the recording. */
  cancel(): void;
}

interface Listeners {
  /** Called when the customer has stopped the recording, or the time is up. */
  onStop(): void;
  onSound(uri: string): void;
  /** The microphone didn't start, or recorded nothing. */
  onSilence(): void;
}

/** Records one command. After `cancel` no listener is called. */
export const listen = ({ onStop, onSound, onSilence }: Listeners): Listening => {
  let starting: Promise<Recording> | undefined;
  let hasEnded = false;
  let isCancelled = false;

  const end = async () => {
    if (hasEnded) return;
    hasEnded = true;
    timers.forEach(clearTimeout);
    if (!isCancelled) onStop();
    // A microphone that is still starting is turned off as soon as it is on.
    const uri = await starting?.then((recording) => recording.stop()).catch(() => undefined);
    if (isCancelled) {
      if (uri) files.discard(uri);
    } else if (uri) onSound(uri);
    else onSilence();
  };

  const start = () => {
    starting = recorder.start();
    starting.then(() => generatingAnalyticEvent(eventNames.varnikStart), end);
  };
  const timers = [setTimeout(start, START_DELAY_MS), setTimeout(() => void end(), LONGEST_SECONDS * 1000)];

  return {
    stop: () => void end(),
    cancel: () => {
      isCancelled = true;
      void end();
    },
  };
};
