/*
 * Checks `WebView` without a real web view: the mock draws nothing and records the props it gets.
 * The tests then call those props as the phone would, and look at what reaches the app.
 */
import { act, screen } from '@testing-library/react-native';
import { UnderLock } from '@/components/input/UnderLock';
import { openOutside } from '@/core/openOutside';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import type { PageHandle } from './types';
import { WebView } from './WebView';

interface PhonesView {
  onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
  onNavigationStateChange: (state: { canGoBack: boolean }) => void;
  onMessage: (event: { nativeEvent: { url: string; data: string } }) => void;
}
/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockViews: PhonesView[] = [];

jest.mock('@/core/openOutside', () => ({ openOutside: jest.fn() }));
jest.mock('react-native-webview', () => ({
  WebView: (props: PhonesView) => {
    mockViews.push(props);
    return null;
  },
}));

const open = (props: Parameters<typeof WebView>[0]) => {
  // Emptied first, so that the result is undefined when no web view was rendered, not the view of
  // an earlier test.
  mockViews.length = 0;
  drawWithStore(<WebView {...props} hasLoading={false} />);
  return mockViews.at(-1);
};

test('a page opens only web pages inside the app; everything else leaves it', () => {
  const view = open({ uri: 'https://bank.example/terms' });
  const opens = (url: string) => view?.onShouldStartLoadWithRequest({ url });
  expect([opens('https://other.example'), opens('about:srcdoc')]).toEqual([true, true]);
  expect([opens('tavoro://done?success=true'), opens('tel:021'), opens('file:///data')]).toEqual([false, false, false]);
  // One call for each of the three refused addresses, and none for the two that open inside.
  expect(openOutside).toHaveBeenCalledTimes(3);
});

test('only the page that was asked for speaks to the app', () => {
  const onMessage = jest.fn();
  const view = open({ uri: 'https://bank.example/wallet?id=1', onMessage });
  // The data repeats the address, so the recorded calls tell which page got through.
  const post = (url: string) => view?.onMessage({ nativeEvent: { url, data: url } });
  post('https://bank.example/wallet/saved');
  // This host merely begins with the bank's name, and the next address differs in its scheme. Both
  // are other origins.
  post('https://bank.example.evil.example/');
  post('http://bank.example/');
  expect(onMessage.mock.calls).toEqual([['https://bank.example/wallet/saved']]);
});

test('Back is left to the app when the page has no step to go back', () => {
  let page: PageHandle | undefined;
  const view = open({ uri: 'https://bank.example', getModalRef: (handle) => (page = handle) });
  // Nothing has been navigated yet, so the ref still has its first value, false.
  expect(page?.goBack()).toBe(false);
  act(() => view?.onNavigationStateChange({ canGoBack: true }));
  expect(page?.goBack()).toBe(true);
});

test('beneath the lock a page is closed, which could ask for the password in a window of the system', () => {
  const draw = (isLocked: boolean) => (
    <UnderLock value={isLocked}>
      <WebView uri="https://bank.example" hasLoading={false} />
    </UnderLock>
  );
  const { rerender } = drawWithStore(draw(false));
  // The mock renders null, so what is found here is the `View` around the page.
  expect(screen.toJSON()).not.toBeNull();
  rerender(draw(true));
  expect(screen.toJSON()).toBeNull();
});

test.each(['javascript:alert(1)', 'file:///data', 'https:', ''])('nothing is loaded from %j', (uri) => {
  // `PageProblem` is drawn in these cases, so the mock is never called. `https:` fails because no
  // host follows it.
  expect(open({ uri })).toBeUndefined();
});
