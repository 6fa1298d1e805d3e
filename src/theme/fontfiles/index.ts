import { IranSans, Password, VazirFont } from '../fonts';

// The thinnest fonts are hard to read at 12 points, so the names that say "thin" stand for the Light files.
export const fontFiles = {
  [VazirFont.bold]: require('vazir-font/dist/Farsi-Digits/Vazir-Bold-FD.ttf') as number,
  [VazirFont.medium]: require('vazir-font/dist/Farsi-Digits/Vazir-Medium-FD.ttf') as number,
  [VazirFont.thin]: require('vazir-font/dist/Farsi-Digits/Vazir-Light-FD.ttf') as number,
  [IranSans.bold]: require('vazirmatn/misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-Bold.ttf') as number,
  [IranSans.demiBold]: require('vazirmatn/misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-SemiBold.ttf') as number,
  [IranSans.medium]: require('vazirmatn/misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-Medium.ttf') as number,
  [IranSans.thin]: require('vazirmatn/misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-Light.ttf') as number,
  [IranSans.regular]: require('vazirmatn/misc/Farsi-Digits/fonts/ttf/Vazirmatn-FD-Regular.ttf') as number,
  [Password.medium]: require('text-security/text-security-disc-compat.ttf') as number,
};
