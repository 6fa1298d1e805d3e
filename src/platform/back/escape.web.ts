/**
 * Escape counts when it is released: the app's modal windows deal with it then and keep it to themselves. And it must
 * have gone down on the page, since the one that closed a menu or a box of the browser's own is not for the app.
 */
export const watchEscape = (pressBack: () => void) => {
  let isForApp = false;
  const takeDown = ({ key, isComposing, target }: KeyboardEvent) => {
    isForApp = key === 'Escape' && !isComposing && !(target instanceof Element && target.closest('dialog'));
  };
  // Text fields let no key through to the page.
  addEventListener('keydown', takeDown, true);
  addEventListener('keyup', ({ key }) => {
    if (key === 'Escape' && isForApp) pressBack();
    isForApp = false;
  });
};
