interface Screen {
  isFocused: () => boolean;
  addListener: (event: 'focus', listener: () => void) => () => void;
}

/**
 * For a screen that gives way to another after an `await`: at once, or when the customer comes back to it. Meanwhile a
 * tapped notification may have opened its page, and `replace` closes whichever is in front.
 */
export const whenInFront = (screen: Screen, giveWay: () => void) => {
  if (screen.isFocused()) return giveWay();
  const stopListening = screen.addListener('focus', () => {
    stopListening();
    giveWay();
  });
};
