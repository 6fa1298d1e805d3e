import { IranSans, Password, VazirFont } from '../fonts';

// The lightest faces break up at 12 points: the Light files stand under their names.
export const fontFiles = {
  [VazirFont.bold]: require('vazir-font/dist/Farsi-Digits/Vazir-Bold-FD.woff2') as string,
  [VazirFont.medium]: require('vazir-font/dist/Farsi-Digits/Vazir-Medium-FD.woff2') as string,
  [VazirFont.thin]: require('vazir-font/dist/Farsi-Digits/Vazir-Light-FD.woff2') as string,
  [IranSans.bold]: require('vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-Bold.woff2') as string,
  [IranSans.demiBold]: require('vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-SemiBold.woff2') as string,
  [IranSans.medium]: require('vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-Medium.woff2') as string,
  [IranSans.thin]: require('vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-Light.woff2') as string,
  [IranSans.regular]: require('vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-Regular.woff2') as string,
  [Password.medium]: require('text-security/text-security-disc.woff2') as string,
};
