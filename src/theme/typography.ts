import { FontSize, IranSans, VazirFont } from './fonts';

/** Single properties from which a text's style is put together. */
export const Typography = {
  boldNumber: { fontFamily: IranSans.bold },
  demiBoldNumber: { fontFamily: IranSans.demiBold },
  mediumNumber: { fontFamily: IranSans.medium },
  regularNumber: { fontFamily: IranSans.regular },
  thinNumber: { fontFamily: IranSans.thin },
  boldFont: { fontFamily: VazirFont.bold },
  mediumFont: { fontFamily: VazirFont.medium },
  thinFont: { fontFamily: VazirFont.thin },
  xxSmallFontSize: { fontSize: FontSize.xxSmall },
  xSmallFontSize: { fontSize: FontSize.xSmall },
  smallFontSize: { fontSize: FontSize.small },
  mediumFontSize: { fontSize: FontSize.medium },
  largeFontSize: { fontSize: FontSize.large },
  xLargeFontSize: { fontSize: FontSize.xLarge },
  xxLargeFontSize: { fontSize: FontSize.xxLarge },
  textShadow: { textShadowColor: 'rgba(0, 0, 0, 0.3)', textShadowOffset: { width: 0, height: 0 }, textShadowRadius: 2 },
} as const;
