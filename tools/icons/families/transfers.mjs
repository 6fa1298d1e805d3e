/*
 * Draws the icons for accounts, cards and transfers. A base drawing stands alone or goes through
 * signed with sign.out or sign.in, so the two directions of a transfer differ only in the sign.
 * Where a base leaves too little room for it, the entry moves, shrinks or redraws the base first.
 */
import { box, enlarged, moved, polygon, sign, signed } from '../pen.mjs';
import { bank, bolt, card, disc, feet, hands, phone, receipt, safe, stripe, swap, wheel } from '../motifs.mjs';

/**
 * The bridge has to stay first and the water second: PolTransfer takes bridge[0] alone, 3.3
 * higher, and draws a shorter wave under it.
 */
const bridge = ['M3 8.2a.8.8 0 0 1 .5-.7c5.4-2.1 11.6-2.1 17 0a.8.8 0 0 1 .5.7v7.2h-3.4a5.6 5.6 0 0 0-11.2 0H3z', 'M3.3 19.8c1.45-1 2.9-1 4.35 0s2.9 1 4.35 0 2.9-1 4.35 0 2.9 1 4.35 0'];
/**
 * The two lower layers are the same open line, 4.2 units apart.
 */
const layers = [polygon('12,3,1.2 21,8,.8 12,13,1.2 3,8,.8'), 'M3 12.1l8.3 4.6a1.4 1.4 0 0 0 1.4 0l8.3-4.6M3 16.3l8.3 4.6a1.4 1.4 0 0 0 1.4 0l8.3-4.6'];

export default {
  Deposit: [safe, wheel, feet],
  Branch: bank,
  Satna: bolt,
  Pol: bridge,
  AddCard: enlarged(40, signed([card, stripe], sign.plus)),
  CardFrom: signed([card, stripe], sign.out),
  TransferFrom: signed([safe, wheel], sign.out),
  ContinuousTransfer: signed([disc, hands], sign.out),
  Paya: layers,
  CardTo: signed([card, stripe], sign.in),
  TransferTo: signed([safe, wheel], sign.in),
  NormalTransfer: [safe, swap, feet],
  CardTransfer: signed([box(2.8, 6.6, 18.4, 13), 'M5.8 3.3h12.4M2.8 10.4h18.4'], sign.out),
  PayaTransfer: signed(layers, sign.out),
  SatnaTransfer: signed(moved(bolt, { x: -0.2, y: 1, scale: 0.82 }), sign.out),
  PolTransfer: signed([moved(bridge[0], { y: -3.3 }), 'M3.3 17.6c1.45-1 2.9-1 4.35 0s2.2 1 3.4.4'], sign.out),
  ChargeTransfer: signed([phone, 'M11 6.2h2'], sign.out),
  PackageTransfer: signed([disc, 'M3.1 12h17.8M12 3.1c-2.6 2.5-3.9 5.5-3.9 8.9 0 2.5.7 4.7 2 6.6M12 3.1c2.6 2.5 3.9 5.5 3.9 8.9'], sign.out),
  BillTransfer: signed([receipt, 'M9 8.3h6M12 12.4h3'], sign.out),
};
