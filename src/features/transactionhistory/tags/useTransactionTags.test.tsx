import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { HttpService } from '@/core/net/HttpService';
import { HttpError } from '@/core/net/transport';
import { getSuggestedTags } from '@/core/statestore/tags/actions';
import { testStore } from '@/core/statestore/testStore';
import { TagsApi } from '../api';
import { useTransactionTags } from './useTransactionTags';

jest.mock('@/core/net/HttpService', () => ({ HttpService: { get: jest.fn() } }));

const HOME = { id: 1, name: 'خانه' };
const TRIP = { id: 2, name: 'سفر', color: 'BLUE' };
const OWN = [HOME];

const REFUSAL = new HttpError('refused', { status: 400, data: { code: 'NO', message: 'نشد' }, headers: {} });
const LOST = new HttpError('no connection');

afterEach(() => jest.restoreAllMocks());

/** A transaction with the tag HOME, opened before the customer's list of tags has loaded. */
function open() {
  const saves: { body: unknown; accept: () => void; fail: (error: HttpError) => void }[] = [];
  jest.spyOn(TagsApi, 'appendTagToTransaction').mockImplementation(
    (_, body) =>
      new Promise((resolve, reject) => {
        saves.push({ body, accept: () => resolve({} as never), fail: reject });
      }),
  );
  const store = testStore();
  const readTags = jest.fn<Promise<{ id: number; name: string }[]>, []>();
  const { result } = renderHook(() => useTransactionTags('77', OWN, readTags), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const save = async (...toggled: string[]) => {
    act(() => toggled.forEach(result.current.toggle));
    await act(async () => void result.current.save());
  };
  return { store, result, saves, save, readTags };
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
  await act(async () => saves[1]?.fail(REFUSAL));
  expect(result.current.shown).toEqual([HOME, TRIP]);
  expect(result.current.list.map(({ selected }) => selected)).toEqual([true, true]);
});

test('after a lost answer the bank is asked which tags it has, again if that fails too', async () => {
  const { store, result, saves, save, readTags } = open();
  act(() => void store.dispatch(getSuggestedTags([HOME, TRIP])));
  readTags.mockRejectedValueOnce(LOST).mockResolvedValueOnce([TRIP]);
  await save(HOME.name, TRIP.name);
  await act(async () => saves[0]?.fail(LOST));
  expect(result.current.reading).toBe('failed');

  await act(async () => result.current.readAgain());
  expect(result.current).toMatchObject({ reading: undefined, shown: [TRIP] });
});

test('a tag that the bank may have made is looked for, and not made twice', async () => {
  const createTag = jest.spyOn(TagsApi, 'createTag').mockRejectedValue(LOST);
  jest.mocked(HttpService.get).mockResolvedValue({ data: [TRIP] } as never);
  const { result } = open();
  const create = () => act(() => result.current.create({ name: TRIP.name, color: 'BLUE' }).catch(() => 'lost'));

  expect([await create(), await create()]).toEqual(['lost', false]);
  expect(createTag).toHaveBeenCalledTimes(1);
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
