/*
 * Checks that private text is cut from what leaves the app, and that an analytics service which
 * throws at once or rejects later doesn't disturb its caller.
 */
import { analytics } from '../analytics';
import { scrub } from './scrub';

// A run of digits is cut from four characters on, so the status 500 and the 12 in the path stay.
test.each([
  ['Request failed with status code 500', 'Request failed with status code 500'],
  ["Cannot read properties of undefined (reading 'amount')", "Cannot read properties of undefined (reading 'amount')"],
  ['GET /files/get/12?fileToken=a1b2&x=1 failed', 'GET /files/get/12… failed'],
  ['no card 6037 9911 2233 4455', 'no card …'],
  ['code ۴۸۲۱۹', 'code …'],
  ['۱٬۲۵۰٬۰۰۰ of 1,250,000', '… of …'],
  ['Bearer eyJhbGciOiJIUzI1NiJ9.eyJzdWIiOiIxMjM0NTY3ODkwIn0.abc', 'Bearer …'],
  ['Unexpected token, "Maryam Rad" is not valid JSON', 'Unexpected token, … is not valid JSON'],
  ['refused: مریم راد، سلام', 'refused: …'],
])('%s leaves the app as: %s', (text, scrubbed) => expect(scrub(text)).toBe(scrubbed));

test('a failing service never reaches a screen', async () => {
  analytics.sendTo(() => {
    throw new Error('no service');
  });
  expect(() => analytics.event('page_home')).not.toThrow();
  analytics.sendTo(() => Promise.reject(new Error('no connection')));
  analytics.event('page_home');
  // A rejection surfaces only after `event` has returned, so the test stays open for one timer
  // turn.
  await new Promise<void>((done) => setTimeout(done, 0));
});

test('an event without parameters carries an empty record', () => {
  const send = jest.fn();
  analytics.sendTo(send);
  analytics.event('page_home');
  expect(send).toHaveBeenCalledWith('page_home', {});
});
