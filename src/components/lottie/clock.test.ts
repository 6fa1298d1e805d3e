/*
 * Checks `advance` with a frame, the number of frames to add and a stretch in either direction.
 */
import { advance } from './clock';

describe('a stretch of an animation', () => {
  // When looping, 58 + 5 = 63 frames of 60 leave frame 3. Backwards from 189, frame 86 has passed
  // 103; 5 more exceed the length of 104, so it ends at 85.
  it.each([
    ['goes forwards', 10, 5, { from: 0, to: 66, loop: false }, { frame: 15, ended: false }],
    ['goes backwards', 189, 4, { from: 189, to: 85, loop: false }, { frame: 185, ended: false }],
    ['stops exactly at its end', 64, 5, { from: 0, to: 66, loop: false }, { frame: 66, ended: true }],
    ['stops exactly at its end backwards', 86, 5, { from: 189, to: 85, loop: false }, { frame: 85, ended: true }],
    ['begins anew while it loops', 58, 5, { from: 0, to: 60, loop: true }, { frame: 3, ended: false }],
    ['is over at once when it has no length', 7, 1, { from: 7, to: 7, loop: true }, { frame: 7, ended: true }],
  ])('%s', (_, frame, frames, stretch, expected) => {
    expect(advance(frame, frames, stretch)).toEqual(expected);
  });
});
