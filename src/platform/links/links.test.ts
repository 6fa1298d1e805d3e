/*
 * Reports one link in both of the system's ways, through the listener and as the initial address,
 * and counts what the app hears.
 */
import { Linking } from 'react-native';
import type { Links } from './types';

const LINK = 'tavoro://auth/done';

test('a link that comes while the app starts is followed once, though the system reports it twice', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(LINK);
  const addListener = jest.spyOn(Linking, 'addEventListener');
  // Loaded only now, because the module calls `Linking` while it loads and must meet the spies.
  const { links } = jest.requireActual<{ links: Links }>('.');
  const heard = jest.fn();
  links.listen(heard);

  const [, report] = addListener.mock.calls[0]!;
  report({ url: LINK });
  // Lets the answer of `getInitialURL` arrive, which is dropped because it equals the latest link.
  await Promise.resolve();
  expect(heard.mock.calls).toEqual([[LINK]]);

  report({ url: LINK }); // pressed again, later
  expect(heard).toHaveBeenCalledTimes(2);
});
