import type { Card } from '@/core/types/card';
import { hasCreditView, makeMainActions } from './menus';

type Kind = NonNullable<Card['mainType']>['code'];

const MAIN = 'transferFrom transferTo copyPan share';
const cardOf = (code: Kind, more: Partial<Card>): Card => ({ id: 1, pan: '', mainType: { code }, ...more });

it.each<[Kind, Partial<Card>, string]>([
  ['CASH_CARD', { isBankCard: true }, `${MAIN} copyShaba block activePin`],
  ['CASH_CARD', { isBankCard: true, isSelvaneDaranCard: true }, `${MAIN} selvaneDaran copyShaba block activePin`],
  ['CASH_CARD', { isBankCard: false }, `${MAIN} balance statement delete`],
  ['TANKHAH_CARD', { isBankCard: true }, `${MAIN} balance statement delete`],
  ['GIFT_CARD', { isBankCard: true }, `${MAIN} balance statement delete`],
  ['BON_CARD', { isBankCard: true }, `bonBalance bonStatement block ${MAIN}`],
  ['MIRVO_CARD', { isBankCard: true }, `${MAIN} block activePin`],
  ['MAIN_CARD', { isBankCard: true }, MAIN],
  [undefined, {}, MAIN],
  ['BON_CARD', { status: { name: 'WARM' } }, 'activate'],
  ['CASH_CARD', { status: { name: 'EMBOSSING' }, isSelvaneDaranCard: true }, 'activate'],
])('gives a %s with %j its own actions', (code, more, actions) => {
  expect(makeMainActions(cardOf(code, more)).map(({ action }) => action)).toEqual(actions.split(' '));
});

it('lets a new credit card be activated before it shows its invoices', () => {
  expect(hasCreditView(cardOf('CREDIT_CARD', { status: { name: 'EMBOSSING' } }))).toBe(false);
  expect(hasCreditView(cardOf('CREDIT_CARD', { status: { name: 'ACTIVE' } }))).toBe(true);
});
