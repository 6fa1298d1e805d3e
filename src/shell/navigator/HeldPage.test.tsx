import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { HeldPage } from './HeldPage';

const Page = () => null;

const open = (name: string) => {
  const code = { arrives: () => {} };
  const slow = lazyScreen(
    () => new Promise<{ default: typeof Page }>((resolve) => (code.arrives = () => resolve({ default: Page }))),
  );
  const draw = (route: string) => (
    <HeldPage state={{ routes: [{ key: route, name: route }], index: 0 }} screens={{ Home: Page, [name]: slow }}>
      <View testID={route} />
    </HeldPage>
  );
  const drawn = render(draw('Home'));
  drawn.rerender(draw(name));
  return { arrives: () => act(async () => code.arrives()), goBack: () => drawn.rerender(draw('Home')) };
};

const seen = (name: string) => screen.queryByTestId(name) !== null;

beforeEach(() => jest.useFakeTimers());

test('the page before stays until the code of the new one has come', async () => {
  const code = open('receipt');
  expect([seen('Home'), seen('receipt')]).toEqual([true, false]);
  await code.arrives();
  expect([seen('Home'), seen('receipt')]).toEqual([false, true]);
});

test('code that comes late, or after Back, changes nothing more', async () => {
  const code = open('receipt');
  act(() => jest.advanceTimersByTime(1000));
  expect(seen('receipt')).toBe(true);
  code.goBack();
  await code.arrives();
  expect(seen('Home')).toBe(true);
});

test("a sign-out doesn't wait with the customer's page on the screen", () => {
  open('NationalCodeScreen');
  expect(seen('Home')).toBe(false);
});
