import { SLIDES } from './slides';

/**
 * The frames to play when the customer goes from one page to another. Forwards, they are the new page's part of the
 * animation. Backwards, they are the part of the page that was left, in reverse.
 */
export const stretch = (left: number, opened: number) => {
  const { firstFrame = 0, lastFrame = 0 } = SLIDES[Math.max(left, opened)] ?? {};
  return opened >= left ? { from: firstFrame, to: lastFrame } : { from: lastFrame, to: firstFrame };
};
