import type { BuiltScreens } from '@/core/navigation/routeNames';

export const screens = {} satisfies BuiltScreens;

/** Titles of the screens that aren't built yet. */
export const soon = {
  bouncedCheque: 'چک برگشتی',
  cheque: 'چک',
  chequeInquiry: 'استعلام چک',
  chequeInquiryResult: 'نتیجه استعلام چک',
  chequeIssue: 'ثبت چک',
  chequeTransfer: 'انتقال چک',
};
