import { act, screen } from '@testing-library/react-native';
import { refreshWidgets } from '@/core/statestore/app/actions';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { getTransactionWidgetsData } from '@/core/statestore/transaction/actions';
import { WidgetsApi } from '../../api';
import { ReportWidget } from '../report/ReportWidget';
import { TransactionWidget } from './TransactionWidget';

jest.mock('../../api', () => ({ WidgetsApi: { getWidgetData: jest.fn() } }));

const bankAnswers = (data: unknown) =>
  jest.mocked(WidgetsApi.getWidgetData).mockResolvedValue({ status: 200, headers: {}, data });

const statement = (...titles: string[]) => ({
  accountNumber: '0101',
  transactions: titles.map((desc) => ({
    type: { desc },
    transactionDate: 1_700_000_000_000,
    transactionAmountDebit: 5,
    transactionAmountCredit: 0,
  })),
});

const widgets = (total: number) => ({
  widgets: { widgetId: { transaction: 1, report: 2 }, details: { transaction: { total }, report: { total } } },
});

it('shows a newly chosen deposit at once, even after an empty one, and later what is newer', async () => {
  bankAnswers(statement());
  const { store } = drawWithStore(<TransactionWidget />, widgets(2));
  await act(async () => {});

  bankAnswers(statement('خرید'));
  act(() => void store.dispatch(getTransactionWidgetsData(statement('خرید'))));
  expect(screen.getByText('خرید')).toBeOnTheScreen();
  await act(async () => {});

  bankAnswers(statement('انتقال', 'کارمزد'));
  await act(async () => void store.dispatch(refreshWidgets()));
  expect(screen.queryByText('خرید')).toBeNull();
  expect(screen.getAllByText(/انتقال|کارمزد/)).toHaveLength(2);
});

it.each([
  [TransactionWidget, statement(), 2, 1],
  [TransactionWidget, statement('خرید'), 1, 0],
  [ReportWidget, { accountNumber: null }, 2, 1],
  [ReportWidget, { accountNumber: '0101' }, 1, 0],
])(
  'offers another deposit whenever there is one, also with nothing to show (%#)',
  async (Widget, data, total, dots) => {
    bankAnswers(data);
    drawWithStore(<Widget />, widgets(total));
    await act(async () => {});
    expect(screen.queryAllByRole('button', { name: /انتخاب سپرده/ })).toHaveLength(dots);
  },
);
