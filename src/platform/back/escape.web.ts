/**
 * Escape counts when it is released, since the browser's modal windows deal with it then and keep it to themselves,
 * and only if it went down on the page: the Escape that closed one of the browser's own menus is not for the app.
 */
export const watchEscape = (pressBack: () => void) => {
  let down = false;
  addEventListener('keydown', ({ key, isComposing, defaultPrevented }) => {
    down = key === 'Escape' && !isComposing && !defaultPrevented;
  });
  addEventListener('keyup', ({ key }) => {
    if (key === 'Escape' && down) pressBack();
    down = false;
  });
};
