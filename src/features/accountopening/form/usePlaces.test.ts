import { act, renderHook } from '@testing-library/react-native';
import { CustomerDefinitionApi } from '../api';
import { useCities } from './usePlaces';

jest.mock('../api', () => ({ CustomerDefinitionApi: { getCities: jest.fn() } }));

it('offers only the cities of the chosen province, in whatever order the answers come', async () => {
  const answers = new Map<unknown, (name: string) => void>();
  jest.mocked(CustomerDefinitionApi.getCities).mockImplementation(
    ({ provinceId }) =>
      new Promise((resolve) => {
        answers.set(provinceId, (name) => resolve({ status: 200, headers: {}, data: [{ id: name, name }] }));
      }),
  );
  const { result, rerender } = renderHook(useCities, { initialProps: 1 });
  const offered = () => result.current.list.map(({ title }) => title);

  rerender(2);
  await act(async () => answers.get(2)?.('رشت'));
  await act(async () => answers.get(1)?.('تهران'));
  expect(offered()).toEqual(['رشت']);

  rerender(3);
  expect(offered()).toEqual([]);
});
