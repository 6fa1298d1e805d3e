/*
 * Renders UpdateTitle and SelectColor and drives them through their accessibility labels and
 * roles, checking both what they report to the parent and what they show.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { UpdateTitle } from './UpdateTitle';
import { SelectColor } from './SelectColor';

// The first report comes on mount, before any typing. Trimming applies only to the reported text:
// if the field were trimmed too, a space between two words could not be typed.
test('a new name is reported without the blanks that the field still shows', () => {
  const getTitle = jest.fn();
  drawWithStore(<UpdateTitle label="نام" titleValue=" سفر " getTitle={getTitle} />);
  expect(getTitle).toHaveBeenLastCalledWith('سفر');
  fireEvent.changeText(screen.getByLabelText('نام'), ' خانه ');
  expect(getTitle).toHaveBeenLastCalledWith('خانه');
  expect(screen.getByLabelText('نام').props.value).toBe(' خانه ');
  fireEvent.press(screen.getByLabelText('پاک کردن'));
  expect(getTitle).toHaveBeenLastCalledWith('');
});

test('a colour that the card does not have marks the first; a press marks another', () => {
  const getSelectedColor = jest.fn();
  drawWithStore(
    <SelectColor colors={['#111', '#222', '#333']} currentColor="#999" getSelectedColor={getSelectedColor} />,
  );
  // Queried anew on each call, so that it reads the state after the press.
  const marks = () => screen.getAllByRole('radio').map((dot) => dot.props.accessibilityState.checked);
  expect(marks()).toEqual([true, false, false]);
  fireEvent.press(screen.getByLabelText('رنگ 3'));
  expect(getSelectedColor).toHaveBeenCalledWith('#333');
  expect(marks()).toEqual([false, false, true]);
});
