/*
 * Tests the form field through what its user does: typing, pasting, focusing and pressing. Each
 * test draws it with the store, fires events at it and checks what the handlers received or what
 * is on the screen. The handlers are mocks that don't feed a value back, so the field keeps the
 * `value` it was drawn with until a rerender.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { MASK_TYPE, MOBILE_INPUT } from '@/core/constants/inputs';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { toasts } from '@/core/toast';
import { CommonInput } from './CommonInput';

/**
 * Looks the field up afresh at each call, so that props read after an event come from the latest
 * render.
 */
const field = () => screen.getByLabelText('شرح');

test('a change that would bring more lines than there may be is not taken', () => {
  // Three lines exceed the limit of two and are dropped; two lines are then accepted, still
  // starting from the one-line value.
  const change = jest.fn();
  drawWithStore(<CommonInput label="شرح" multiline numberOfLines={2} value="یک" onChangeText={change} />);
  fireEvent.changeText(field(), 'یک\nدو\nسه');
  expect(change).not.toHaveBeenCalled();
  fireEvent.changeText(field(), 'یک\nدو');
  expect(change).toHaveBeenCalledWith('یک\nدو');
});

test('Android is never told to select the text while one types: it does so whenever the field moves', () => {
  // The value must not be empty: the field asks for selection only while it holds text and has no
  // focus.
  drawWithStore(<CommonInput label="شرح" value="خانه" />);
  expect(field().props.selectTextOnFocus).toBe(true);
  fireEvent(field(), 'focus');
  expect(field().props.selectTextOnFocus).toBe(false);
});

// The typed year mixes Persian, Arabic and Latin digits. Free text keeps them as they are; the
// other kinds of field turn them into 1405 and leave the word before it alone.
test.each<[what: string, props: Partial<Parameters<typeof CommonInput>[0]>, sent: string]>([
  ['free text', {}, 'سفر ۱۴٠5'],
  ['a number', { keyboardType: 'numeric' }, 'سفر 1405'],
  ['a code of letters and digits', { autoCapitalize: 'characters' }, 'سفر 1405'],
  ['what is written from left to right', { writingDirection: 'ltr' }, 'سفر 1405'],
  ['a secret', { secureTextEntry: true }, 'سفر 1405'],
])('%s reaches its screen with the digits that the bank reads', (_, props, sent) => {
  const change = jest.fn();
  drawWithStore(<CommonInput label="شرح" value="" onChangeText={change} {...props} />);
  fireEvent.changeText(field(), 'سفر ۱۴٠5');
  expect(change).toHaveBeenCalledWith(sent);
});

/**
 * The limits count what remains after cleaning: 13 digits here, and 26 characters for the IBAN
 * without its spaces.
 */
const BILL_ID = { keyboardType: 'numeric', maxLength: 13 } as const;
const IBAN = { autoCapitalize: 'characters', maxLength: 26 } as const;
const CARD = { maskInput: true, maskOptions: { type: 'custom', options: { mask: MASK_TYPE.card } } } as const;

// `undefined` in the last column means refused: no change is reported and one toast appears. The
// first number has 15 characters but 13 digits, so it fits; 14 digits don't. The mobile number
// loses its country code and keeps one leading zero. Free text differs: it is cut to its limit
// without a toast.
test.each<[pasted: string, props: Partial<Parameters<typeof CommonInput>[0]>, sent: string | undefined]>([
  ['1234-5678-90123', BILL_ID, '1234567890123'],
  ['\u2066۱۲۳۴\u00a0۵۶۷۸ ٩٠١٢٣\u2069', BILL_ID, '1234567890123'],
  ['12345678901234', BILL_ID, undefined],
  ['IR34 0620 0000 0020 0220 0145 09', IBAN, 'IR340620000000200220014509'],
  ['IR34 0620 0000 0020 0220 0145 097', IBAN, undefined],
  ['6815 3010 2200 1451 23', CARD, undefined],
  ['0098 (0)912-345-6789', MOBILE_INPUT, '09123456789'],
  ['091234567890', MOBILE_INPUT, undefined],
  ['یادداشت بلند', { maxLength: 7 }, 'یادداشت'.slice(0, 7)],
])('%s is pasted whole or refused with a word, never cut to another number', (pasted, props, sent) => {
  const change = jest.fn();
  const show = jest.fn();
  // `toasts` is shared by all the cases, so what an earlier one left is hidden before the counting
  // host is added.
  toasts.hide();
  const removeHost = toasts.addHost({ show, hide: jest.fn() });
  drawWithStore(<CommonInput label="شرح" value="" onChangeText={change} {...props} />);
  fireEvent.changeText(field(), pasted);
  // Removed before the expectations, so that a failing one doesn't leave this host behind for the
  // next case.
  removeHost();
  expect(change.mock.calls).toEqual(sent === undefined ? [] : [[sent]]);
  expect(show).toHaveBeenCalledTimes(sent === undefined ? 1 : 0);
});

test('only a field that holds something, be it a zero, can be emptied', () => {
  const clear = jest.fn();
  const { rerender } = drawWithStore(<CommonInput label="شرح" value="" hasClose clear={clear} />);
  expect(screen.queryByLabelText('پاک کردن')).toBeNull();
  // Zero is falsy but becomes the text '0', so the field counts as filled.
  rerender(<CommonInput label="شرح" value={0} hasClose clear={clear} />);
  fireEvent.press(screen.getByLabelText('پاک کردن'));
  expect(clear).toHaveBeenCalledWith(null);
});

test('a field to choose from opens its list, and loads it again after a failure', () => {
  const open = jest.fn();
  const load = jest.fn();
  // `state` is spread last, so each rerender changes only the condition of the list.
  const input = (state: { loading?: boolean; responseError?: boolean; disable?: boolean }) => (
    <CommonInput label="شرح" pressable value="سپرده" button onPress={open} onButtonInput={load} {...state} />
  );
  const { rerender } = drawWithStore(input({ responseError: true }));
  fireEvent.press(screen.getByText('سپرده'));
  expect(open).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('تلاش دوباره'));
  expect(load).toHaveBeenCalledTimes(1);

  // Loading takes precedence over an earlier failure, so the retry button disappears meanwhile.
  rerender(input({ responseError: true, loading: true }));
  expect(screen.queryByLabelText('تلاش دوباره')).toBeNull();
  rerender(input({ disable: true }));
  fireEvent.press(screen.getByText('سپرده'));
  // Still the one call from the first press: the disabled field ignored the second.
  expect(open).toHaveBeenCalledTimes(1);
});
