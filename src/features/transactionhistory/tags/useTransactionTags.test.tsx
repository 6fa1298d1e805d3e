import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { HttpError } from '@/core/net/transport';
import { getSuggestedTags } from '@/core/statestore/tags/actions';
import { testStore } from '@/core/statestore/testStore';
import { TagsApi } from '../api';
import { useTransactionTags } from './useTransactionTags';

jest.mock('@/core/net/HttpService', () => ({ HttpService: {} }));

const HOME = { id: 1, name: 'خانه' };
const TRIP = { id: 2, name: 'سفر', color: 'BLUE' };
const OWN = [HOME];

/** A transaction that bears HOME, opened before the customer's tags have come. */
function open() {
  const saves: { body: unknown; accept: () => void; refuse: () => void }[] = [];
  jest.spyOn(TagsApi, 'appendTagToTransaction').mockImplementation(
    (_, body) =>
      new Promise((resolve, reject) => {
        saves.push({ body, accept: () => resolve({} as never), refuse: () => reject(new HttpError('refused')) });
      }),
  );
  const store = testStore();
  const { result } = renderHook(() => useTransactionTags('77', OWN), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const save = async (...toggled: string[]) => {
    act(() => toggled.forEach(result.current.toggle));
    await act(async () => void result.current.save());
  };
  return { store, result, saves, save };
}

test("a save keeps the transaction's tags although the customer's list lacks them", async () => {
  const { store, saves, save } = open();
  act(() => void store.dispatch(getSuggestedTags([TRIP])));
  await save(TRIP.name);

  expect(saves[0]?.body).toEqual({
    tags: [
      { color: 'BLUE', name: TRIP.name },
      { color: 'GRAY', name: HOME.name },
    ],
  });
  expect(store.getState().tags.tags).toEqual([TRIP]);
});

test('saves go in order, and a refused one leaves what the bank has', async () => {
  const { store, result, saves, save } = open();
  act(() => void store.dispatch(getSuggestedTags([HOME, TRIP])));
  await save(TRIP.name);
  await save(HOME.name, TRIP.name);
  expect(saves).toHaveLength(1);
  expect(result.current.shown).toEqual([]);

  await act(async () => saves[0]?.accept());
  await act(async () => saves[1]?.refuse());
  expect(result.current.shown).toEqual([HOME, TRIP]);
  expect(result.current.list.map(({ selected }) => selected)).toEqual([true, true]);
});

test('a name that is there already, in whichever digits, makes no second tag', async () => {
  const createTag = jest.spyOn(TagsApi, 'createTag').mockResolvedValue({} as never);
  const { store, result } = open();
  act(() => void store.dispatch(getSuggestedTags([{ id: 3, name: 'سفر 1405' }])));
  const create = (name: string) => act(() => result.current.create({ name, color: 'BLUE' }));

  expect(await create('سفر ۱۴۰۵')).toBe(false);
  expect(createTag).not.toHaveBeenCalled();
  expect(await create('سفر ۱۴۰۶')).toBe(true);
  expect(createTag).toHaveBeenCalledWith({ name: 'سفر ۱۴۰۶', color: 'BLUE' });
});
