/*
 * Draws the icons for settings, login, contact and keyboards. Pairs such as Login and Logout or
 * the two password icons share an outline and differ only in their marks. Rows of keys come from
 * lists of coordinates, so a key is added or moved by changing a number. Keyboard is the one entry
 * with a canvas of its own, 21 by 21, and its coordinates belong to that size, not to the one the
 * others share.
 */
import { box, canvas, circle, coloured, dot, filled, hole, moved, opened, polygon, sign, signed, solid } from '../pen.mjs';
import { bubble, corners, disc, exchange, person, phone } from '../motifs.mjs';

const GREY = '#65676a';
/**
 * The left side stays open, from (10.4, 3.6) round to (10.4, 20.4), so that the arrows of Login
 * and Logout can pass through it at y 12.
 */
const door = 'M10.4 3.6h7a3 3 0 0 1 3 3v10.8a3 3 0 0 1-3 3h-7';
/**
 * Call uses the handset alone. ChangeNumber adds the exchange arrows, moved up by 10.8, so the
 * upper right has to stay free.
 */
const handset = 'M7.7 3.4c.9 0 1.6.6 1.9 1.4l.9 2.4c.3.8.1 1.6-.5 2.2l-1.2 1.1c1 2.1 2.6 3.7 4.7 4.7l1.1-1.2c.6-.6 1.4-.8 2.2-.5l2.4.9c.8.3 1.4 1 1.4 1.9v2.2c0 1.2-.9 2.1-2.1 2.1C10.6 20.6 3.4 13.4 3.4 5.5c0-1.2.9-2.1 2.1-2.1z';
const field = box(2.8, 5.6, 18.4, 12.8);
/**
 * The corners lie r away from the centre: with r 2.2, the diamonds at x 9 and 15 cover 6.8 to 11.2
 * and 12.8 to 17.2 and do not touch.
 */
const diamond = (x, y, r) => solid(polygon(`${x},${y - r} ${x + r},${y} ${x},${y + r} ${x - r},${y}`, 0.4));

/**
 * NumberKeyboard goes through the rows 4.2, 9.4 and 14.6 with three dots each; the single dot at y
 * 19.8 keeps the distance of 5.2 and makes ten.
 */
export default {
  Sms: [bubble, dot(7.8, 10.3), dot(12, 10.3), dot(16.2, 10.3)],
  Update: signed([phone, 'M11 6.2h2'], sign.down),
  ChangesVersion: ['M18.6 3.2v1.4M18.6 9.4v5.2M18.6 19.4v1.4', circle(18.6, 7, 2.4), circle(18.6, 17, 2.4), 'M12.6 7H3.4M12.6 17H6.4'],
  Chronometer: ['M5.7 18.3a8.9 8.9 0 1 1 12.6 0', circle(12, 13.4, 2), 'M13.4 12l3-3'],
  Devices: opened(['M11.4 15.8H5.8a3 3 0 0 1-3-3V6.6a3 3 0 0 1 3-3h11.6a3 3 0 0 1 3 3', 'M6.6 19.8h4.6'], box(14, 9.4, 7.2, 11.6, 2)),
  Font: ['M11 5.4C9.4 3.9 5.2 4 5.2 7c0 2.4 3 3 5.8 2.4-4.4.8-8 2.8-8 6.2 0 3 2.6 4.8 5.6 4.8 2 0 3.4-.5 4.6-1.4', 'M19 20.1V3.9M16.2 6.7 19 3.9l2.8 2.8M16.2 17.3l2.8 2.8 2.8-2.8'],
  LightUsers: signed(moved(person, { x: -1.9 }), sign.plus),
  Biometric: [corners, 'M8.2 16.2c.4-1.3.6-2.7.6-4.2a3.2 3.2 0 0 1 6.4 0c0 1.6-.1 3-.4 4.4M12 12v4.6'],
  ChangeNumber: [handset, moved(exchange, { y: -10.8 })],
  Login: [door, 'M3.4 12h10.8M10 7.8l4.2 4.2-4.2 4.2'],
  Logout: [door, 'M14.2 12H3.4M7.6 7.8L3.4 12l4.2 4.2'],
  Ticket: ['M2.8 8a3 3 0 0 1 3-3h12.4a3 3 0 0 1 3 3v1.6a2.4 2.4 0 0 0 0 4.8V16a3 3 0 0 1-3 3H5.8a3 3 0 0 1-3-3v-1.6a2.4 2.4 0 0 0 0-4.8z', 'M9.2 8.5v.8M9.2 11.6v.8M9.2 14.7v.8'],
  IP: [disc, 'M8.4 8.8v6.4M12.2 15.2V8.8H14a2 2 0 0 1 0 4h-1.8'],
  Support: ['M5 13v-1.8a7 7 0 0 1 14 0V13', box(3, 13, 4, 5.6, 1.6), box(17, 13, 4, 5.6, 1.6), 'M19 18.6a3.4 3.4 0 0 1-3.3 2.4H13'],
  Call: handset,
  WTavoroTransactions: ['M3 10c0 5.8 3.2 8.8 9 8.8s9-3 9-8.8', diamond(9, 7, 2.2), diamond(15, 7, 2.2)],
  FirstPassword: [field, 'M7 8.9c.7 1.6 1 3.6 1 6.2', dot(12.5, 12), dot(16.6, 12)],
  SecondPassword: [field, 'M6.2 8.9c.7 1.6 1 3.6 1 6.2M6.2 8.9c.3 1.6 1 2.2 2 2.2s1.7-.7 1.7-2.2', dot(13.4, 12), dot(17.2, 12)],
  NumberKeyboard: coloured(GREY, [4.2, 9.4, 14.6].flatMap((y) => [6.6, 12, 17.4].map((x) => dot(x, y, 1.3))), dot(12, 19.8, 1.3)),
  CharacterKeyboard: coloured(GREY, box(2.8, 5, 18.4, 14), [7, 10.3, 13.7, 17].map((x) => dot(x, 9.6, 1)), 'M8.8 14.6h6.4'),
  NumberKeyboard2: ['M5 4.6c1.3 3.2 1.8 7.4 1.8 14.8', 'M12.4 4.6c1.3 3.2 1.8 7.4 1.8 14.8M12.4 4.6c.5 3 1.6 4.4 3.6 4.4s3.2-1.5 3.2-4.4'],
  AlphabetKeyboard: ['M20 4.6v12', 'M3.2 10.4c0 4.2 2.4 6.2 6.4 6.2s6.4-2 6.4-6.2', dot(9.6, 20.4)],
  Keyboard: canvas(21, 21, coloured('fill', filled(box(1.8, 4.1, 17.4, 12.8), hole(box(2.6, 4.9, 15.8, 11.2, 2.2))), [5.7, 8.9, 12.1, 15.3].map((x) => dot(x, 8.4, 1)), solid(box(6.7, 11.9, 7.6, 1.6, 0.8))), { loose: true }),
};
