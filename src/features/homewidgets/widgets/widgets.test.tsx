import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SheetHost } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { navigate } from '@/core/navigation/navigation';
import { HttpError } from '@/core/net/transport';
import { refreshWidgets } from '@/core/statestore/app/actions';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { testStore } from '@/core/statestore/testStore';
import { WidgetsApi } from '../api';
import { ClubWidget } from './club/ClubWidget';
import { DigitalRialWalletWidget } from './digitalrial/DigitalRialWalletWidget';
import { GiftWidget } from './gift/GiftWidget';
import { percentSaved } from './goal/percentSaved';
import { savePublicKey } from './kuknos/savePublicKey';
import { LoanWidget } from './loan/LoanWidget';
import { MirvoCard } from './mirvocard/MirvoCard';
import { PosClub } from './posclub/PosClub';
import { createChartData } from './terminals/createChartData';
import { TerminalsWidget } from './terminals/TerminalsWidget';

jest.mock('../api', () => ({ WidgetsApi: { getWidgetData: jest.fn(), changeUserConfig: jest.fn() } }));
jest.mock('@/core/navigation/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/core/net/HttpService', () => ({ HttpService: {} }));
jest.mock('./gift/Wind', () => ({ Wind: () => null }));

const widgetId = { club: 1, digital_present: 2, digital_rial: 3, loan: 4, mirvo_card: 5, ms_terminal: 6, pos_club: 7 };

const bankAnswers = (data: unknown) =>
  jest.mocked(WidgetsApi.getWidgetData).mockResolvedValue({ status: 200, headers: {}, data });

async function draw(widget: ReactElement, data: unknown, permissions: string[] = []) {
  bankAnswers(data);
  const drawn = drawWithStore(widget, { widgets: { widgetId }, user: { permissions } });
  await act(async () => {});
  return drawn;
}

beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.useRealTimers());

it.each([
  ['no points', ClubWidget, [], /صاحب ستاره شوید/, /^امتیاز$/],
  ['0 points', ClubWidget, [{ point: 0 }, { point: 9 }], /0/, /صاحب ستاره|9/],
  ['no wallet', DigitalRialWalletWidget, [], /ساخت کیف پول/, /ریال دیجیتال/],
  ['an empty wallet', DigitalRialWalletWidget, [{ balance: 0 }], /ریال دیجیتال/, /تجاری/],
  ['no balance', DigitalRialWalletWidget, [null, { walletType: 'BUSINESS', balance: null }], /تجاری/, /ریال دیجیتال/],
  ['a card with one value', MirvoCard, [{ cashPoint: 0, availablePoint: '' }], /امتیاز نقدی/, /موجودی|ارتقاء/],
  ['one kind of points', PosClub, { userPointList: [{ value: 1 }] }, /پشتیبان/, /پذیرنده/],
  ['no terminal', TerminalsWidget, [], /پذیرنده‌ای برای نمایش/, /ترمینال/],
  ['an empty loan', LoanWidget, { item: { loan: {}, id: 3 } }, /درخواست تسهیلات/, /3/],
  ['a request without a date', LoanWidget, { item: { loan: { config: {} }, id: 7 } }, /درخواست - 7/, /14\d\d/],
])('draws %s', async (_, Widget, data, shown, absent) => {
  await draw(<Widget />, data);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(screen.queryByText(absent)).toBeNull();
});

it('asks once for the points, and shows and stores new ones after a refresh', async () => {
  const { store } = await draw(<ClubWidget />, [{ point: 10 }]);
  expect(WidgetsApi.getWidgetData).toHaveBeenCalledTimes(1);
  bankAnswers([{ point: 25 }]);
  await act(async () => void store.dispatch(refreshWidgets()));
  expect(screen.getByText(/25/)).toBeOnTheScreen();
  expect(store.getState().club.data).toEqual([{ point: 25 }]);
});

it.each([
  [[], 0],
  [[PERMISSION_KEYS.CREATE_BUSINESS_DIGITAL_RIAL_WALLET], 1],
])("offers the wallets' sheet only with one of its permissions (%j)", async (permissions, buttons) => {
  await draw(<DigitalRialWalletWidget />, [{ walletID: '162' }], permissions);
  expect(screen.queryAllByRole('button', { name: 'گزینه‌های کیف پول' })).toHaveLength(buttons);
});

