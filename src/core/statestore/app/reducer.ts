import type { ActionOtpType } from '../../constants/otp';
import { WEBSITE_URL } from '../../settings';
import type { OperatorPrefixes, OtpUrls, PasswordPolicy, RialWalletLimits } from '../../types/config';
import type { VoiceCommand } from '../../types/user';
import type { SortRow } from '../../types/widget';
import * as types from '../actionTypes';
import { newReducer } from '../newReducer';

export interface AppState {
  bankPhoneNumber: string | null;
  bankPinRules: Record<string, { length?: number }>;
  benefitWarningForLongTerm: { title?: string; description?: string } | null;
  /** After this many failed biometric checks, and each multiple of it, the app offers to switch them off. */
  biometricErrorCounter: number;
  /** The system's prompt for a fingerprint or a face is open. */
  biometricPrompt: boolean;
  bottom: number;
  /** A signal, like `depositFlag`, `transactionsFLag` and `widgetsFlag`: only its change has a meaning. */
  cardFlag: boolean;
  /** A web page has reported success. */
  closeWebView: boolean;
  depositFlag: boolean;
  errorCount: number;
  fontSizeRatio: number;
  heightHeader: number;
  heightTabBar: number;
  /** Seconds for which a notice is shown on the home screen, counted from its first appearance. */
  hotBarDuration: number;
  isBlur: boolean;
  isForeigner: boolean;
  maximumCardToCardAmount: number;
  needBiometricUrls: string[];
  needSignUrls: string[];
  offencesWage: number;
  operators: { prefix?: OperatorPrefixes; chargeAmount?: Record<string, number[]> };
  others: { actionOtpLength?: number; actionOtpTtl?: number; otpTtl?: number; passwordPolicy?: PasswordPolicy };
  otpTypes: ActionOtpType[];
  packageOperators: OperatorPrefixes;
  permanentLock: boolean;
  phoneNumberMessage: { changePhoneNumberMessage?: string; changePhoneNumberSubMessage?: string };
  /** A one-time code that may be used again for `duration` seconds after `date`. */
  pin: { code?: string; date?: Date; duration?: number };
  referralCodeMessage: { referralTitle?: string; referralSubTitle?: string };
  sliderIsViewed: boolean;
  sortedData: SortRow[];
  specificPermittedUrls: string[];
  top: number;
  unreadMessage: number;
  voiceCommand: VoiceCommand;
  walletRialConfig: RialWalletLimits;
  websiteUrl: string;
  widgetsFlag: boolean;
  loading: boolean;
  otpUrls: OtpUrls | null;
  transactionsFLag: boolean;
  creditBlockingDescriptionRegexMobile: string;
}

export const initialAppState: AppState = {
  bankPhoneNumber: null,
  bankPinRules: {},
  benefitWarningForLongTerm: null,
  biometricErrorCounter: 2,
  biometricPrompt: false,
  bottom: 0,
  cardFlag: false,
  closeWebView: false,
  depositFlag: false,
  errorCount: 1,
  fontSizeRatio: 1,
  heightHeader: 0,
  heightTabBar: 0,
  hotBarDuration: 3 * 24 * 60 * 60,
  isBlur: false,
  isForeigner: false,
  maximumCardToCardAmount: 0,
  needBiometricUrls: [],
  needSignUrls: [],
  offencesWage: 5200,
  operators: {},
  others: {},
  otpTypes: [],
  packageOperators: {},
  permanentLock: false,
  phoneNumberMessage: {},
  pin: {},
  referralCodeMessage: {},
  sliderIsViewed: false,
  sortedData: [],
  specificPermittedUrls: [],
  top: 0,
  unreadMessage: 0,
  voiceCommand: {},
  walletRialConfig: {},
  websiteUrl: WEBSITE_URL,
  widgetsFlag: false,
  loading: false,
  otpUrls: null,
  transactionsFLag: false,
  creditBlockingDescriptionRegexMobile: '/[^a-zA-Z0-9ؠ-يٮ-ۓ۰-۹٠-٩]/g',
};

/**
 * The fields that stay when the customer changes: the bank sets them for everybody, they belong to the device, or they
 * signal changes.
 */
