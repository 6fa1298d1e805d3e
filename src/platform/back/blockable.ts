import type { Back } from './types';

/** Adds `block` to a platform's list of Back listeners. */
export const blockable = (addListener: Back['listen']): Pick<Back, 'listen' | 'block'> => {
  let blocks = 0;
  return {
    listen: (handler) => addListener(() => blocks > 0 || handler()),
    block: () => {
      blocks += 1;
      // Libraries listen to the system's key directly; this listener is newer than theirs.
      const unsubscribe = addListener(() => true);
      return () => {
        blocks -= 1;
        unsubscribe();
      };
    },
  };
};
