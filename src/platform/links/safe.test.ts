/*
 * Tests which addresses `isSafe` accepts. A colon after a slash or a question mark starts no
 * scheme, so "static/a:b" has none.
 */
import { isSafe } from './safe';

test.each([
  'https://bank.example/terms?from=data:1',
  'tel:02112345',
  'sms:+98912;body=a:b',
  'market://details?id=ir.tavoro',
  '/static/terms.html',
  'static/a:b',
])('%s is opened', (address) => expect(isSafe(address)).toBe(true));

// `%j` shows the control characters escaped in the tests' names.
test.each([
  'javascript:alert(1)',
  ' \u0001JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,x',
  'blob:https://x/1',
  'file:///etc/passwd',
])('%j is refused', (address) => expect(isSafe(address)).toBe(false));
