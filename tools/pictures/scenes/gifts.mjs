/*
 * Composes the gift pictures as plain data: each entry joins a file name and a size in points with
 * a list of placed pieces, which sheet.mjs later turns into SVG.
 */
import { at, softShadow } from '../draw/pieces.mjs';
import { gift } from '../props/gifts.mjs';
import { arrowDown, arrowLeft, crumbs } from '../props/small.mjs';
import { picture } from './picture.mjs';

/**
 * Both icons place the gift at (44, 74) with size 0.45 and differ in the arrow alone, so a shift
 * of one belongs in the other too.
 */
export const gifts = {
  // Without a floor, because the tile on Home has a green background and text below the box.
  giftPresent: picture('gift-widget/gift-present.png', 250, 150,
    softShadow(126, 110, 36),
    at(126, 110, gift, { size: 0.62 }),
    crumbs([62, 66, 4.6, '#f3af31'], [190, 60, 4.6, '#f3af31'], [72, 34, -3, '#7fcaa0'], [180, 30, -3, '#7fcaa0'], [34, 92, 4, '#7fcaa0'], [218, 94, 4, '#7fcaa0'], [24, 46, -3], [226, 44, -3])),
  giftSendIcon: picture('gift-widget/gift-send-icon.png', 80, 80,
    at(44, 74, gift, { size: 0.45 }),
    at(18, 58, arrowLeft, { size: 0.68 })),
  giftReceiveIcon: picture('gift-widget/gift-receive-gift.png', 80, 80,
    at(44, 74, gift, { size: 0.45 }),
    at(18, 58, arrowDown, { size: 0.68 })),
};
