/**
 * Escape counts when it is released, because the app's modal windows handle it then and stop the event. It must also
 * have been pressed on the page: an Escape that closes one of the browser's own menus or dialogs isn't for the app.
 */
export const watchEscape = (pressBack: () => void) => {
  let isForApp = false;
  const takeDown = ({ key, isComposing, target }: KeyboardEvent) => {
    isForApp = key === 'Escape' && !isComposing && !(target instanceof Element && target.closest('dialog'));
  };
  // Listens in the capture phase, because text fields stop their key events.
  addEventListener('keydown', takeDown, true);
  addEventListener('keyup', ({ key }) => {
    if (key === 'Escape' && isForApp) pressBack();
    isForApp = false;
  });
};
