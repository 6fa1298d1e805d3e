/*
 * Checks that the crop has the proportions 1080 to 1000, lies slightly above the centre and never
 * leaves the photo.
 */
import { documentArea } from './documentPhoto';

// For 640 × 480 the scale is 0.48, the width 518 and the left edge (640 - 518) / 2 = 61; the top,
// about -2.5, becomes 0.
test.each([
  [
    'as the bank expects it, of a tall photo',
    { width: 1080, height: 1920 },
    { originX: 0, originY: 450, width: 1080, height: 1000 },
  ],
  [
    'the same part of a sharper one',
    { width: 2160, height: 3840 },
    { originX: 0, originY: 900, width: 2160, height: 2000 },
  ],
  [
    'the middle of a wide one, undistorted',
    { width: 640, height: 480 },
    { originX: 61, originY: 0, width: 518, height: 480 },
  ],
  [
    'all of one that has the shape already',
    { width: 540, height: 500 },
    { originX: 0, originY: 0, width: 540, height: 500 },
  ],
])('a document photo shows %s', (_, photo, area) => {
  expect(documentArea(photo)).toEqual(area);
});
