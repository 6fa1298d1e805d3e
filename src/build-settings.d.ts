/**
 * Gives a type to the import `build-settings`, whose values are fixed for one build. It is only a
 * declaration: whatever provides the module must supply these names.
 */
declare module 'build-settings' {
  /** The settings this build was made with; `tools/settings.js` lists them with their defaults. */
  const settings: Readonly<{
    /**
     * A closed set, so comparing it with another name doesn't compile.
     */
    ENV: 'DEVELOPMENT' | 'STAGE' | 'PRODUCTION';
    BASE_URL: string;
    APP_VERSION: string;
    VERSION: string;
    STORE: string;
    KEYS_IDENTIFIER: string;
    PASSWORD_KEYCHAIN_IDENTIFIER: string;
    TAVORO_URL: string;
    WEBSITE_URL: string;
    WEB_SIGN_IN_URL: string;
    UPDATE_URL: string;
    RELEASE_NOTES_URL: string;
    INVITE_SITE_URL: string;
    FUND_WEBSITE_URL: string;
    FUND_PHONE_NUMBER: string;
    BANK_SMS_NUMBER: string;
    /**
     * A text, not a boolean: even "false" would be truthy.
     */
    CHECK_INTEGRITY: string;
    TAVORO_SENTRY_DSN: string;
    TAVORO_SENTRY_ENV: string;
    ADTRACR_ANDROID_TOKEN: string;
    ADTRACR_IOS_TOKEN: string;
    SDK_SIGNATURE: string;
    SECURITY_ID: string;
    INFO_ONE: string;
    INFO_TWO: string;
    INFO_THREE: string;
    INFO_FOUR: string;
  }>;
  export default settings;
}
