import type { Reducer } from 'redux';
import type { ActionOtpType } from '../../constants/otp';
import { WEBSITE_URL } from '../../settings';
import type { OperatorPrefixes, OtpUrls, PasswordPolicy, RialWalletLimits } from '../../types/config';
import type { VoiceCommand } from '../../types/user';
import type { SortRow } from '../../types/widget';
import * as types from '../actionTypes';
import type { RootAction } from '../newStore';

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

export const appReducer: Reducer<AppState, RootAction> = (state = initialAppState, action) => {
  switch (action.type) {
    case types.GET_APP_CARD_FLAG:
      return { ...state, cardFlag: !state.cardFlag };
    case types.GET_APP_DEPOSIT_FLAG:
      return { ...state, depositFlag: !state.depositFlag };
    case types.GET_WIDGETS_FLAG:
      return { ...state, widgetsFlag: !state.widgetsFlag };
    case types.GET_APP_TRANSACTIONS_FLAG:
      return { ...state, transactionsFLag: !state.transactionsFLag };

    case types.GET_APP_NEEDED_SIGN_URLS:
      return {
        ...state,
        needSignUrls: action.payload.url,
        needBiometricUrls: action.payload.biometricUrl,
        specificPermittedUrls: action.payload.specificPermittedUrls,
      };
    case types.GET_HOT_BAR_DURATION:
      return action.payload ? { ...state, hotBarDuration: action.payload } : state;

    case types.GET_APP_ACTION_OTP_TYPES:
      return { ...state, otpTypes: action.payload };
    case types.GET_APP_BANK_PIN_RULES:
      return { ...state, bankPinRules: action.payload };
    case types.GET_APP_BLUR_VALUE:
      return { ...state, isBlur: action.payload };
    case types.GET_APP_BOTTOM_INSETS:
      return { ...state, bottom: action.payload };
    case types.GET_APP_HEIGHT_HEADER:
      return { ...state, heightHeader: action.payload };
    case types.GET_APP_HEIGHT_TAB_BAR:
      return { ...state, heightTabBar: action.payload };
    case types.GET_APP_LOADING:
      return { ...state, loading: action.payload };
    case types.GET_APP_NEED_BIOMETRIC_URL:
      return { ...state, needBiometricUrls: action.payload };
    case types.GET_APP_NEED_SIGN_URLS:
      return { ...state, needSignUrls: action.payload };
    case types.GET_APP_OPERATOR_DATA:
      return { ...state, operators: action.payload };
    case types.GET_APP_OTHER_DATA:
      return { ...state, others: action.payload };
    case types.GET_APP_PACKAGE_OPERATOR_DATA:
      return { ...state, packageOperators: action.payload };
    case types.GET_APP_PERMANENT_LOCK:
      return { ...state, permanentLock: action.payload };
    case types.GET_APP_PIN:
      return { ...state, pin: action.payload };
    case types.GET_APP_SORTED_DATA:
      return { ...state, sortedData: action.payload };
    case types.GET_APP_TOP_INSETS:
      return { ...state, top: action.payload };
    case types.GET_APP_UNREAD_MESSAGE:
      return { ...state, unreadMessage: action.payload };
    case types.GET_APP_WEBSITE_URL:
      return { ...state, websiteUrl: action.payload };
    case types.GET_BANK_PHONE_NUMBER:
      return { ...state, bankPhoneNumber: action.payload };
    case types.GET_BENEFIT_WARNING_FOR_LONG_TERM:
      return { ...state, benefitWarningForLongTerm: action.payload };
    case types.GET_BIOMETRIC_PROMPT:
      return { ...state, biometricPrompt: action.payload };
    case types.GET_CHARACTERS_REGEX:
      return { ...state, creditBlockingDescriptionRegexMobile: action.payload };
    case types.GET_CLOSE_WEB_VIEW:
      return { ...state, closeWebView: action.payload };
    case types.GET_COUNT_BIOMETRIC_ERROR:
      return { ...state, errorCount: action.payload };
    case types.GET_COUNT_BIOMETRIC_ERROR_CONFIG:
      return { ...state, biometricErrorCounter: action.payload };
    case types.GET_FONT_SIZE_RATIO:
      return { ...state, fontSizeRatio: action.payload };
    case types.GET_IS_FOREIGNER:
      return { ...state, isForeigner: action.payload };
    case types.GET_MAXIMUM_CARD_TO_CARD_AMOUNT:
      return { ...state, maximumCardToCardAmount: action.payload };
    case types.GET_OFFENCES_WAGE:
      return { ...state, offencesWage: action.payload };
    case types.GET_OTP_URLS:
      return { ...state, otpUrls: action.payload };
    case types.GET_PHONE_NUMBER_MESSAGE:
      return { ...state, phoneNumberMessage: action.payload };
    case types.GET_REFERRAL_CODE_MESSAGE:
      return { ...state, referralCodeMessage: action.payload };
    case types.GET_RIAL_WALLET_CONFIG:
      return { ...state, walletRialConfig: action.payload };
    case types.GET_SLIDER_IS_VIEWED:
      return { ...state, sliderIsViewed: action.payload };
    case types.GET_VOICE_COMMAND:
      return { ...state, voiceCommand: action.payload };

    case types.CLEAR_CUSTOMER:
      return { ...initialAppState, ...Object.fromEntries(NOT_THE_CUSTOMERS.map((field) => [field, state[field]])) };
    default:
      return state;
  }
};
