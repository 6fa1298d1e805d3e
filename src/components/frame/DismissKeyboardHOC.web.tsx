/** Browsers close the keyboard by themselves after a tap outside the field. */
export { GeneralLayout as DismissKeyboardHOC } from './GeneralLayout';
