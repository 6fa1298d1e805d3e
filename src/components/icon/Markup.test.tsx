/*
 * Checks that an unreadable SVG leaves `Markup` empty and quiet, and doesn't block the next one.
 */
import { render, screen } from '@testing-library/react-native';
import { Markup } from './Markup';

test('a broken drawing draws nothing, without a complaint, and gives way to a good one', () => {
  const complaints = jest.spyOn(console, 'error');
  const drawing = (source: string) => <Markup source={source} fill="red" width={20} height={20} />;
  render(drawing('<svg><path d="M0 0"></svg>'));
  expect(screen.toJSON()).toBeNull();
  // Same tree, new source: the component must start anew to draw again.
  screen.rerender(drawing('<svg><path d="M0 0"/></svg>'));
  expect(screen.toJSON()).not.toBeNull();
  expect(complaints).not.toHaveBeenCalled();
});
