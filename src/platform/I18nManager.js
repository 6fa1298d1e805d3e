/**
 * Fixes the layout to right-to-left without swapping left and right; the setters do nothing.
 */
const constants = { isRTL: true, doLeftAndRightSwapInRTL: false };
export default {
  ...constants,
  getConstants: () => constants,
  allowRTL() {},
  forceRTL() {},
  swapLeftAndRightInRTL() {},
};
