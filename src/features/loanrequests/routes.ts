import type { BuiltScreens } from '@/core/navigation/routeNames';

export const screens = {} satisfies BuiltScreens;

/** Titles of the screens that aren't built yet. */
export const soon = {
  bpms: 'درخواست‌ها',
  bpmsComment: 'گفت‌وگو درباره درخواست',
  bpmsForm: 'فرم درخواست',
  bpmsGuide: 'راهنمای درخواست',
  bpmsOptions: 'تسهیلات',
  contracts: 'قراردادها',
  listOfFacilities: 'فهرست تسهیلات',
  loanOfThirdParty: 'پرداخت قسط دیگران',
  loanWithSheba: 'پرداخت قسط با شبا',
};
