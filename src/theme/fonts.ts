import { hasNumber } from '@/core/util/digits';

/** Fonts for text. */
export const VazirFont = { bold: 'Vazir-Bold-FD', medium: 'Vazir-Medium-FD', thin: 'Vazir-Thin-FD' } as const;

/** Fonts for numbers. */
export const IranSans = {
  bold: 'IRANSansXFaNum-Bold',
  demiBold: 'IRANSansXFaNum-DemiBold',
  medium: 'IRANSansXFaNum-Medium',
  thin: 'IRANSansXFaNum-Thin',
  regular: 'IRANSansXFaNum',
} as const;

/** A font whose characters are all dots, for hidden passwords. */
export const Password = { medium: 'Password' } as const;

export const FontSize = {
  xxSmall: 10,
  xSmall: 12,
  small: 14,
  medium: 16,
  large: 18,
  xLarge: 20,
  xxLarge: 22,
  xxxLarge: 26,
} as const;

/** Of labels and explanations: `<CustomText {...SmallPrint} textMessage="…" />`. */
export const SmallPrint = { fontFamily: VazirFont.thin, fontSize: FontSize.xSmall } as const;

/** The font for a text. A text with a digit gets the font for numbers. */
export const setFontFamilyForValue = (text: string) => (hasNumber(text) ? IranSans.medium : VazirFont.medium);
