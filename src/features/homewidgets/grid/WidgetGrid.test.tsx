import { act, fireEvent, screen } from '@testing-library/react-native';
import { widgetCalls } from '@/core/net/widgetCalls';
import { refreshWidgets } from '@/core/statestore/app/actions';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { crashReports } from '@/platform/crashreports';
import { WidgetGrid } from './WidgetGrid';

jest.mock('@/core/net/HttpService', () => ({}));
jest.mock('@/core/storage/records', () => ({}));
jest.mock('@/core/util/device', () => ({}));
// A widget that throws on missing data, and one beside it.
jest.mock('../widgets', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  const { useAppSelector } = jest.requireActual<typeof import('@/core/statestore/store')>('@/core/statestore/store');
  const { DepositWidget } = jest.requireActual<typeof import('../widgets/deposit/DepositWidget')>(
    '../widgets/deposit/DepositWidget',
  );
  const Trusting = () => {
    useAppSelector((state) => state.deposit.data)?.accountList?.forEach(({ id }) => id);
    return <DepositWidget />;
  };
  return { WIDGETS_TEMPLATE: { deposit: Trusting, club: () => <Text>باشگاه</Text> } };
});

const answer = (accountList: unknown[]) =>
  jest.spyOn(widgetCalls, 'getWidgetData').mockResolvedValue({ status: 200, headers: {}, data: { accountList } });

type Drawn = ReturnType<typeof drawWithStore>;

it.each([
  ['its button', () => fireEvent.press(screen.getByRole('button', { name: 'تلاش مجدد، سپرده‌ها' }))],
  ['a pull on Home', ({ store }: Drawn) => void store.dispatch(refreshWidgets())],
])('a widget that throws takes no other with it, and loads again by %s', async (_, retry) => {
  // React logs every error that a boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const report = jest.spyOn(crashReports, 'report');
  answer([null]);
  const drawn = drawWithStore(<WidgetGrid />, {
    widgets: { types: ['deposit', 'club'], widgetId: { deposit: 1 }, details: { deposit: { title: 'سپرده‌ها' } } },
  });
  await act(async () => {});
  expect(screen.getByText('یه چیزی سرجاش نیست!')).toBeOnTheScreen();
  expect(screen.getByText('باشگاه')).toBeOnTheScreen();
  expect(report).toHaveBeenCalledWith(expect.any(TypeError));

  answer([{ id: 1, accountNumber: '0200123456707', title: 'حساب روزانه' }]);
  await act(async () => retry(drawn));
  expect(screen.getByText('حساب روزانه')).toBeOnTheScreen();
});
