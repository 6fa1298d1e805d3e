/*
 * Composes the pictures that belong to no larger group, from a plain shape of 15 by 24 points to a
 * document of 150 by 150. Pieces are placed with at(), often nested, and picture() wraps them with
 * their file and size. Later pieces cover earlier ones, so a ground, where there is one, comes
 * first.
 */
import { at, flat, ground, line, solid } from '../draw/pieces.mjs';
import { ellipse, polygon, rect, trace } from '../draw/shapes.mjs';
import { person } from '../props/devices.mjs';
import { gift } from '../props/gifts.mjs';
import { sheet, writing } from '../props/paper.mjs';
import { arrowUp, coin, coins, crumbs, star } from '../props/small.mjs';
import { picture } from './picture.mjs';

/**
 * In plateImage the three stripes are each 5 high and start at 13, 18 and 23, so they touch
 * without gaps; 9 points stay free on both sides, as 9 + 22 + 9 = 40. The shape in path fills its
 * whole frame of 15 by 24. The pdf entry is also copied by unseen.mjs under another file name.
 */
export const others = {
  loanFile: picture('loanFile.png', 50, 50, at(26.5, 46, sheet(writing([26, 54, 54, 40], { top: -18, gap: 15 })), { size: 0.4 })),
  fileUpload: picture('FileUpload.png', 50, 50,
    at(24, 44, sheet(writing([26, 54, 54], { top: -18, gap: 15 })), { size: 0.37 }),
    at(37, 36, arrowUp, { size: 0.48 })),
  pdf: picture('pdf.png', 150, 150,
    ground(75, 136, 60, [75, 36]),
    at(74, 132, sheet([writing([34, 54, 54, 34], { top: -26 }), at(16, 32, [
      flat(polygon([[-9, 6], [9, 6], [9, 30], [0, 24], [-9, 30]], 1.4), '#d98f12'),
      solid(ellipse(0, 0, 14), 'gold', [-3, 2.4]),
      flat(star(7.5), '#ffffff'),
    ])]), { size: 1.08 })),
  // The picture reaches 20 points beyond the row's right edge, and the row's text begins 80 points from there.
  coins: picture('coins.png', 120, 80,
    at(99, 78, coins(7, 42)),
    at(66, 78, coins(3, 38)),
    at(65, 35.5, coin, { size: 1.02 })),
  plateImage: picture('plate-image.png', 40, 66,
    flat(rect(0, 0, 40, 66), '#1f5aa6'),
    flat(rect(9, 13, 22, 5), '#14b573'),
    flat(rect(9, 18, 22, 5), '#ffffff'),
    flat(rect(9, 23, 22, 5), '#d93025'),
    line('M12 42H28M14 51H26', '#ffffff', 3.4)),
  referralCode: picture('referralCode.png', 141, 141,
    ground(70, 124, 68, [42, 24], [102, 24]),
    at(38, 122, person(), { size: 0.8 }),
    at(107, 122, person('mint'), { size: 0.8 }),
    at(73, 130, gift, { size: 0.3 }),
    crumbs([71, 28, 4.6, '#f3af31'], [54, 18, -3], [90, 16, 3.6, '#7fcaa0'])),
  path: picture('path.png', 15, 24, flat(trace('M0 0H15C14 9 10 18 2 23C0 24 -1 22 0 20C2 14 2 7 0 0Z'), '#ffffff')),
};
