import { act, fireEvent, screen } from '@testing-library/react-native';
import { SheetHost, type SheetHandle } from '@/components';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { showToast } from '@/core/toast';
import { AuthApi } from '../api';
import { ResetPassword } from './ResetPassword';

jest.mock('@/core/storage/credentials', () => ({ resetPassword: async () => undefined }));
jest.mock('@/core/storage/signIn', () => ({ readSignIn: async () => undefined }));
jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));
jest.mock('../api', () => ({ AuthApi: { resetPassword: jest.fn(async () => undefined) } }));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it('after a success the button does not come back: its delayed press would meet the emptied fields and tell of an error', async () => {
  jest.useFakeTimers();
  let sheet: SheetHandle | undefined;
  drawWithStore(
    <SheetHost>
      <ResetPassword getRef={(handle) => void (sheet = handle)} />
    </SheetHost>,
  );
  act(() => sheet?.present());
  await pass(1000);
  fireEvent.changeText(screen.getByLabelText('کد پیامک ارسالی'), '1234');
  fireEvent.changeText(screen.getByLabelText('کلمه عبور جدید'), 'Tavoro!1234');
  fireEvent.changeText(screen.getByLabelText('تکرار کلمه عبور'), 'Tavoro!1234');

  fireEvent.press(screen.getByRole('button', { name: 'ذخیره' }));
  await pass(400);
  expect(AuthApi.resetPassword).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('کلمه عبور جدید')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'ذخیره' })).toBeNull();

  await pass(1000);
  expect(jest.mocked(showToast).mock.calls).toEqual([['موفقیت آمیز', 'رمز جدید با موفقیت ثبت شد.', 'info']]);
});
