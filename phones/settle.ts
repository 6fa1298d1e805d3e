import { act, screen } from '@testing-library/react-native';
import { inspect } from './faults';
import { layOut, type Box } from './layout';
import { inspectReach } from './reach';
import { network } from './standins/network';

const STEP_MS = 250;
/** After this long without a request or a new view, the app counts as settled. */
const REST_MS = 750;
const PATIENCE_MS = 30_000;

/** The last position and size that each view was told with `onLayout`. */
const told = new WeakMap<object, string>();

/** The calls of `onLayout` that are due, because a view's position or size has changed. */
const newPlaces = ({ host, x, y, width, height, inner }: Box): (() => void)[] => {
  const onLayout = host.props.onLayout as ((event: object) => void) | undefined;
  const place = [x, y, width, height].join();
  const tell = () => {
    told.set(host, place);
    onLayout?.({ nativeEvent: { layout: { x, y, width, height } }, persist: () => undefined });
  };
  return [...inner.flatMap(newPlaces), ...(onLayout && told.get(host) !== place ? [tell] : [])];
};

/** Advances the app's clock by one step. Resolves with whether the app was waiting for answers or for a layout. */
const step = async () => {
  const tell = newPlaces(await layOut());
  const isWaiting = tell.length > 0 || network.isBusy();
  if (isWaiting) {
    // What is shown while waiting is checked too.
    inspect(screen.toJSON());
    await act(async () => {
      for (const tellOne of tell) tellOne();
      await network.deliver();
    });
  }
  await act(async () => jest.advanceTimersByTime(STEP_MS));
  return isWaiting || network.isBusy();
};

/** Advances the app's clock until a condition holds. The time limit is measured on that clock, not on the machine's. */
export const until = async (what: string, holds: () => unknown) => {
  for (let waited = 0; !holds(); waited += STEP_MS) {
    if (waited > PATIENCE_MS) throw new Error(`Waited in vain for ${what}.`);
    await step();
  }
  inspect(screen.toJSON());
};

/** Advances the app's clock until the app has all its answers and has rendered them. */
export const settle = async () => {
  for (let waited = 0, quiet = 0; quiet < REST_MS; waited += STEP_MS) {
    if (waited > PATIENCE_MS) throw new Error('The app never comes to rest: it keeps asking the bank or making views.');
    quiet = (await step()) ? 0 : quiet + STEP_MS;
  }
  inspect(screen.toJSON());
  inspectReach(await layOut());
};

/** The result of a promise that needs answers from the bank. */
export const outcomeOf = async <Result>(work: Promise<Result>) => {
  let isDone = false;
  const finish = () => (isDone = true);
  work.then(finish, finish);
  await until('an example', () => isDone);
  return work;
};
