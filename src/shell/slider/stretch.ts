import { SLIDES } from './slides';

/** What the animation plays from one page to another: the new page's part, or back again through that of the page left. */
export const stretch = (left: number, opened: number) => {
  const { firstFrame = 0, lastFrame = 0 } = SLIDES[Math.max(left, opened)] ?? {};
  return opened >= left ? { from: firstFrame, to: lastFrame } : { from: lastFrame, to: firstFrame };
};
