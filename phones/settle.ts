import { act, screen } from '@testing-library/react-native';
import { inspect } from './faults';
import { layOut, type Box } from './layout';
import { inspectReach } from './reach';
import { network } from './standins/network';

const STEP_MS = 250;
/** So long without a request or a new view to lay out, and the app is taken to be at rest. */
const REST_MS = 750;
const PATIENCE_MS = 30_000;

/** The place that each view was last told. */
const told = new WeakMap<object, string>();

/** Tells the views that want to know it where they lie, if that has changed. */
const newPlaces = ({ host, x, y, width, height, inner }: Box): (() => void)[] => {
  const onLayout = host.props.onLayout as ((event: object) => void) | undefined;
  const place = [x, y, width, height].join();
  const tell = () => {
    told.set(host, place);
    onLayout?.({ nativeEvent: { layout: { x, y, width, height } }, persist: () => undefined });
  };
  return [...inner.flatMap(newPlaces), ...(onLayout && told.get(host) !== place ? [tell] : [])];
};

/** Lets a moment pass on the phone. Tells whether the app was waiting for answers or for the places of its views. */
const step = async () => {
  const tell = newPlaces(await layOut());
  const isWaiting = tell.length > 0 || network.isBusy();
  if (isWaiting) {
    // What stands there meanwhile has to be sound too.
    inspect(screen.toJSON());
    await act(async () => {
      for (const tellOne of tell) tellOne();
      await network.deliver();
    });
  }
  await act(async () => jest.advanceTimersByTime(STEP_MS));
  return isWaiting || network.isBusy();
};

/** Lets time pass until something holds. It is the app's time that runs out, never the machine's. */
export const until = async (what: string, holds: () => unknown) => {
  for (let waited = 0; !holds(); waited += STEP_MS) {
    if (waited > PATIENCE_MS) throw new Error(`Waited in vain for ${what}.`);
    await step();
  }
  inspect(screen.toJSON());
};

/** Lets time pass until the app has its answers and has drawn them. */
export const settle = async () => {
  for (let waited = 0, quiet = 0; quiet < REST_MS; waited += STEP_MS) {
    if (waited > PATIENCE_MS) throw new Error('The app never comes to rest: it keeps asking the bank or making views.');
    quiet = (await step()) ? 0 : quiet + STEP_MS;
  }
  inspect(screen.toJSON());
  inspectReach(await layOut());
};

/** The result of something that needs the bank's answers. */
export const outcomeOf = async <Result>(work: Promise<Result>) => {
  let isDone = false;
  const finish = () => (isDone = true);
  work.then(finish, finish);
  await until('an example', () => isDone);
  return work;
};
