import { IranSans, Password, VazirFont } from '../fonts';

// Made by tools/fonts/make.mjs, with only the letters that the app needs. The thinnest fonts are hard to read at 12
// points, so the names that say "thin" stand for the Light files.
export const fontFiles = {
  [VazirFont.bold]: require('../../asset/fonts/Vazir-Bold-FD.woff2') as string,
  [VazirFont.medium]: require('../../asset/fonts/Vazir-Medium-FD.woff2') as string,
  [VazirFont.thin]: require('../../asset/fonts/Vazir-Light-FD.woff2') as string,
  [IranSans.bold]: require('../../asset/fonts/Vazirmatn-FD-Bold.woff2') as string,
  [IranSans.demiBold]: require('../../asset/fonts/Vazirmatn-FD-SemiBold.woff2') as string,
  [IranSans.medium]: require('../../asset/fonts/Vazirmatn-FD-Medium.woff2') as string,
  [IranSans.thin]: require('../../asset/fonts/Vazirmatn-FD-Light.woff2') as string,
  [IranSans.regular]: require('../../asset/fonts/Vazirmatn-FD-Regular.woff2') as string,
  [Password.medium]: require('text-security/text-security-disc.woff2') as string,
};
