import { quietly } from '../net/quietly';
import { shared } from './shared';

it('sends one request for all pages that ask after a change, but another after a failure and for a pull', async () => {
  const ask = jest.fn(() => Promise.resolve());
  const load = shared(ask);
  ask.mockRejectedValueOnce(new Error('no connection'));
  await expect(quietly(load)).rejects.toThrow('no connection');
  await Promise.all([quietly(load), quietly(load)]);
  expect(ask).toHaveBeenCalledTimes(2);
  await load();
  expect(ask).toHaveBeenCalledTimes(3);
});
