import { fireEvent } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/navigation';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { analytics } from '@/platform/analytics';
import { AccessToProfile } from './AccessToProfile';

jest.mock('@/core/navigation/navigation', () => ({ navigate: jest.fn() }));

const customer = { firstName: 'سارا', lastName: 'کریمی', phoneNumber: '09120000001', cif: '482913' };

test('a press anywhere on the row opens the profile once and is counted once', () => {
  const event = jest.spyOn(analytics, 'event').mockReturnValue();
  const { getByText } = drawWithStore(<AccessToProfile start="settingPage" />, { user: customer });
  getByText('شماره مشتری: 482913');
  fireEvent.press(getByText('جزئیات حساب کاربری'));
  expect(jest.mocked(navigate).mock.calls).toEqual([['profile']]);
  expect(event.mock.calls).toEqual([['profile', { start: 'settingPage' }]]);
});

test.each([
  ['both names', customer, 'سارا کریمی'],
  ['the mobile number without a last name', { ...customer, lastName: '' }, '09120000001'],
])('a customer is shown by %s', (_, user, shown) => {
  expect(drawWithStore(<AccessToProfile />, { user }).getByText(shown)).toBeTruthy();
});
