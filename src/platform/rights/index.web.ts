import { dialog } from '../dialog';
import type { Right, Rights } from './types';

const GRANTED: Right = { status: 'granted', canAskAgain: true };
const REFUSED: Right = { status: 'denied', canAskAgain: false };
const OPEN: Right = { status: 'undetermined', canAskAgain: true };

const DEVICES = { camera: { video: true }, microphone: { audio: true } };

const known = async (name: keyof typeof DEVICES) => {
  // Not every browser reports the permission before it is requested.
  const answer = await navigator.permissions?.query({ name }).catch(() => undefined);
  return { granted: GRANTED, denied: REFUSED, prompt: OPEN }[answer?.state ?? 'prompt'];
};

const ask = async (name: keyof typeof DEVICES): Promise<Right> => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(DEVICES[name]);
    stream.getTracks().forEach((track) => track.stop());
  } catch (error) {
    const now = await known(name);
    if (now.status === 'denied') return now;
    const turnedAway = error instanceof DOMException && error.name === 'NotAllowedError';
    if (turnedAway) return { status: 'denied', canAskAgain: true };
    // A missing or busy camera is no refusal: the screen that opens it tells what is wrong.
  }
  return GRANTED;
};

export const rights: Rights = {
  status: async (to) => {
    if (to === 'contacts') return GRANTED;
    return to === 'notifications' ? REFUSED : known(to);
  },
  // The browser's list of contacts asks by itself when it is opened, and nothing sends notifications to a browser.
  request: async (to) => (to === 'camera' || to === 'microphone' ? ask(to) : rights.status(to)),
  openSettings: async () => {
    await dialog.ask({
      title: 'دسترسی در مرورگر',
      message: 'برای تغییر دسترسی‌ها، روی نماد کنار آدرس صفحه در بالای مرورگر بزنید.',
    });
  },
};
