import { act, fireEvent, screen } from '@testing-library/react-native';
import { CustomText } from '@/components';
import type { WidgetType } from '@/core/constants/widgets';
import { WidgetsApi } from '../api';
import { HttpError } from '@/core/net/transport';
import { refreshWidgets } from '@/core/statestore/app/actions';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { WidgetLayout, type WidgetContent } from './WidgetLayout';

jest.mock('../api', () => ({ WidgetsApi: { getWidgetData: jest.fn() } }));
const getWidgetData = jest.mocked(WidgetsApi.getWidgetData);

/** An answer of the bank, which arrives when the test calls `give` or `fail`. */
const answer = () => {
  const finish = { give: (_data: unknown) => {}, fail: (_reason: Error) => {} };
  const data = new Promise<unknown>((resolve, reject) => Object.assign(finish, { give: resolve, fail: reject }));
  getWidgetData.mockReturnValueOnce(data.then((body) => ({ status: 200, headers: {}, data: body })));
  return {
    give: (body: unknown) => act(async () => finish.give(body)),
    fail: () => act(async () => finish.fail(new HttpError('503'))),
  };
};

const Content = ({ data }: WidgetContent<unknown>) => <CustomText textMessage={`data ${JSON.stringify(data)}`} />;
const Skeleton = ({ total }: { total?: number }) => <CustomText textMessage={`waiting for ${total}`} />;
const Empty = () => <CustomText textMessage="nothing yet" />;

const draw = (type: WidgetType = 'club') =>
  drawWithStore(<WidgetLayout type={type} Content={Content} Skeleton={Skeleton} Empty={Empty} />, {
    widgets: { widgetId: { [type]: 7 }, details: { [type]: { dataLength: 3, title: 'باشگاه' } } },
  });

const refresh = ({ store }: ReturnType<typeof draw>) => act(() => void store.dispatch(refreshWidgets()));

it('keeps the newest of two answers, whichever comes last', async () => {
  const slow = answer();
  const drawn = draw();
  expect(screen.getByText('waiting for 3')).toBeOnTheScreen();
  const quick = answer();
  refresh(drawn);
  await quick.give('new');
  await slow.fail();
  expect(screen.getByText('data "new"')).toBeOnTheScreen();
});

it('tells a failure in the widget’s place, and tries again', async () => {
  const first = answer();
  const drawn = draw();
  await first.give('old');
  const second = answer();
  refresh(drawn);
  expect(screen.getByText('data "old"')).toBeOnTheScreen();
  await second.fail();
  expect(screen.queryByText('data "old"')).toBeNull();

  const third = answer();
  fireEvent.press(screen.getByRole('button', { name: /تلاش مجدد/ }));
  expect(screen.getByText('waiting for 3')).toBeOnTheScreen();
  await third.give('new');
  expect(screen.getByText('data "new"')).toBeOnTheScreen();
});

it.each<[WidgetType, unknown, string]>([
  ['transaction', { transactions: [] }, 'nothing yet'],
  ['transaction', { transactions: [1] }, 'data {"transactions":[1]}'],
  ['digital_rial', [], 'nothing yet'],
  ['ms_terminal', null, 'nothing yet'],
  ['report', {}, 'data {}'],
  ['top_account', [], 'data []'],
])('draws what %s has: %j', async (type, data, text) => {
  const only = answer();
  draw(type);
  await only.give(data);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
