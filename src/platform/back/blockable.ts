import type { Back } from './types';

/** Adds `block` to a platform's list of Back listeners. */
export const blockable = (addListener: Back['listen']): Pick<Back, 'listen' | 'block'> => {
  let blocks = 0;
  return {
    listen: (handler) => addListener(() => blocks > 0 || handler()),
    block: () => {
      blocks += 1;
      // Some libraries listen to the Back key themselves. This listener is newer, so it is called before theirs.
      const unsubscribe = addListener(() => true);
      return () => {
        blocks -= 1;
        unsubscribe();
      };
    },
  };
};
