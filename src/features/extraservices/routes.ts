import type { BuiltScreens } from '@/core/navigation/routeNames';

export const screens = {} satisfies BuiltScreens;

/** `Others`, once it is built. */
export const tabs = {};

/** Titles of the screens that aren't built yet. */
export const soon = {
  drivingNegativePoint: 'نمره منفی رانندگی',
  drivingOffences: 'خلافی خودرو',
  drivingOffencesInquiry: 'استعلام خلافی',
  drivingOffencesList: 'فهرست خلافی‌ها',
  drivingRiskPoint: 'امتیاز ریسک رانندگی',
  investmentFund: 'صندوق سرمایه‌گذاری',
  investmentFundDetail: 'جزئیات صندوق',
  investmentRegister: 'ثبت‌نام در صندوق',
  investmentRequests: 'درخواست‌های صندوق',
  rankingOfIraniansContainer: 'رتبه اعتباری',
  rankingOfIraniansFinal: 'گزارش اعتباری',
  rankingOfIraniansSendCode: 'کد تایید رتبه اعتباری',
  selectDepositToActiveTesmo: 'انتخاب سپرده برای پیامک',
  tesmo: 'سرویس پیامک',
  tesmoConfirmation: 'تایید سرویس پیامک',
  tesmoInfo: 'درباره سرویس پیامک',
};
