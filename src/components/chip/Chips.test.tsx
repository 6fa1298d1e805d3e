/*
 * Tests the colour a status chip falls back to, and when a word is drawn as a button.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { LocalTag } from './LocalTag';
import { Tag } from './Tag';

// 'toString' is inherited by ordinary objects, so it would slip through if the lookup counted more
// than a colour table's own keys.
test.each(['PINK', 'toString', undefined])('a chip in the unknown colour %s is drawn in grey', (color) => {
  drawWithStore(<LocalTag label="معوق" color={color} />);
  expect(screen.getByText('معوق')).toHaveStyle({ color: '#65676a' });
});

test('a chip is a button only when it can be pressed', () => {
  const press = jest.fn();
  const { rerender } = drawWithStore(<Tag label="قبض" onPress={press} />);
  fireEvent.press(screen.getByRole('button'));
  expect(press).toHaveBeenCalledTimes(1);
  rerender(<Tag label="قبض" onPress={press} pressable={false} />);
  expect(screen.queryByRole('button')).toBeNull();
});