it.each([
  [[], 0],
  [[PERMISSION_KEYS.HISTORY_DIGITAL_PRESENT], 1],
])('shows the gift to everybody, to be pressed with one of its permissions (%j)', async (permissions, buttons) => {
  await draw(<GiftWidget />, {}, permissions);
  expect(screen.getByText(/تاوروکادو/)).toBeOnTheScreen();
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});

it('opens a wallet by its id, and nothing without one', async () => {
  await draw(<DigitalRialWalletWidget />, [{}, {}, { walletID: '162' }]);
  screen.getAllByRole('button').forEach((tile) => fireEvent.press(tile));
  expect(jest.mocked(navigate).mock.calls).toEqual([['digitalRialWallet', { walletID: '162' }]]);
});

it.each([
  ['stays', 1],
  ['is gone', 0],
])("opens what was chosen in the wallets' sheet once it has closed, if Home %s", async (_, openings) => {
  jest.useFakeTimers();
  const home = (widget: ReactElement | null) => (
    <>
      {widget}
      <SheetHost />
    </>
  );
  const permissions = [PERMISSION_KEYS.GET_DIGITAL_RIAL_WALLET];
  const { rerender } = await draw(home(<DigitalRialWalletWidget />), [{ walletID: '162' }], permissions);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'گزینه‌های کیف پول' })));
  expect(screen.queryByText(/ساخت کیف پول جدید/)).toBeNull();
  fireEvent.press(screen.getByText(/^.?لیست کیف پول‌ها.?$/));
  expect(navigate).not.toHaveBeenCalled();
  if (!openings) rerender(home(null));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(navigate).toHaveBeenCalledTimes(openings);
});

const request = { id: 9, loan: { config: { info: 'about' } } };
it.each([
  [request, 'bpmsForm', { data: request, info: 'about', steps: [1] }],
  [{ title: 'وام بگیرید' }, 'bpms', {}],
])('opens the form of the loan request, or the products from the invitation (%#)', async (item, page, params) => {
  await draw(<LoanWidget />, { item, service: { steps: [1] }, id: 2, type: 'loan' });
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith(page, { ...params, id: 2, type: 'loan' });
});

it.each([
  [250_000, 1_000_000, 25],
  [1, 3, 33],
  [1, 200, 1],
  [12, 10, 100],
  [-5, 10, 0],
  [5, 0, 0],
  [5, undefined, 0],
])('a goal with %s of %s has come %s %%', (savedPrice, totalPrice, percent) => {
  expect(percentSaved({ savedPrice, totalPrice })).toBe(percent);
});

it("lays a terminal's three series over one range, in which a missing amount is 0", () => {
  const transactions = [
    { transactionDate: '2025-03-08', totalAmount: 2000, totalChargeAmount: 1000, totalBillAmount: 7000 },
    { transactionDate: '2025-03-09', totalAmount: 5000, totalChargeAmount: null, totalBillAmount: 3000 },
  ];
  expect(createChartData([{ transactions }, {}])).toMatchObject([
    { id: 'chart_data_0', labels: ['شنبه', 'یکشنبه'], data: { totalChargeAmount: [1000, 0] }, min: 0, max: 7000 },
    { id: 'chart_data_1', labels: [], min: 0, max: 0 },
  ]);
});

const LOST = new HttpError('No answer.');
const REFUSED = new HttpError('400', { status: 400, headers: {}, data: { code: 'NO', message: 'نشد' } });

it.each([
  ['takes away no key that the bank may have', LOST, ['b', '', 'old', 'a'], ['old,a', 'old,a,b']],
  ['sends a key again that the bank may not have', LOST, ['a', 'a'], ['old,a', 'old,a']],
  ['forgets a key that the bank has refused', REFUSED, ['b', 'b', 'a'], ['old,a', 'old,b', 'old,b,a']],
])('of Kuknos wallets %s', async (_, failure, keys, sent) => {
  const store = testStore({
    widgets: { widgetId: { kuknos_wallet: 8 }, userConfig: { kuknos_wallet: { choice: ['old'] } } },
  });
  const put = jest.mocked(WidgetsApi.changeUserConfig).mockClear().mockRejectedValueOnce(failure);
  await expect(store.dispatch(savePublicKey(8, 'a'))).rejects.toThrow();
  for (const key of keys) await store.dispatch(savePublicKey(8, key));
  await store.dispatch(savePublicKey(99, 'foreign'));
  expect(put.mock.calls.map(([, { userConfig }]) => userConfig.choice?.join())).toEqual(sent);
});
