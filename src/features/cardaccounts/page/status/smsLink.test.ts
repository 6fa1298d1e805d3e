import { smsLink } from './smsLink';

it.each([
  ['android', 'sms:0999000?body=a%26b%23c%2Bd%25'],
  ['ios', 'sms:0999000&body=a%26b%23c%2Bd%25'],
] as const)('carries the whole key to the composer of %s', (system, link) => {
  expect(smsLink('0999000', 'a&b#c+d%', system)).toBe(link);
});
