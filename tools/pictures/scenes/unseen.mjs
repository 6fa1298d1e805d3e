// Pictures that the app's table of pictures contains, but that no screen shows yet. Some are copies of others.
import { at, ground, solid } from '../draw/pieces.mjs';
import { ellipse, rect } from '../draw/shapes.mjs';
import { bubble, dots, envelope, person, phone } from '../props/devices.mjs';
import { bowl, dart, gift, grass, target } from '../props/gifts.mjs';
import { bankCard } from '../props/money.mjs';
import { idCard, receipt, writing } from '../props/paper.mjs';
import { cloud, headset, house } from '../props/signs.mjs';
import { bolt, clock, coins, crumbs, plus, tick } from '../props/small.mjs';
import { identity } from './identity.mjs';
import { others } from './others.mjs';
import { picture } from './picture.mjs';

/**
 * Fixes the canvas at 200 by 180 and the floor at (100, 164), so half is the one number of the
 * ground that varies: bill passes 44 and gets ground(100, 164, 82, [100, 44]).
 */
const scene = (file, half, ...drawing) => picture(file, 200, 180, ground(100, 164, 82, [100, half]), drawing);
/**
 * The file comes after the spread so that it replaces the original's name. The drawing itself is
 * shared, so a change to the original appears in the copy as well. A misspelt key raises no error
 * here: spreading undefined gives a picture without size or drawing.
 */
const sameAs = (other, file) => ({ ...other, file });

/**
 * In hotBar the index runs from 0 to 2, so 51 * (i - 1) puts the discs at -51, 0 and 51. With
 * radius 17 they stand 17 apart, and the outer ones end at 68, which leaves 16 to the panel's edge
 * at 84. The entry cDExpire calls picture() directly because it needs the lower canvas of 200 by
 * 150, which scene() doesn't offer.
 */
export const unseen = {
  bill: scene('bill.png', 44,
    at(94, 162, receipt(writing([30, 54, 54, 40], { top: -28 })), { size: 1.3 }),
    at(142, 132, tick, { size: 1.1 })),
  bpmsPdf: sameAs(others.pdf, 'bpms-pdf.png'),
  cDBackIDCard: sameAs(identity.cDBackCard, 'customer-definition/backIdCard.png'),
  cDExpire: picture('customer-definition/expired.png', 200, 150, ground(100, 134, 84, [100, 56]),
    at(96, 76, idCard, { size: 1.36 }), at(152, 104, clock, { size: 1.06 })),
  cDFrontIDCard: sameAs(identity.cDFrontCard, 'customer-definition/frontIdCard.png'),
  cDNationalCard: sameAs(identity.cards, 'customer-definition/nationalCard.png'),
  charge: scene('charge.png', 40, at(104, 164, phone(at(2, -6, solid(bolt, 'gold', [-5, 4]), { size: 1.34 })), { size: 0.96 })),
  facilities: scene('facilities.png', 60, at(98, 162, house, { size: 1.24 }), at(154, 167, coins(4, 40))),
  giftFishPreview: scene('gift-widget/gift-fish-preview.png', 48, at(100, 162, bowl, { size: 1.3 })),
  giftGrassPreview: scene('gift-widget/gift-grass-preview.png', 44, at(100, 162, grass, { size: 1.3 })),
  giftWidgetSender: scene('gift-widget/gift-widget-sent-view.png', 50,
    at(74, 112, envelope(), { turn: -8 }), at(118, 162, gift, { size: 0.72 })),
  goal: scene('goal.png', 40, at(96, 92, [target, dart], { size: 1.16 })),
  hotBar: scene('hotBar.png', 70,
    at(103, 104, [
      solid(rect(-84, -34, 168, 68, 20), 'pale', [-8, 4.6]),
      ['mint', 'green', 'gold'].map((color, i) => at(51 * (i - 1), 0, solid(ellipse(0, 0, 17), color, [-3.4, 2.8]))),
    ])),
  issueCard: scene('Issue-card.png', 60, at(96, 96, bankCard(), { size: 1.46 }), at(160, 134, plus, { size: 1.1 })),
  signature: sameAs(identity.cDSignature, 'signature.png'),
  sky: picture('sky.png', 200, 180, at(78, 66, cloud('mint'), { size: 1.1 }), at(118, 100, cloud('pale'), { size: 1.4 }), crumbs([40, 130, 5], [170, 44, 5, '#f3af31'])),
  support: scene('support.png', 48, at(90, 165, [person(), at(1, -66, headset, { size: 0.86 })], { size: 1.3 }), at(166, 30, bubble('pale', dots('#7fcaa0')), { size: 0.56, mirror: true })),
};
