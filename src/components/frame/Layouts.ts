import { DismissKeyboardHOC } from './DismissKeyboardHOC';
import { GeneralLayout } from './GeneralLayout';
import { ScreenLayout } from './ScreenLayout';
import { ServiceLayout } from './ServiceLayout';
import { SimpleLayout } from './SimpleLayout';

export const Layouts = {
  DismissKeyboardLayout: DismissKeyboardHOC,
  GeneralLayout,
  ScreenLayout,
  ServicesLayout: ServiceLayout,
  SimpleLayout,
} as const;
