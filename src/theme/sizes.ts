/** Outer margins, and gaps between cards. */
export const SPACE_AROUND = { xxSmall: 5, xSmall: 8, small: 10, medium: 16, large: 32, xLarge: 60 } as const;

/** Padding inside cards and rows. */
export const INNER_CARD_SPACE = {
  xxxSmall: 3,
  xxSmall: 5,
  xSmall: 8,
  small: 10,
  medium: 12,
  large: 16,
  xLarge: 24,
} as const;

export const ROUND = { small: 8, medium: 14, large: 20 } as const;

/** How far the line between two rows is indented, so that it begins where their texts do. */
export const SIXTEEN_X = { first: 16, second: 32, third: 48, forth: 64, fifth: 80 } as const;

export const DISABLE_OPACITY = 0.4;

/** The gap between a focused field and the keyboard in a sheet. */
export const ModalFooterOffset = 66;

export const CARD_WIDTH = 224;
export const CARD_HEIGHT = 144;
export const CARD_TEMPLATE_HEIGHT = 160;
export const ADD_CARD_WIDTH = 326;
export const ADD_CARD_HEIGHT = 208;

/** A bar's height, added to the safe area when there is one. */
export const HEADER_HEIGHT_NOTCH = 44;
export const HEADER_HEIGHT_WITHOUT_NOTCH = 50;

/** The height of a bar at the screen's edge, including the phone's notch or home indicator. */
export const barHeight = (inset: number) => (inset > 0 ? HEADER_HEIGHT_NOTCH + inset : HEADER_HEIGHT_WITHOUT_NOTCH);

export const MODAL_ACTIONS_HEADER = 60;
/** For customers who have chosen larger texts. */
export const MODAL_ACTIONS_HEADER_LARGE = 90;
export const FIXED_DEPOSIT_FOOTER = 50;

export const SMALL_WIDGET_HEIGHT = 171;

export const ARROW_BACK = 24;
export const ARROW_BACK_MARGIN = SPACE_AROUND.xSmall;
export const INPUT_ICON_SIZE = 24;

/** How far the touch area of a small control extends beyond its visible edges. */
export const HIT_SLOB_SIZE = 32;
/* eslint-disable no-restricted-syntax -- the distance is the same on all sides */
export const HIT_SLOB_AREA = {
  top: HIT_SLOB_SIZE,
  bottom: HIT_SLOB_SIZE,
  left: HIT_SLOB_SIZE,
  right: HIT_SLOB_SIZE,
} as const;
/* eslint-enable no-restricted-syntax */

export const SKELETON_TEXT_WIDTH = { xSmall: 40, small: 80, medium: 120, large: 160 } as const;
export const TRANSACTION_ARROW_SIZE = 14;
