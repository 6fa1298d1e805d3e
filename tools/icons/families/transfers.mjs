import { enlarged, sign, signed } from '../pen.mjs';
import { bank, bolt, card, disc, feet, hands, safe, stripe, wheel } from '../motifs.mjs';

export default {
  Deposit: [safe, wheel, feet],
  Branch: bank,
  Satna: bolt,
  Pol: ['M3 8.2a.8.8 0 0 1 .5-.7c5.4-2.1 11.6-2.1 17 0a.8.8 0 0 1 .5.7v7.2h-3.4a5.6 5.6 0 0 0-11.2 0H3z', 'M3.3 19.8c1.45-1 2.9-1 4.35 0s2.9 1 4.35 0 2.9-1 4.35 0 2.9 1 4.35 0'],
  AddCard: enlarged(40, signed([card, stripe], sign.plus)),
  CardFrom: signed([card, stripe], sign.out),
  TransferFrom: signed([safe, wheel], sign.out),
  ContinuousTransfer: signed([disc, hands], sign.out),
};
