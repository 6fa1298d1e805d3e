/** A browser closes the keyboard by itself when one taps beside a field. */
export { GeneralLayout as DismissKeyboardHOC } from './GeneralLayout';
