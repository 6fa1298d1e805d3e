/*
 * Shows the bank card in sample states, each a function that returns a finished card. They share
 * one card number and expiry date, except for the unknown bank, which has its own number and no
 * date, so that the footer holds the owner alone.
 */
import { findBankCardPattern } from '@/core/util/cards/faces';
import { CardPattern } from './CardPattern';

const pan = '6815304122789017';
const face = findBankCardPattern(pan);
const expiry = { expireYear: '07', expireMonth: '03' };

export const states = {
  ours: () => <CardPattern bankInfo={face} pan={pan} owner="کارت روزانه" {...expiry} />,
  // The colour goes into the design lookup, and the long title has to fit the single line that the
  // card gives its owner.
  blue: () => (
    <CardPattern
      bankInfo={findBankCardPattern(pan, '#2e78bd')}
      pan={pan}
      owner="کارت خرید خانه و هزینه‌های مشترک خانواده"
      {...expiry}
    />
  ),
  'with an IBAN': () => (
    <CardPattern bankInfo={face} pan={pan} owner="کارت روزانه" shaba="IR850990000000010204471001" {...expiry} />
  ),
  'waiting for activation': () => (
    <CardPattern bankInfo={face} pan={pan} owner="کارت روزانه" status={{ name: 'EMBOSSING' }} {...expiry} />
  ),
  'loyalty plan': () => <CardPattern bankInfo={face} pan={pan} owner="کارت روزانه" isSelvaneDaran {...expiry} />,
  'unknown bank': () => (
    <CardPattern bankInfo={findBankCardPattern('1234561234561234')} pan="1234561234561234" owner="مشتری نمونه" />
  ),
};
