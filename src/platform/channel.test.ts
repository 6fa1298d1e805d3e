/*
 * Checks that a value sent before anybody listens is kept for the first listener and not repeated
 * to the second.
 */
import { newChannel } from './channel';

test('a link that started the app waits for the first screen that listens, and comes once', () => {
  const links = newChannel<string>();
  links.send('tavoro://auth/1');

  const first = jest.fn();
  const second = jest.fn();
  const stop = links.listen(first);
  links.listen(second);
  expect(first.mock.calls).toEqual([['tavoro://auth/1']]);
  expect(second).not.toHaveBeenCalled();

  // Once the first has stopped, new links reach the second alone.
  stop();
  links.send('tavoro://auth/2');
  expect(first).toHaveBeenCalledTimes(1);
  expect(second).toHaveBeenCalledWith('tavoro://auth/2');
});
