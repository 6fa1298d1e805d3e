/*
 * Checks the order in which a press reaches a row's `method` and the list's `onPress`, and that a
 * disabled or forbidden row calls neither.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { DataList } from './DataList';

test('a press runs the row, then tells the list; a row that is off or not allowed does neither', () => {
  const calls: string[] = [];
  const method = () => calls.push('method');
  const rows = [
    { title: 'انتقال', code: 'PAYA', method },
    { title: 'چک', disable: true, method },
    { title: 'وام', permission: 'payoff_loan' as const, method },
  ];
  // The customer holds only `login`, so the row that needs `payoff_loan` must not be drawn at all.
  drawWithStore(<DataList data={rows} onPress={({ title, code }) => calls.push(`${title} ${code}`)} />, {
    user: { permissions: ['login'] },
  });

  fireEvent.press(screen.getByText('انتقال'));
  expect(calls).toEqual(['method', 'انتقال PAYA']);
  fireEvent.press(screen.getByText('چک'));
  expect(calls).toHaveLength(2);
  expect(screen.queryByText('وام')).toBeNull();
});
