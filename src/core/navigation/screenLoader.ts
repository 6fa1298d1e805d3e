import type { RouteName } from './routeNames';

/** Loads a screen's code, and resolves with whether that succeeded. */
type Load = (name: RouteName) => Promise<boolean>;

/** Set by the shell at start-up: only the shell knows every screen. */
let load: Load = async () => true;
export const loadScreensWith = (given: Load) => {
  load = given;
};

const PAUSE_MS = 3000;
const LONGEST_MS = 20_000;
const pause = (ms: number) => new Promise<false>((resolve) => setTimeout(() => resolve(false), ms));

/** Resolves with false when code that the customer waits for has taken too long. */
export const tooLate = () => pause(LONGEST_MS);

/** Resolves with true as soon as the screen can be rendered; with false if its code isn't loaded in time. */
export const whenDrawable = (name: RouteName) => {
  let isLate = false;
  const tryOn = async (): Promise<boolean> => {
    if (await load(name)) return true;
    await pause(PAUSE_MS);
    return !isLate && tryOn();
  };
  const end = tooLate().then((given) => {
    isLate = true;
    return given;
  });
  return Promise.race([tryOn(), end]);
};
