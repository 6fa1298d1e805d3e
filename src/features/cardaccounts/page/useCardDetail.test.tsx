import { act, renderHook } from '@testing-library/react-native';
import { changes } from '@/core/net/changes';
import type { HttpResponse } from '@/core/net/transport';
import type { Card } from '@/core/types/card';
import { CardsApi } from '../api';
import { useCardDetail } from './useCardDetail';

jest.mock('../api', () => ({ CardsApi: { getCardDetails: jest.fn() } }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows a card with what the bank has accepted, unless another change has outdated it before', async () => {
  const data = { id: 7, pan: '6815301012345678', title: 'حقوق' } as Card;
  changes.date(data);
  jest
    .mocked(CardsApi.getCardDetails)
    .mockResolvedValueOnce({ status: 200, headers: {}, data })
    .mockReturnValue(new Promise<HttpResponse<Card>>(() => {}));
  const { result } = renderHook(() => useCardDetail(7));
  const change = (react?: () => void) =>
    act(async () => {
      changes.note();
      react?.();
      await jest.advanceTimersByTimeAsync(1);
    });
  await act(() => jest.advanceTimersByTimeAsync(1));

  await change(() => result.current.amend({ title: 'خرج' }));
  expect(result.current).toMatchObject({ isCurrent: true, card: { title: 'خرج' } });

  const { amend } = result.current;
  await change();
  await change(() => amend({ favorite: true }));
  expect(result.current).toMatchObject({ isCurrent: false, card: { title: 'خرج', favorite: true } });
});
