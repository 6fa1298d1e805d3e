/** Outer margins, and gaps between cards. */
export const SPACE_AROUND = { xxSmall: 5, xSmall: 8, small: 10, medium: 16, large: 32, xLarge: 60 } as const;

/** Padding inside cards and rows. */
export const INNER_CARD_SPACE = { xxxSmall: 3, xxSmall: 5, xSmall: 8, small: 10, medium: 12, large: 16, xLarge: 24 } as const;

export const ROUND = { small: 8, medium: 14, large: 20 } as const;
