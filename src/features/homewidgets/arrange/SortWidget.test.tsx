import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { HttpError } from '@/core/net/transport';
import { widgetCalls } from '@/core/net/widgetCalls';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { showToast } from '@/core/toast';
import { WidgetsApi } from '../api';
import { SortWidget } from './SortWidget';

jest.mock('../api', () => ({ WidgetsApi: { changeMyWidgets: jest.fn() } }));
jest.mock('@/core/net/HttpService', () => ({}));
jest.mock('@/core/net/widgetCalls', () => ({
  widgetCalls: { getWidgetList: jest.fn(), getAvailableWidgets: jest.fn() },
}));
jest.mock('@/core/storage/records', () => ({ storeData: jest.fn() }));
jest.mock('@/core/toast');
jest.mock('@/components/lottie/Loading', () => ({ Loading: () => null }));

const CARDS = { id: 1, title: 'کارت‌ها', type: 'userWidget' } as const;
const GOALS = { id: 1, title: 'هدف‌ها', type: 'widget' } as const;

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(widgetCalls.getWidgetList).mockRejectedValue(new HttpError('No answer.'));
});

const draw = async (widgets: object) => {
  const drawn = drawWithStore(
    <NavigationContainer>
      <SortWidget />
    </NavigationContainer>,
    { widgets },
  );
  await act(async () => {});
  return drawn;
};
const press = (role: string, name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));

it('refuses a Home without widgets', async () => {
  await draw({ mineWidget: [CARDS], availableWidgets: [GOALS] });
  await press('switch', CARDS.title);
  await press('button', 'ذخیره');
  expect(showToast).toHaveBeenCalledWith('خطا', 'فعال کردن حداقل یک ویجت الزامی است.');
  expect(WidgetsApi.changeMyWidgets).not.toHaveBeenCalled();
});

it("offers and saves nothing while the customer's widgets are unknown", async () => {
  await draw({ isListMissing: true, availableWidgets: [GOALS] });
  expect(screen.queryByRole('switch')).toBeNull();
  await press('button', 'ذخیره');
  expect(widgetCalls.getWidgetList).toHaveBeenCalled();
  expect(WidgetsApi.changeMyWidgets).not.toHaveBeenCalled();
});

it('takes in a late catalogue, whose rows a screen reader can move', async () => {
  jest
    .mocked(widgetCalls.getAvailableWidgets)
    .mockRejectedValueOnce(new HttpError('No answer.'))
    .mockResolvedValue({ status: 200, headers: {}, data: [{ ...CARDS, id: 2 }, GOALS] });
  await draw({ mineWidget: [CARDS] });
  await press('button', /تلاش مجدد/);
  expect(screen.getAllByRole('switch')).toHaveLength(2);

  await press('switch', GOALS.title);
  fireEvent(screen.getByLabelText(`جابه‌جایی ${GOALS.title}`), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  await press('button', 'ذخیره');
  expect(WidgetsApi.changeMyWidgets).toHaveBeenCalledWith({
    changedWidgets: [
      { id: 1, type: 'widget' },
      { id: 1, type: 'userWidget' },
    ],
  });
});

it.each([
  ['that has come', null, false],
  ['that has not', new HttpError('No answer.'), true],
])('an attempt that was left without its end makes way for a list %s', async (_, failure, isListMissing) => {
  const { store, unmount } = await draw({ mineWidget: [CARDS], availableWidgets: [GOALS] });
  jest.mocked(WidgetsApi.changeMyWidgets).mockRejectedValueOnce(new HttpError('No answer.'));
  await press('button', 'ذخیره');
  expect(widgetCalls.getWidgetList).not.toHaveBeenCalled();

  if (!failure) jest.mocked(widgetCalls.getWidgetList).mockResolvedValue({ status: 200, headers: {}, data: [] });
  unmount();
  await act(async () => {});
  expect(store.getState().widgets).toMatchObject({ isListMissing, mineWidget: [] });
});
