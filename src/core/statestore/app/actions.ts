import * as types from '../actionTypes';
import type { AppState } from './reducer';

export const closeWebView = (payload: AppState['closeWebView']) =>
  ({ type: types.GET_CLOSE_WEB_VIEW, payload }) as const;
export const getActionOtpTypes = (payload: AppState['otpTypes']) =>
  ({ type: types.GET_APP_ACTION_OTP_TYPES, payload }) as const;
export const getAppLoading = (payload: AppState['loading']) => ({ type: types.GET_APP_LOADING, payload }) as const;
export const getAppOthersData = (payload: AppState['others']) => ({ type: types.GET_APP_OTHER_DATA, payload }) as const;
export const getAppPin = (payload: AppState['pin']) => ({ type: types.GET_APP_PIN, payload }) as const;
export const getBankPhoneNumber = (payload: AppState['bankPhoneNumber']) =>
  ({ type: types.GET_BANK_PHONE_NUMBER, payload }) as const;
export const getBankPinRules = (payload: AppState['bankPinRules']) =>
  ({ type: types.GET_APP_BANK_PIN_RULES, payload }) as const;
export const getBenefitWarningForLongTerm = (payload: AppState['benefitWarningForLongTerm']) =>
  ({ type: types.GET_BENEFIT_WARNING_FOR_LONG_TERM, payload }) as const;
export const getBiometricErrorCounter = (payload: AppState['errorCount']) =>
  ({ type: types.GET_COUNT_BIOMETRIC_ERROR, payload }) as const;
export const getBiometricErrorCounterConfig = (payload: AppState['biometricErrorCounter']) =>
  ({ type: types.GET_COUNT_BIOMETRIC_ERROR_CONFIG, payload }) as const;
export const getBiometricPrompt = (payload: AppState['biometricPrompt']) =>
  ({ type: types.GET_BIOMETRIC_PROMPT, payload }) as const;
export const getBottomInset = (payload: AppState['bottom']) =>
  ({ type: types.GET_APP_BOTTOM_INSETS, payload }) as const;
export const getChangePhoneNumberMessage = (payload: AppState['phoneNumberMessage']) =>
  ({ type: types.GET_PHONE_NUMBER_MESSAGE, payload }) as const;
export const getCreditBlockingDescriptionRegex = (payload: AppState['creditBlockingDescriptionRegexMobile']) =>
  ({ type: types.GET_CHARACTERS_REGEX, payload }) as const;
export const getHeaderHeight = (payload: AppState['heightHeader']) =>
  ({ type: types.GET_APP_HEIGHT_HEADER, payload }) as const;
export const getHeightTabBar = (payload: AppState['heightTabBar']) =>
  ({ type: types.GET_APP_HEIGHT_TAB_BAR, payload }) as const;
export const getHotBarDuration = (payload: number | null | undefined) =>
  ({ type: types.GET_HOT_BAR_DURATION, payload }) as const;
export const getIsForeigner = (payload: AppState['isForeigner']) =>
  ({ type: types.GET_IS_FOREIGNER, payload }) as const;
export const getMaximumCardToCardAmount = (payload: AppState['maximumCardToCardAmount']) =>
  ({ type: types.GET_MAXIMUM_CARD_TO_CARD_AMOUNT, payload }) as const;
export const getNeedBiometricUrls = (payload: AppState['needBiometricUrls']) =>
  ({ type: types.GET_APP_NEED_BIOMETRIC_URL, payload }) as const;
export const getNeedSignUrls = (payload: AppState['needSignUrls']) =>
  ({ type: types.GET_APP_NEED_SIGN_URLS, payload }) as const;
export const getOffencesWage = (payload: AppState['offencesWage']) =>
  ({ type: types.GET_OFFENCES_WAGE, payload }) as const;
export const getOperators = (payload: AppState['operators']) =>
  ({ type: types.GET_APP_OPERATOR_DATA, payload }) as const;
export const getOtpUrls = (payload: AppState['otpUrls']) => ({ type: types.GET_OTP_URLS, payload }) as const;
export const getPackageOperators = (payload: AppState['packageOperators']) =>
  ({ type: types.GET_APP_PACKAGE_OPERATOR_DATA, payload }) as const;
export const getPermanentLock = (payload: AppState['permanentLock']) =>
  ({ type: types.GET_APP_PERMANENT_LOCK, payload }) as const;
export const getReferralCodeMessage = (payload: AppState['referralCodeMessage']) =>
  ({ type: types.GET_REFERRAL_CODE_MESSAGE, payload }) as const;
export const getRialWalletConfig = (payload: AppState['walletRialConfig']) =>
  ({ type: types.GET_RIAL_WALLET_CONFIG, payload }) as const;
export const getSliderIsViewed = (payload: AppState['sliderIsViewed']) =>
  ({ type: types.GET_SLIDER_IS_VIEWED, payload }) as const;
export const getSortedData = (payload: AppState['sortedData']) =>
  ({ type: types.GET_APP_SORTED_DATA, payload }) as const;
export const getTopInset = (payload: AppState['top']) => ({ type: types.GET_APP_TOP_INSETS, payload }) as const;
export const getUnreadMessage = (payload: AppState['unreadMessage']) =>
  ({ type: types.GET_APP_UNREAD_MESSAGE, payload }) as const;
export const getWebsiteUrl = (payload: AppState['websiteUrl']) =>
  ({ type: types.GET_APP_WEBSITE_URL, payload }) as const;
export const makeScreenBlur = (payload: AppState['isBlur']) => ({ type: types.GET_APP_BLUR_VALUE, payload }) as const;
export const setCommandVoiceData = (payload: AppState['voiceCommand']) =>
  ({ type: types.GET_VOICE_COMMAND, payload }) as const;

export const getNeededSignUrls = (url: string[], biometricUrl: string[], specificPermittedUrls: string[]) =>
  ({ type: types.GET_APP_NEEDED_SIGN_URLS, payload: { url, biometricUrl, specificPermittedUrls } }) as const;

// Signals that something has changed. Whoever shows it loads it anew.
export const getCardFlag = () => ({ type: types.GET_APP_CARD_FLAG }) as const;
export const getDepositFlag = () => ({ type: types.GET_APP_DEPOSIT_FLAG }) as const;
export const refreshWidgets = () => ({ type: types.GET_WIDGETS_FLAG }) as const;
export const updateDepositsAndCards = () => ({ type: types.GET_APP_TRANSACTIONS_FLAG }) as const;
