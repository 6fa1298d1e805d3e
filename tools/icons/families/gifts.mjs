/*
 * Draws the gift icons and exports them by name. In make.mjs, loadIcons takes each key as the
 * icon's name and merged flattens nested lists, so parcel and screen can be put into a drawing
 * whole, next to loose path strings.
 */
import { box, dot, moved, sign, signed } from '../pen.mjs';
import { bow, heart, phone } from '../motifs.mjs';

/**
 * The open body starts at y 12.3, the lower edge of the lid (7.9 + 4.4), so the lid closes it.
 */
const parcel = [box(3, 7.9, 18, 4.4, 1.6), 'M4.9 12.3v5.3a3 3 0 0 0 3 3h8.2a3 3 0 0 0 3-3v-5.3', bow];
const screen = [phone, 'M11 18.2h2'];
/**
 * Puts the heart's point (12, 12.2) at (x, y) at any scale: smallHeart(12, 10.7, 0.4) shifts by
 * 7.2 and 5.82, and 7.2 + 12 * 0.4 is 12 again.
 */
const smallHeart = (x, y, scale) => moved(heart, { x: x - 12 * scale, y: y - 12.2 * scale, scale });

export default {
  Gift: [parcel, 'M9.3 15.6a4.1 4.1 0 0 0 5.4 0'],
  GiftHistory: signed(parcel, sign.clock),
  GiftIcon: ['M6 3.6h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-5l-3.6 3.2v-3.2H6a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3z', smallHeart(12, 10.7, 0.4)],
  All: [box(3.6, 9, 16.8, 11.6), 'M5.8 6h12.4M8 3h8'],
  Birthday: ['M2.8 20.4h18.4M4.9 20.4V14a3 3 0 0 1 3-3h8.2a3 3 0 0 1 3 3v6.4M4.9 15.2c1.2 1.2 2.35 1.2 3.55 0s2.35-1.2 3.55 0 2.35 1.2 3.55 0 2.35-1.2 3.55 0M12 11V7.6', dot(12, 4.3, 1.3)],
  Love: heart,
  Baby: ['M5.2 10.6h15.2c0 3.9-3 6.2-7.6 6.2s-7.6-2.3-7.6-6.2zM12.8 10.6V3.2a7.4 7.4 0 0 1 7.6 7.4M5.2 10.6l-.8-2.8a1.6 1.6 0 0 0-1.6-1.2', dot(9, 20.3, 1.3), dot(16.6, 20.3, 1.3)],
  DigitalGiftPresent: [screen, box(8.9, 9.9, 6.2, 4.8, 1), 'M12 9.9v4.8M10 7.2l2 2.7 2-2.7'],
  DigitalGiftBirthDay: [screen, 'M8.4 14.8h7.2M9.6 14.8v-2a1.2 1.2 0 0 1 1.2-1.2h2.4a1.2 1.2 0 0 1 1.2 1.2v2M12 11.6V9.5', dot(12, 7)],
  DigitalGiftLove: [screen, smallHeart(12, 10.8, 0.36)],
};
