/*
 * Draws the icons for identity cards, clipboards, video, places and people. Shared parts stand
 * above the export and are combined there with marks of their own. The seal is calculated with
 * sine and cosine, and the other shapes have fixed coordinates.
 */
import { box, circle, dot, polygon, sign, signed, solid } from '../pen.mjs';
import { card } from '../motifs.mjs';

const clip = box(8.7, 2.8, 6.6, 3.6, 1.4);
/**
 * Open at the top: it begins at x 8.7 and ends at x 15.3, the two sides of clip, which fills the
 * gap.
 */
const board = 'M8.7 4.6H7.6a3 3 0 0 0-3 3v10a3 3 0 0 0 3 3h8.8a3 3 0 0 0 3-3v-10a3 3 0 0 0-3-3h-1.1';
const camcorder = [box(2.8, 6, 12.6, 12), 'M15.4 10.6l4.5-2.7a.9.9 0 0 1 1.3.8v6.6a.9.9 0 0 1-1.3.8l-4.5-2.7'];
/**
 * The round top has its centre at (12, 10), where Location puts its inner circle.
 */
const pin = 'M12 21.1c-3.3-3.3-7.1-6.9-7.1-11.1a7.1 7.1 0 0 1 14.2 0c0 4.2-3.8 7.8-7.1 11.1z';

// A seal with a wavy edge of eight arcs.
const rim = (i) => [12 + 7.8 * Math.sin((i * Math.PI) / 4), 12 - 7.8 * Math.cos((i * Math.PI) / 4)].join(' ');
/**
 * Point 8 falls on point 0 again, so the ring is closed before Z. Neighbouring points lie about
 * 5.97 apart, so the arcs need a radius of at least 2.99 to reach; 3.4 does, and sweep flag 1
 * makes them bulge outwards.
 */
const seal = `M${rim(0)}${[1, 2, 3, 4, 5, 6, 7, 8].map((i) => `A3.4 3.4 0 0 1 ${rim(i)}`).join('')}Z`;

/**
 * The body reaches 4.6 to each side of x: half(6.6) covers 2 to 11.2 and half(17.4) covers 12.8 to
 * 22, which leaves 1.6 units between the two.
 */
const half = (x) => [solid(circle(x, 7.8, 3.7)), solid(polygon(`${x - 4.6},20.6,1.2 ${x - 4.6},13.1,4.6 ${x + 4.6},13.1,4.6 ${x + 4.6},20.6,1.2`))];

export default {
  CDConfirm: [clip, board, 'M8.5 13.3l2.5 2.5 4.6-4.8'],
  CDWaiting: signed([clip, board], sign.clock),
  CDIdentity: [circle(8.4, 7.9, 3.7), 'M2.8 19.6a6.2 6.2 0 0 1 11.2 0M16 7.6h5.2M16 12h5.2M17.8 16.4h3.4'],
  CDInformation: [box(4.6, 3.4, 14.8, 17.2), 'M8.4 8.1h4M8.4 12h4M8.4 15.9h4', dot(15.5, 8.1), dot(15.5, 12), dot(15.5, 15.9)],
  CDMelliFront: [card, circle(8.3, 10.2, 1.7), 'M5.9 15.4a2.8 2.8 0 0 1 4.8 0M14 10h3.6M14 14h3.6'],
  CDMelliBack: [card, 'M6.7 9.4v5.2M9.7 9.4v5.2M12.7 9.4v5.2M16 10h1.6M16 14h1.6'],
  CDNationalCode: [card, 'M11.1 9 10 15M14.5 9l-1.1 6M8.9 10.9h6.8M8.3 13.9h6.8'],
  CDSignature: ['M3.4 20.4h17.2', 'M3.6 15.9c2.2-2 4.6-5.8 4.6-8.7 0-2-.8-2.8-1.7-2.8-1.3 0-2 1.8-2 4.6 0 3.9 1.2 7 3.3 7 2.1 0 2.6-4 4.1-4 1.3 0 .7 3.2 2.2 3.2 1.2 0 1.6-1.8 2.8-1.8 1 0 1.2 1.1 2.8 1.1'],
  CDVide: [card, polygon('9.8,8.5 15.7,12 9.8,15.5', 0.7)],
  CDVideoRecord: [...camcorder, dot(9.1, 12, 1.3)],
  Job: ['M2.8 18.2h18.4M4.4 18.2v-2.5a7.6 7.6 0 0 1 5-7.1M14.6 8.6a7.6 7.6 0 0 1 5 7.1v2.5M9.4 13V7a1.4 1.4 0 0 1 1.4-1.4h2.4A1.4 1.4 0 0 1 14.6 7v6'],
  Location: [pin, circle(12, 10, 2.5)],
  PostalCode: ['M7.2 4.8h9.6a4.2 4.2 0 0 1 4.2 4.2v6.4a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V9a4.2 4.2 0 0 1 8.4 0v7.4M15 9.6h2.4M12.8 16.4v4.4'],
  Users: [half(6.6), half(17.4)],
  Discount: [seal, 'M14.9 9.1l-5.8 5.8', dot(9.4, 9.4), dot(14.6, 14.6)],
};
