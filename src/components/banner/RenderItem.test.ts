/*
 * Checks the order in which `openBanner` picks a target: a screen, then a page inside the app,
 * then an outside address. The three openers are mocked, and their latest arguments are compared
 * after each banner.
 */
import { handleInternalPageNavigate, navigate } from '@/core/navigation/navigation';
import { session } from '@/core/session';
import { links } from '@/platform/links';
import { openBanner } from './RenderItem';

// Replaced so that calls are recorded without a mounted navigator.
jest.mock('@/core/navigation/navigation', () => ({ handleInternalPageNavigate: jest.fn(), navigate: jest.fn() }));
// Opening an address fails here, yet the call is still recorded, which is what the test looks at.
jest.mock('@/platform/links', () => ({ links: { open: jest.fn(async () => Promise.reject(new Error('unsafe'))) } }));

test('a banner opens the first place that it names, and no other', () => {
  // Mocks aren't cleared between the steps, so earlier values stay in the list. A step proves
  // itself by changing one entry and leaving the other two as they were.
  const opened = () =>
    [handleInternalPageNavigate, navigate, links.open].map((open) => jest.mocked(open).mock.lastCall?.[0]);
  const places = { internalWebpage: 'https://bank.example/gift', externalWebpage: 'https://shop.example' };

  session.open();
  // Without a target none of the three openers is called.
  void openBanner({ id: 1 });
  expect(opened()).toEqual([undefined, undefined, undefined]);
  void openBanner({ id: 1, ...places, internalPage: 'TabScreens/Card' });
  expect(opened()).toEqual(['TabScreens/Card', undefined, undefined]);
  void openBanner({ id: 1, ...places });
  // The first argument of `navigate` is the route, so the inside page shows up as `webView` and
  // not as its address.
  expect(opened()).toEqual(['TabScreens/Card', 'webView', undefined]);
  void openBanner({ id: 1, externalWebpage: places.externalWebpage });
  expect(opened()).toEqual(['TabScreens/Card', 'webView', 'https://shop.example']);
});
