interface Stretch {
  from: number;
  to: number;
  loop: boolean;
}

/** The frame that an animation reaches after `frames` more frames, and whether that is its end. */
export function advance(frame: number, frames: number, { from, to, loop }: Stretch): { frame: number; ended: boolean } {
  const length = Math.abs(to - from);
  const passed = Math.abs(frame - from) + frames;
  if (passed >= length && (!loop || length === 0)) return { frame: to, ended: true };
  return { frame: from + Math.sign(to - from) * (passed % length), ended: false };
}
