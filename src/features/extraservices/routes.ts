import { lazyEntry } from '@/core/navigation/lazyEntry';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import type { CreditReport } from './credit/api';
import type { CarInfo, LicenceInfo } from './driving/api';
import type { OffenceListParams } from './driving/offences/listData';
import type { Fund } from './funds/api';
import type { SmsPackage, Subscription } from './sms/api';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    drivingNegativePoint: { data?: LicenceInfo } | undefined;
    drivingOffences: undefined;
    /** A saved plate's `data` fills the form. */
    drivingOffencesInquiry: { data?: CarInfo } | undefined;
    drivingOffencesList: OffenceListParams;
    drivingRiskPoint: undefined;
    investmentFund: undefined;
    investmentFundDetail: Fund;
    investmentRegister: Fund;
    investmentRequests: { dsCode: Id };
    rankingOfIraniansContainer: undefined;
    rankingOfIraniansFinal: { data: CreditReport };
    rankingOfIraniansSendCode: { accountNumber: string };
    selectDepositToActiveTesmo: { deposit: Subscription };
    /**
     * With `reCharge` the purchase form is shown at once. `inDoubt`: a purchase may have been made, and a sheet is
     * saying so.
     */
    tesmo: { reCharge?: boolean; inDoubt?: boolean } | undefined;
    /** `accountNumber` is the whole record of the deposit that pays. */
    tesmoConfirmation: { mobileNum: string; accountNumber: Deposit; package: SmsPackage };
    tesmoInfo: undefined;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.drivingNegativePoint]: screen('DrivingNegativePoint'),
  [ROUTE_NAMES.drivingOffences]: screen('DrivingOffences'),
  [ROUTE_NAMES.drivingOffencesInquiry]: screen('DrivingOffencesInquiry'),
  [ROUTE_NAMES.drivingOffencesList]: screen('DrivingOffenceList'),
  [ROUTE_NAMES.drivingRiskPoint]: screen('DrivingRiskPoint'),
  [ROUTE_NAMES.investmentFund]: screen('InvestmentFund'),
  [ROUTE_NAMES.investmentFundDetail]: screen('InvestmentFundDetail'),
  [ROUTE_NAMES.investmentRegister]: screen('InvestmentRegister'),
  [ROUTE_NAMES.investmentRequests]: screen('InvestmentRequests'),
  [ROUTE_NAMES.rankingOfIraniansContainer]: screen('RankingOfIraniansContainer'),
  [ROUTE_NAMES.rankingOfIraniansFinal]: screen('RankingOfIraniansFinal'),
  [ROUTE_NAMES.rankingOfIraniansSendCode]: screen('RankingOfIraniansSendCode'),
  [ROUTE_NAMES.selectDepositToActiveTesmo]: screen('AddPhoneNumberToDeposit'),
  [ROUTE_NAMES.tesmo]: screen('Tesmo'),
  [ROUTE_NAMES.tesmoConfirmation]: screen('TesmoConfirmation'),
  [ROUTE_NAMES.tesmoInfo]: screen('TesmoInfo'),
} satisfies BuiltScreens;

export const tabs = { Others: lazyScreen(() => import('./catalogue/Services')) };
