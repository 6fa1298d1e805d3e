import { BILL_INQUIRY, CARDS, GET_USER_INFO, pathTo, WIDGET_DATA, withQuery } from './endpoints';

it('keeps a value one step of its path, and puts one slash between steps', () => {
  expect(pathTo(CARDS, 7, 'active', 'pin2')).toBe('/cards/7/active/pin2');
  expect(pathTo(WIDGET_DATA, 5)).toBe('/widgets/data/5');
  expect(pathTo(GET_USER_INFO, '../auth/logout?x=#', 'info')).toBe('/user/..%2Fauth%2Flogout%3Fx%3D%23/info');
  expect(pathTo(GET_USER_INFO, '..', 'info')).toBe('/user/..-/info');
  expect(withQuery(BILL_INQUIRY, { billingType: 'WATER', parameter: '1&billingType=GAS' })).toBe(
    '/refund/bill/inquiry?billingType=WATER&parameter=1%26billingType%3DGAS',
  );
});
