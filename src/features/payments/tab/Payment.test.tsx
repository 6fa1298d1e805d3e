import { screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import Payment from './Payment';

jest.mock('@/core/net/HttpService', () => ({ HttpService: {} }));

it.each([
  [['get_loan_requests', 'inquiry_negative_score'], ['تسهیلات', 'رانندگی و خودرو'], 0],
  [['not_in_person_authentication', 'bill_payment'], ['پرداخت قبض'], 1],
  [[], [], 0],
])('shows for the permissions %j the tiles %j', (permissions, titles, notices) => {
  drawWithStore(<Payment />, { user: { permissions } });
  expect(screen.queryAllByRole('button')).toHaveLength(titles.length);
  for (const name of titles) expect(screen.getByRole('button', { name })).toBeTruthy();
  expect(screen.queryAllByText('سرویسی برای نمایش وجود ندارد.')).toHaveLength(notices);
});
