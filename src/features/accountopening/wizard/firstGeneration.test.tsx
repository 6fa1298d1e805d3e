/*
 * Runs the real `useActions` hook with the `Actions` of the older API and the real store, while
 * the HTTP service and the toast are mocked. Answers are queued on `post` before a step is called,
 * and the tests then check the current step, the requested paths and the closing of the sheet.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { HttpService } from '@/core/net/HttpService';
import { store } from '@/core/statestore/store';
import { getCustomerDefinitionStatus } from '@/core/statestore/user/actions';
import { showToast } from '@/core/toast';
import { Actions } from './firstGeneration';
import { useActions } from './useActions';

jest.mock('@/core/net/HttpService', () => ({ HttpService: { post: jest.fn() } }));
jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));

const post = jest.mocked(HttpService.post);
const closeSheet = jest.fn();
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * Returns the live result object. The tests read `current` anew for each call, because the
 * functions of an earlier render belong to an earlier step.
 */
const open = (status: string) => renderHook(() => useActions({ status }, Actions(closeSheet)), { wrapper }).result;

beforeEach(() => {
  jest.clearAllMocks();
  // The tests share one store, and a state left in it could change the step at which the next
  // wizard opens.
  store.dispatch(getCustomerDefinitionStatus(null));
});

it('returns to the preview after a correction, confirms, and closes the sheet at the end', async () => {
  const wizard = open('WAITING_FOR_USER_CONFIRM');
  act(() => wizard.current.edit('WAITING_FOR_FURTHER_USER_INFORMATION'));
  // This answer alone would lead to the video guide. `edit` changed the step but not the request's
  // status, which is still WAITING_FOR_USER_CONFIRM, so `FILLING_FORM` puts that status in place
  // of the answer's.
  post.mockResolvedValueOnce({ data: { status: 'WAITING_FOR_VIDEO' } } as never);
  await act(() => wizard.current.callActions('FILLING_FORM', { married: true, depositGroup: null }));
  expect(wizard.current.currentStep).toBe('PREVIEW_OF_CUSTOMER_DATA');

  post.mockResolvedValueOnce({ data: { status: 'WAITING_FOR_ADMIN_CHECK' } } as never);
  await act(() => wizard.current.callActions('PREVIEW_OF_CUSTOMER_DATA', undefined));
  await act(() => wizard.current.callActions('RESULT_OF_REGISTRATION', undefined));
  // Three steps were called but two paths are expected, since the last step closes the sheet
  // without a request.
  expect(post.mock.calls.map(([path]) => path)).toEqual(['/customers/define/identity', '/customers/define/confirm']);
  expect(closeSheet).toHaveBeenCalledTimes(1);
});

it('stays at a step for which it has no call, and says so', async () => {
  const wizard = open('WAITING_FOR_CARD_FRONT_IMAGE');
  const photo = { uri: 'file:///card.jpg', name: 'card.jpg', type: 'image/jpeg' };
  await act(async () => expect(await wizard.current.callActions('TAKE_FRONT_CARD_PIC', photo)).toBe('failed'));
  expect(wizard.current.currentStep).toBe('TAKE_FRONT_CARD_PIC');
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(post).not.toHaveBeenCalled();
});
