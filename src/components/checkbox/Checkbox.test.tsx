/*
 * Exercises the checkbox through presses on its visible texts, and reads the result both from the
 * callback and from the accessibility state of the boxes.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { Checkbox } from './Checkbox';

const selected = (role: 'radio' | 'checkbox') =>
  screen.getAllByRole(role).map((box) => box.props.accessibilityState.checked);

test('of several items exactly one is chosen, also when it is pressed again', () => {
  const choose = jest.fn();
  drawWithStore(<Checkbox data={[{ name: 'روزانه' }, { name: 'ماهانه' }]} onPress={choose} />);
  fireEvent.press(screen.getByText('ماهانه'));
  fireEvent.press(screen.getByText('ماهانه'));
  // The second press on the same item still calls back, with the item selected as before. Each
  // call has one argument, a list, hence the nesting.
  expect(choose.mock.calls).toEqual([[[{ name: 'ماهانه', selected: true }]], [[{ name: 'ماهانه', selected: true }]]]);
  expect(selected('radio')).toEqual([false, true]);
});

test('a consent is given and taken back, by its text too, until the screen gives another list', () => {
  const choose = jest.fn();
  const box = (data: { name: string; selected?: boolean }[]) => (
    <Checkbox singleSelect data={data} onPress={choose} text="می‌پذیرم" />
  );
  const { rerender } = drawWithStore(box([{ name: 'قوانین' }]));
  fireEvent.press(screen.getByText('قوانین'));
  expect(selected('checkbox')).toEqual([true]);
  fireEvent.press(screen.getByText('می‌پذیرم'));
  expect(choose).toHaveBeenLastCalledWith([]);
  // The text has just unticked the box. A new array replaces that held state, so the item's own
  // `selected: true` shows again.
  rerender(box([{ name: 'قوانین', selected: true }]));
  expect(selected('checkbox')).toEqual([true]);
});
