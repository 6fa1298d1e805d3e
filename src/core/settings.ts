import settings from 'build-settings';

/** The settings of this build; callers take them from here by name. */
export const {
  ENV,
  BASE_URL,
  APP_VERSION,
  VERSION,
  STORE,
  KEYS_IDENTIFIER,
  PASSWORD_KEYCHAIN_IDENTIFIER,
  TAVORO_URL,
  WEBSITE_URL,
  WEB_SIGN_IN_URL,
  BANK_SMS_NUMBER,
  CHECK_INTEGRITY,
  TAVORO_SENTRY_DSN,
  TAVORO_SENTRY_ENV,
  ADTRACR_ANDROID_TOKEN,
  ADTRACR_IOS_TOKEN,
  SDK_SIGNATURE,
  SECURITY_ID,
  INFO_ONE,
  INFO_TWO,
  INFO_THREE,
  INFO_FOUR,
} = settings;
