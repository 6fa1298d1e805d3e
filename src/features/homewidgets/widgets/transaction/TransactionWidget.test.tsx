import { act, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { getTransactionWidgetsData } from '@/core/statestore/transaction/actions';
import { setWidgetUserConfig } from '@/core/statestore/widgets/actions';
import { WidgetsApi } from '../../api';
import { ReportWidget } from '../report/ReportWidget';
import { TransactionWidget } from './TransactionWidget';

jest.mock('../../api', () => ({ WidgetsApi: { getWidgetData: jest.fn() } }));

const bankAnswers = (data: unknown) =>
  jest.mocked(WidgetsApi.getWidgetData).mockResolvedValue({ status: 200, headers: {}, data });

/** Returns a function that lets the answer arrive. */
const bankAnswersLater = (data: unknown) => {
  let come = () => {};
  const wait = new Promise<void>((resolve) => (come = resolve));
  jest.mocked(WidgetsApi.getWidgetData).mockReturnValue(wait.then(() => ({ status: 200, headers: {}, data })));
  return async () => come();
};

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
  widgets: {
    widgetId: { transaction: 1, report: 2 },
    details: { transaction: { total }, report: { total } },
    defaultConfig: { transaction: { emptyMessage: 'empty' } },
  },
});

it.each([
  ['shows it at once', statement('خرید'), 'خرید'],
  ['shows that it has no transactions', statement(), 'empty'],
  ['does not go on showing the former one', null, undefined],
])('after the choice of another deposit %s, and then what its own load brings', async (_, chosen, shown) => {
  bankAnswers(statement('حقوق'));
  const { store } = drawWithStore(<TransactionWidget />, widgets(2));
  await act(async () => {});
  expect(screen.getByText('حقوق')).toBeOnTheScreen();

  const answer = bankAnswersLater(statement('انتقال', 'کارمزد'));
  act(() => void store.dispatch(setWidgetUserConfig('transaction', { choice: [2] })));
  act(() => void store.dispatch(getTransactionWidgetsData(chosen)));
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 600)));
  expect(screen.queryByText('حقوق')).toBeNull();
  if (shown) expect(screen.getByText(shown)).toBeOnTheScreen();

  await act(answer);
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
