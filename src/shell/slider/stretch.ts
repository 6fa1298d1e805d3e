import { SLIDES } from './slides';

/** The frames to play between two pages: forwards the new page's part, backwards that of the page left, in reverse. */
export const stretch = (left: number, opened: number) => {
  const { firstFrame = 0, lastFrame = 0 } = SLIDES[Math.max(left, opened)] ?? {};
  return opened >= left ? { from: firstFrame, to: lastFrame } : { from: lastFrame, to: firstFrame };
};
