/** Needed on iPhones only. Android shows an empty page in the list of recent apps (plugins/PrivateRecents.kt). */
export const PrivacyBlur = () => null;
