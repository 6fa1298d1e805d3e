/*
 * Composes the pictures of the digital rial: two large scenes, each in colour and in grey, a set
 * of icons of 32 points, and a few single objects. The helpers build the scenes as data, and a
 * grey one also carries a finish function, which sheet.mjs applies to the SVG text before
 * rendering it.
 */
import { inGreys } from '../draw/paints.mjs';
import { at, flat, ground, line, solid } from '../draw/pieces.mjs';
import { ellipse, trace } from '../draw/shapes.mjs';
import { magnifier, person } from '../props/devices.mjs';
import { shop, shoppingBag, terminal, wallet } from '../props/money.mjs';
import { bolt, coin, smile, swap } from '../props/small.mjs';
import { picture } from './picture.mjs';

// The amount is shown over the lower 40 points of the wallets, so that part is left empty.
const personal = (file) => picture(file, 300, 200,
  ground(150, 158, 104, [140, 74]),
  at(136, 154, wallet(at(6, -20, coin, { size: 2 })), { size: 1.16 }),
  at(218, 156, person('mint'), { size: 0.7 }));

/**
 * Has the same canvas and the same floor centre, (150, 158), as the personal scene, so the two
 * line up when one replaces the other.
 */
const business = (file) => picture(file, 300, 200,
  ground(150, 158, 104, [142, 76]),
  at(142, 154, shop, { size: 1.16 }),
  at(222, 140, coin, { size: 1.5 }));

/**
 * Returns a copy, so the scene passed in keeps its colours. Without a finish, sheet.mjs falls back
 * to String, which leaves the SVG text as it is.
 */
const grey = (scene) => ({ ...scene, finish: inGreys });

/** Made for a size of 32 points: a single object without a floor. */
const small = (file, ...drawing) => picture(`rial-digital/${file}.png`, 32, 32, drawing);

/**
 * The names given to small() have no folder or ending, because it adds both: rd-fast becomes
 * rial-digital/rd-fast.png. The large scenes take the complete file name.
 */
export const rial = {
  rialDigitalCustomer: personal('rial-digital-customer.png'),
  rialDigitalBusiness: business('rial-digital-business.png'),
  rialDigitalCustomerDeactivate: grey(personal('rial-digital-customer-deactivate.png')),
  rialDigitalBusinessDeactivate: grey(business('rial-digital-business-deactivate.png')),
  rialTransfer: picture('rialTransfer.png', 93, 73,
    at(45, 70, wallet(at(6, -12, coin, { size: 1.6 })), { size: 0.56 }),
    at(76, 55, swap, { size: 0.68 })),
  rDFast: small('rd-fast', at(16.6, 15.4, solid(bolt, 'gold', [-5, 4]), { size: 0.46 })),
  rDMoney: small('rd-money',
    at(13.4, 12.8, magnifier(at(0, 0, coin, { size: 1.2 })), { size: 0.335 })),
  rDAccessibility: small('rd-accessibility', at(16.6, 15.4, [solid(ellipse(0, 0, 13), 'green', [-2, 1.6]), flat(ellipse(0, 0, 9.4), '#ffffff'), line('M0 -5V0L3.6 2.6', '#f3af31', 2.6)])),
  rDEnv1: small('rd-env-1',
    at(16.6, 15.6, [
      solid(trace('M-11 9C-16 -8 -4 -14 13 -13C15 4 6 15 -11 9Z'), 'green', [-1.8, 1.6]),
      line('M-14 13C-9 4 -3 -1 5 -5', '#ffffff', 2.2, { opacity: 0.9 }),
    ])),
  purchase: picture('purchase.png', 45, 45, at(23.5, 42, shoppingBag(at(0, 2, smile('#ffffff', 5))), { size: 0.47 })),
  terminal3D: picture('terminal-3d.png', 130, 130,
    ground(65, 116, 50, [65, 30]),
    at(67, 115, terminal, { size: 0.84 })),
};
