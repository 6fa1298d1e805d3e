/*
 * Draws the tab icons in pairs, an outline and a filled form whose name ends in Fill. Simple fills
 * reuse the outline through filled. Card, Wallet, Profile and Gift have separate areas for the
 * fill, so a change to one of these outlines has to be repeated there by hand.
 */
import { box, circle, filled, polygon, solid } from '../pen.mjs';
import { bow, card, disc, house, person, smile, star, stripe, swap } from '../motifs.mjs';

/**
 * CardFill cuts out the same line as a slot with round ends, 0.8 above and below y 15.
 */
const chip = 'M15.3 15h2';

/**
 * Separate parts of a fill keep 1.6 units between them: 8.7 to 10.3 in CardFill, 11.1 to 12.7 in
 * WalletFill, 11.2 to 12.8 in GiftFill.
 */
export default {
  Home: [house, smile],
  HomeFill: filled(house, smile),

  Card: [card, stripe, chip],
  CardFill: [
    solid(polygon('2,8.7 2,4.2,3.8 22,4.2,3.8 22,8.7')),
    { area: `${solid(polygon('2,10.3 22,10.3 22,19.8,3.8 2,19.8,3.8')).area}M15.3 14.2a.8.8 0 0 0 0 1.6h2a.8.8 0 0 0 0-1.6z` },
  ],

  Transfer: [disc, swap],
  TransferFill: filled(disc, swap),

  Wallet: [box(3, 7.6, 18, 12.8), 'M5.6 7.6l9.4-3.7a2 2 0 0 1 2.8 1.9v1.8M3 11.9h4.1a2.1 2.1 0 0 1 0 4.2H3'],
  WalletFill: [
    'M5.6 7.6l9.4-3.7a2 2 0 0 1 2.8 1.9v1.8',
    solid(polygon('2.2,11.1 2.2,6.8,3.8 21.8,6.8,3.8 21.8,21.2,3.8 2.2,21.2,3.8 2.2,16.9 10,16.9,2.9 10,11.1,2.9')),
    solid('M2.2 12.7h4.9a1.3 1.3 0 0 1 0 2.6H2.2z'),
  ],

  Others: [box(3.7, 3.7, 6.6, 6.6, 2), circle(17, 7, 3.3), box(3.7, 13.7, 6.6, 6.6, 2), box(13.7, 13.7, 6.6, 6.6, 2)],
  OthersFill: [filled(box(3.7, 3.7, 6.6, 6.6, 2)), filled(circle(17, 7, 3.3)), filled(box(3.7, 13.7, 6.6, 6.6, 2)), filled(box(13.7, 13.7, 6.6, 6.6, 2))],

  Profile: person,
  ProfileFill: [solid(circle(12, 7.6, 4.8)), solid(polygon('3.6,20.8,1.2 3.6,13.9,7 20.4,13.9,7 20.4,20.8,1.2'))],

  Star: star,
  StarFill: filled(star),

  GiftOutline: [box(3, 7.9, 18, 4.4, 1.6), 'M4.9 12.3v5.3a3 3 0 0 0 3 3h8.2a3 3 0 0 0 3-3v-5.3M12 7.9v12.7', bow],
  GiftFill: [
    bow,
    solid(box(2.2, 7.1, 19.6, 5, 2.2)),
    solid(polygon('4.1,13.7 11.2,13.7 11.2,21.4 4.1,21.4,3.8')),
    solid(polygon('12.8,13.7 19.9,13.7 19.9,21.4,3.8 12.8,21.4')),
  ],
};
