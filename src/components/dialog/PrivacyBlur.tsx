/** Needed on iPhones only: there the app switcher would show the open page. */
export const PrivacyBlur = () => null;
