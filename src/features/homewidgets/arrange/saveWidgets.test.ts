import { HttpError } from '@/core/net/transport';
import { widgetCalls } from '@/core/net/widgetCalls';
import { testStore } from '@/core/statestore/testStore';
import type { ArrangedWidget, WidgetEntry } from '@/core/types/widget';
import { WidgetsApi } from '../api';
import { saveWidgets } from './saveWidgets';

jest.mock('../api', () => ({ WidgetsApi: { changeMyWidgets: jest.fn() } }));
jest.mock('@/core/net/widgetCalls', () => ({ widgetCalls: { getWidgetList: jest.fn() } }));
jest.mock('@/core/storage/records', () => ({ storeData: jest.fn() }));

const mine = (id: number, title: string): ArrangedWidget => ({ id, title, type: 'userWidget' });
const offered = (id: number, title: string): ArrangedWidget => ({ id, title, type: 'widget' });
const bankLists = (rows: ArrangedWidget[] | null) =>
  jest.mocked(widgetCalls.getWidgetList).mockResolvedValue({
    status: 200,
    headers: {},
    data: rows?.map(({ id, title }) => ({ id, widget: { type: 'card', title } })) as WidgetEntry[],
  });
const sent = () =>
  jest.mocked(WidgetsApi.changeMyWidgets).mock.calls.map(([body]) => body.changedWidgets.map((w) => w.type + w.id));

/** The bank has replaced widget B by C, but its new list couldn't be loaded. */
const afterFailedReload = async () => {
  const availableWidgets = [offered(1, 'C'), offered(2, 'A'), offered(3, 'B')];
  const store = testStore({ widgets: { mineWidget: [mine(1, 'A'), mine(2, 'B')], availableWidgets } });
  jest.mocked(widgetCalls.getWidgetList).mockRejectedValue(new HttpError('No answer.'));
  await expect(store.dispatch(saveWidgets([mine(1, 'A'), offered(1, 'C')], false))).rejects.toThrow(HttpError);
  jest.clearAllMocks();
  return store;
};

it.each([
  ['the same choice is not sent again', [mine(1, 'A'), offered(1, 'C')], true, []],
  ['nor on a later visit', [mine(1, 'A'), offered(1, 'C')], false, []],
  ['an added widget moves by its new id', [offered(1, 'C'), mine(1, 'A')], true, [['userWidget9', 'userWidget1']]],
  ['a removed one comes back from the catalogue', [mine(1, 'A'), mine(2, 'B')], true, [['userWidget1', 'widget3']]],
])('after a save whose reload failed, %s', async (_, chosen, isRetry, bodies) => {
  const store = await afterFailedReload();
  bankLists([mine(1, 'A'), mine(9, 'C')]);
  expect(await store.dispatch(saveWidgets(chosen, isRetry))).toBe(true);
  expect(sent()).toEqual(bodies);
});

it("sends nothing while the bank's list can't be read", async () => {
  const store = await afterFailedReload();
  bankLists(null);
  expect(await store.dispatch(saveWidgets([mine(1, 'A')], true))).toBe(false);
  expect(sent()).toEqual([]);
});

it('keeps the newest arrangement when the list of an earlier one comes late', async () => {
  const store = testStore({ widgets: { mineWidget: [mine(1, 'A'), mine(2, 'B'), mine(3, 'C')] } });
  let answerLate = () => {};
  bankLists([mine(1, 'A'), mine(2, 'B')]);
  const early = await widgetCalls.getWidgetList();
  jest
    .mocked(widgetCalls.getWidgetList)
    .mockReturnValueOnce(new Promise((resolve) => (answerLate = () => resolve(early))));
  const first = store.dispatch(saveWidgets([mine(1, 'A'), mine(2, 'B')], false));
  bankLists([mine(1, 'A')]);
  await store.dispatch(saveWidgets([mine(1, 'A')], false));
  answerLate();
  await first;
  expect(store.getState().widgets.mineWidget.map(({ title }) => title)).toEqual(['A']);
});
