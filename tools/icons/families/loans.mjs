import { circle } from '../pen.mjs';

const hand = 'M2.8 12.8h2.7c1.5 0 2.6.9 3.7 1.6.6.4 1.2.6 1.9.6h1.6a1.45 1.45 0 0 1 0 2.9H9.4M2.8 20.7h10.7c1 0 1.9-.3 2.7-.9l4.5-3.5a1.8 1.8 0 0 0-2.1-2.9l-4.5 2.8';

export default {
  RecivedLoan: [circle(13.7, 6.7, 3.9), 'M13.7 5.8v1.8', hand],
};
