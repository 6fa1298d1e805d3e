/*
 * Checks that useSignInCode ignores presses while the sheet gives way to the password step. Fake
 * timers hold that gap open until the test moves the clock.
 */
import { act } from '@testing-library/react-native';
import { SheetHost } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import type { PasswordStepParams } from '../types';
import { useSignInCode } from './useSignInCode';

jest.mock('@/core/navigation/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/core/storage/signIn', () => ({ startSignInAfresh: async () => true }));
/**
 * Lets the test finish the sign-in without typing a code. Jest lets a mock factory use outside
 * variables only if their names begin with "mock".
 */
const mockSheet: { onSignedIn?: (step: PasswordStepParams) => void } = {};
jest.mock('./Confirmation', () => ({
  Confirmation: ({ onSignedIn }: Required<typeof mockSheet>) => {
    mockSheet.onSignedIn = onSignedIn;
    return null;
  },
}));

const send = jest.fn(async () => ({ identifier: '0012345679', isForeignId: false, phoneNumber: null }));

it('a press between the code and the password asks for no other code, which would end the sign-in', async () => {
  jest.useFakeTimers();
  // Replaced on each render, so that the test calls the current function of the hook.
  let login = async () => undefined as void;
  const Screen = () => {
    const code = useSignInCode(send);
    login = code.login;
    return code.codeSheet;
  };
  drawWithStore(
    <SheetHost>
      <Screen />
    </SheetHost>,
  );
  await act(() => login());
  act(() => mockSheet.onSignedIn?.({ hasPassword: true }));
  await act(() => login());
  expect(send).toHaveBeenCalledTimes(1);

  // As long as the sheet takes to leave. Only then does the hook navigate and accept presses
  // again.
  act(() => jest.advanceTimersByTime(200));
  expect(navigate).toHaveBeenCalledWith('SetPasswordScreen', { hasPassword: true });
  // A customer who comes back because the page couldn't be loaded can start again.
  await act(() => login());
  expect(send).toHaveBeenCalledTimes(2);
});
