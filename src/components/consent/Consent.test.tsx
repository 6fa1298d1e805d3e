/*
 * Tests the consents and the category filter through what a customer can press and read. Callbacks
 * are recorded and compared as whole lists, so a missing, extra or misplaced call fails the test.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { toasts, type Toast } from '@/core/toast';
import { links } from '@/platform/links';
import { Commitment } from './Commitment';
import { ConsentCommitment } from './ConsentCommitment';
import { FilterMenu } from './FilterMenu';

test('a consent is given by its box and by its words, and shows what the screen keeps', () => {
  // Both callbacks write to one list, which also proves their order: `onPress` adds the number of
  // ticked items, then `showToggleButton` adds the new state.
  const calls: unknown[] = [];
  const consent = (selected: boolean) => (
    <Commitment
      text="می‌پذیرم"
      selected={selected}
      onPress={(ticked) => calls.push(ticked.length)}
      showToggleButton={(item) => calls.push(item.selected)}
    />
  );
  const { rerender } = drawWithStore(consent(false));
  fireEvent.press(screen.getByRole('checkbox', { name: 'می‌پذیرم', checked: false }));
  // The screen's part is played here: the box has no state, so it stays empty until `selected` is
  // passed as true.
  rerender(consent(true));
  expect(screen.getByRole('checkbox')).toBeChecked();
  fireEvent.press(screen.getByText('می‌پذیرم'));
  // Ticking gives 1 and true; the press on the words then unticks, which gives 0 and false.
  expect(calls).toEqual([1, true, 0, false]);
});

test("a fund's documents are opened without consenting to them", () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const toggle = jest.fn();
  // The prospectus has no address, so the press on its name must open nothing.
  drawWithStore(<ConsentCommitment urls={{ baseConsentUrl: 'https://fund.example/a' }} showToggleButton={toggle} />);
  fireEvent.press(screen.getByText(' اساسنامه'));
  fireEvent.press(screen.getByText(' امیدنامه '));
  expect(open.mock.calls).toEqual([['https://fund.example/a']]);
  expect(toggle).not.toHaveBeenCalled();
});

test('at most one category is chosen; a disabled one says so and changes nothing', () => {
  const shown: Toast[] = [];
  const leave = toasts.addHost({ show: (toast) => shown.push(toast), hide: () => undefined });
  const choose = jest.fn();
  const category = (value: string, more = {}) => ({ id: value, value, title: `عنوان ${value}`, icon: 'All', ...more });
  // An empty `permissions` list hides nothing, whereas D needs a permission that this store
  // doesn't grant.
  const data = [
    category('A', { selected: true, permissions: [] }),
    category('B'),
    category('C', { disabled: true }),
    category('D', { permissions: ['gift'] }),
  ];
  drawWithStore(<FilterMenu data={data} onPress={choose} />);

  // The first press moves the choice from A to B, C only shows the toast, and the second press on
  // B clears the choice, which is reported as null.
  for (const value of ['B', 'C', 'B']) fireEvent.press(screen.getByText(`عنوان ${value}`));
  expect(choose.mock.calls).toEqual([
    [{ type: 'B' }, { type: 'عنوان B' }],
    [{ type: null }, { type: 'عنوان B' }],
  ]);
  expect(shown.map(({ text1 }) => text1)).toEqual(['دسته‌بندی غیرفعال']);
  expect(screen.queryByText('عنوان D')).toBeNull();
  leave();
});
