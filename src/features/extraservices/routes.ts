import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { BuiltScreens } from '@/core/navigation/routeNames';

export const screens = {} satisfies BuiltScreens;

export const tabs = { Others: lazyScreen(() => import('./catalogue/Services')) };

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