const NOT_THE_CUSTOMERS = [
  'bankPhoneNumber',
  'bankPinRules',
  'benefitWarningForLongTerm',
  'biometricErrorCounter',
  'biometricPrompt',
  'bottom',
  'cardFlag',
  'depositFlag',
  'errorCount',
  'heightHeader',
  'heightTabBar',
  'hotBarDuration',
  'isBlur',
  'isForeigner',
  'maximumCardToCardAmount',
  'needBiometricUrls',
  'needSignUrls',
  'offencesWage',
  'operators',
  'others',
  'otpTypes',
  'packageOperators',
  'permanentLock',
  'phoneNumberMessage',
  'referralCodeMessage',
  'sliderIsViewed',
  'specificPermittedUrls',
  'top',
  'walletRialConfig',
  'websiteUrl',
  'widgetsFlag',
  'otpUrls',
  'transactionsFLag',
  'creditBlockingDescriptionRegexMobile',
] as const satisfies (keyof AppState)[];

export const appReducer = newReducer(
  initialAppState,
  {
    [types.GET_APP_CARD_FLAG]: (_, { cardFlag }) => ({ cardFlag: !cardFlag }),
    [types.GET_APP_DEPOSIT_FLAG]: (_, { depositFlag }) => ({ depositFlag: !depositFlag }),
    [types.GET_WIDGETS_FLAG]: (_, { widgetsFlag }) => ({ widgetsFlag: !widgetsFlag }),
    [types.GET_APP_TRANSACTIONS_FLAG]: (_, { transactionsFLag }) => ({ transactionsFLag: !transactionsFLag }),

    [types.GET_APP_NEEDED_SIGN_URLS]: ({ url, biometricUrl, specificPermittedUrls }) => ({
      needSignUrls: url,
      needBiometricUrls: biometricUrl,
      specificPermittedUrls,
    }),
    [types.GET_HOT_BAR_DURATION]: (seconds, { hotBarDuration }) => ({ hotBarDuration: seconds || hotBarDuration }),

    [types.GET_APP_ACTION_OTP_TYPES]: 'otpTypes',
    [types.GET_APP_BANK_PIN_RULES]: 'bankPinRules',
    [types.GET_APP_BLUR_VALUE]: 'isBlur',
    [types.GET_APP_BOTTOM_INSETS]: 'bottom',
    [types.GET_APP_HEIGHT_HEADER]: 'heightHeader',
    [types.GET_APP_HEIGHT_TAB_BAR]: 'heightTabBar',
    [types.GET_APP_LOADING]: 'loading',
    [types.GET_APP_NEED_BIOMETRIC_URL]: 'needBiometricUrls',
    [types.GET_APP_NEED_SIGN_URLS]: 'needSignUrls',
    [types.GET_APP_OPERATOR_DATA]: 'operators',
    [types.GET_APP_OTHER_DATA]: 'others',
    [types.GET_APP_PACKAGE_OPERATOR_DATA]: 'packageOperators',
    [types.GET_APP_PERMANENT_LOCK]: 'permanentLock',
    [types.GET_APP_PIN]: 'pin',
    [types.GET_APP_SORTED_DATA]: 'sortedData',
    [types.GET_APP_TOP_INSETS]: 'top',
    [types.GET_APP_UNREAD_MESSAGE]: 'unreadMessage',
    [types.GET_APP_WEBSITE_URL]: 'websiteUrl',
    [types.GET_BANK_PHONE_NUMBER]: 'bankPhoneNumber',
    [types.GET_BENEFIT_WARNING_FOR_LONG_TERM]: 'benefitWarningForLongTerm',
    [types.GET_BIOMETRIC_PROMPT]: 'biometricPrompt',
    [types.GET_CHARACTERS_REGEX]: 'creditBlockingDescriptionRegexMobile',
    [types.GET_CLOSE_WEB_VIEW]: 'closeWebView',
    [types.GET_COUNT_BIOMETRIC_ERROR]: 'errorCount',
    [types.GET_COUNT_BIOMETRIC_ERROR_CONFIG]: 'biometricErrorCounter',
    [types.GET_FONT_SIZE_RATIO]: 'fontSizeRatio',
    [types.GET_IS_FOREIGNER]: 'isForeigner',
    [types.GET_MAXIMUM_CARD_TO_CARD_AMOUNT]: 'maximumCardToCardAmount',
    [types.GET_OFFENCES_WAGE]: 'offencesWage',
    [types.GET_OTP_URLS]: 'otpUrls',
    [types.GET_PHONE_NUMBER_MESSAGE]: 'phoneNumberMessage',
    [types.GET_REFERRAL_CODE_MESSAGE]: 'referralCodeMessage',
    [types.GET_RIAL_WALLET_CONFIG]: 'walletRialConfig',
    [types.GET_SLIDER_IS_VIEWED]: 'sliderIsViewed',
    [types.GET_VOICE_COMMAND]: 'voiceCommand',
  },
  NOT_THE_CUSTOMERS,
);
