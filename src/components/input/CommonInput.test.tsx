import { fireEvent, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { CommonInput } from './CommonInput';

const field = () => screen.getByLabelText('شرح');

test('a change that would bring more lines than there may be is not taken', () => {
  const change = jest.fn();
  drawWithStore(<CommonInput label="شرح" multiline numberOfLines={2} value="یک" onChangeText={change} />);
  fireEvent.changeText(field(), 'یک\nدو\nسه');
  expect(change).not.toHaveBeenCalled();
  fireEvent.changeText(field(), 'یک\nدو');
  expect(change).toHaveBeenCalledWith('یک\nدو');
});

test('Android is never told to select the text while one types: it does so whenever the field moves', () => {
  drawWithStore(<CommonInput label="شرح" value="خانه" />);
  expect(field().props.selectTextOnFocus).toBe(true);
  fireEvent(field(), 'focus');
  expect(field().props.selectTextOnFocus).toBe(false);
});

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

test('only a field that holds something, be it a zero, can be emptied', () => {
  const clear = jest.fn();
  const { rerender } = drawWithStore(<CommonInput label="شرح" value="" hasClose clear={clear} />);
  expect(screen.queryByLabelText('پاک کردن')).toBeNull();
  rerender(<CommonInput label="شرح" value={0} hasClose clear={clear} />);
  fireEvent.press(screen.getByLabelText('پاک کردن'));
  expect(clear).toHaveBeenCalledWith(null);
});

test('a field to choose from opens its list, and loads it again after a failure', () => {
  const open = jest.fn();
  const load = jest.fn();
  const input = (state: { loading?: boolean; responseError?: boolean; disable?: boolean }) => (
    <CommonInput label="شرح" pressable value="سپرده" button onPress={open} onButtonInput={load} {...state} />
  );
  const { rerender } = drawWithStore(input({ responseError: true }));
  fireEvent.press(screen.getByText('سپرده'));
  expect(open).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('تلاش دوباره'));
  expect(load).toHaveBeenCalledTimes(1);

  rerender(input({ responseError: true, loading: true }));
  expect(screen.queryByLabelText('تلاش دوباره')).toBeNull();
  rerender(input({ disable: true }));
  fireEvent.press(screen.getByText('سپرده'));
  expect(open).toHaveBeenCalledTimes(1);
});
