import { act, renderHook } from '@testing-library/react-native';
import { HttpError } from '../net/transport';
import { useLoad } from './useLoad';

/** A load whose answers come when the test says so. */
const calls = () => {
  const open: { resolve: (answer: string) => void; reject: (reason: Error) => void }[] = [];
  const load = () => new Promise<string>((resolve, reject) => open.push({ resolve, reject }));
  return {
    load,
    answer: (call: number, text: string) => act(async () => open[call]?.resolve(text)),
    refuse: (call: number) => act(async () => open[call]?.reject(new HttpError('refused'))),
  };
};

it('shows the newest answer, whatever an older call brings later', async () => {
  const { load, answer, refuse } = calls();
  const { result } = renderHook(() => useLoad(load));
  act(() => void result.current.reload());
  act(() => void result.current.reload());

  await answer(0, 'balance of yesterday');
  expect(result.current).toMatchObject({ data: undefined, loading: true });
  await answer(2, 'balance of today');
  await refuse(1);
  expect(result.current).toMatchObject({ data: 'balance of today', loading: false, failed: false });
});

it('keeps what was there when a later load fails, and tells only of one that the customer asked for', async () => {
  const { load, answer, refuse } = calls();
  const { result } = renderHook(() => useLoad(load));
  await answer(0, 'balance');
  act(() => void result.current.reload(false));
  await refuse(1);
  expect(result.current).toMatchObject({ data: 'balance', loading: false, failed: false });
  act(() => void result.current.reload());
  await refuse(2);
  expect(result.current).toMatchObject({ data: 'balance', loading: false, failed: true });
});

it('never returns the answer to an earlier question', async () => {
  const { load, answer } = calls();
  const seen: unknown[] = [];
  let question = load;
  const { rerender } = renderHook(() => {
    const { data, loading } = useLoad(question);
    seen.push({ data, loading });
  });
  await answer(0, 'balance of one account');
  seen.length = 0;
  question = () => load();
  rerender(undefined);
  expect(seen).not.toHaveLength(0);
  for (const render of seen) expect(render).toEqual({ data: undefined, loading: true });
});

it('reports a mistake of ours, of which nobody has been told', async () => {
  const reported = jest.spyOn(Promise, 'reject').mockReturnValue(Promise.resolve() as Promise<never>);
  const load = async () => {
    throw new TypeError('data.map is not a function');
  };
  const { result } = renderHook(() => useLoad(load));
  await act(async () => undefined);
  expect(result.current.failed).toBe(true);
  expect(reported).toHaveBeenCalledWith(expect.any(TypeError));
  reported.mockRestore();
});

it('renders nothing anew until the first answer comes', () => {
  const { load } = calls();
  const useCounted = jest.fn(() => useLoad(load));
  renderHook(useCounted);
  expect(useCounted).toHaveBeenCalledTimes(1);
});
