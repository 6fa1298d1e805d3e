/** Only iPhones show the open page to whoever looks through the apps. */
export const PrivacyBlur = () => null;
