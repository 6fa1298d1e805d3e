/*
 * Draws the icons for cheques and the people and reasons that belong to them. The inquiries share
 * one base and differ in the symbol that `signed` adds.
 */
import { box, circle, sign, signed } from '../pen.mjs';
import { card, disc, exchange, pencil } from '../motifs.mjs';

/**
 * Unlike in `Cheque`, the signature is higher and shorter and there is no second line after it,
 * which leaves the lower right to the symbol.
 */
const cheque = [card, 'M14 9.2h3.7M6.2 13c.5-1.5 1-2.6 1.7-2.6.8 0 .5 2.4 1.3 2.4s.8-1.5 1.5-1.5'];

export default {
  Cheque: [card, 'M6.2 15.3c.5-1.5 1-2.6 1.7-2.6.8 0 .5 2.4 1.3 2.4s.8-1.5 1.5-1.5.6 1.2 1.6 1.2M14 9.2h3.7M16 14.9h1.7'],
  SearchCheque: signed(cheque, sign.lens),
  IssueInquiry: signed(cheque, pencil),
  ReceiverInquiry: signed(cheque, `${circle(17.6, 14.8, 1.8)}M13.9 21.4a3.9 3.9 0 0 1 7.4 0`),
  TransferInquiry: signed(cheque, exchange),
  Individual: [disc, circle(12, 9.8, 2.8), 'M6.2 18.6a6.2 6.2 0 0 1 11.6 0'],
  Legal: [box(5, 2.8, 14, 17.8), 'M9.4 7.6h.6M14 7.6h.6M9.4 11.6h.6M14 11.6h.6M10.2 20.6v-3a1.8 1.8 0 0 1 3.6 0v3M2.8 20.6h18.4'],
  PaymentReason: ['M3.6 6.6a3 3 0 0 1 3-3h10.8a3 3 0 0 1 3 3v10.8a3 3 0 0 1-3 3H10l-6.4-6.4z', 'M10 20.4v-3.4a3 3 0 0 0-3-3H3.6M8.4 8.4h7.2M12 12.2h3.6'],
};
