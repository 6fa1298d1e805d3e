/*
 * Checks which parts of `Detail` appear for incomplete data, how its two switches depend on one
 * another, and where `GreenTitle` starts to shorten. The components are drawn with a store and
 * found by their visible text or accessible name, so a change of wording breaks these tests.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { CustomText } from '@/components/text/CustomText';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { Detail } from './Detail';
import { GreenTitle } from './GreenTitle';

// Keeps the animations of the switches from running.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The description alone decides: the second line is dropped although it has a `value`, the third
// although it has a template.
test('a summary leaves out lines without a value, and an amount of nothing', () => {
  // The payment data must not be empty, or the whole header would be missing and the check for the
  // amount would prove nothing.
  drawWithStore(
    <Detail
      paymentData={{ title: 'قبض برق' }}
      amount={0}
      data={[
        { key: 'data_1', label: 'دوره', description: 'آذر' },
        { key: 'data_2', label: 'نشانی', description: '', value: 'x' },
        { key: 'data_3', label: 'مشترک', custom: true, template: <CustomText textMessage="الگو" /> },
      ]}
    />,
  );
  expect(screen.getByText('آذر')).toBeTruthy();
  for (const absent of ['نشانی', 'مشترک', 'الگو', 'ریال']) expect(screen.queryByText(absent)).toBeNull();
});

// The number counts as kept at first, so the first press reports false and disables the second
// switch; the next press enables it again.
test('a bill can pay itself only while its number is kept', () => {
  const onSwitch = jest.fn();
  const payByItself = jest.fn();
  drawWithStore(<Detail directDebit onSwitch={onSwitch} onDirectDebitSwitch={payByItself} />);
  const keep = screen.getByRole('switch', { name: 'این شماره را به منتخب اضافه کن.' });
  const byItself = () => fireEvent.press(screen.getByRole('switch', { name: 'این قبض را بصورت خودکار پرداخت کن.' }));

  fireEvent.press(keep);
  expect(onSwitch).toHaveBeenLastCalledWith(false);
  byItself();
  expect(payByItself).not.toHaveBeenCalled();

  fireEvent.press(keep);
  byItself();
  // Called without arguments: `Detail` doesn't pass on the switch's new value.
  expect(payByItself).toHaveBeenCalledWith();
});

// A limit of 30 is handed on as a maximum of 29: 29 letters stay whole, while 30 become 26 letters
// and three dots, 29 characters in all.
test.each([
  [29, 'ب'.repeat(29)],
  [30, `${'ب'.repeat(26)}...`],
])('a title of %i letters, where 30 are too many', (length, shown) => {
  drawWithStore(<GreenTitle title={'ب'.repeat(length)} maxlimitTitle={30} />);
  expect(screen.getByText(shown)).toBeTruthy();
});
