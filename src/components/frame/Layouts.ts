import { DismissKeyboardHOC } from './DismissKeyboardHOC';
import { GeneralLayout } from './GeneralLayout';
import { ScreenLayout } from './ScreenLayout';
import { ServiceLayout } from './ServiceLayout';
import { SimpleLayout } from './SimpleLayout';
import { TriggerEvent } from './TriggerEvent';

export const Layouts = {
  DismissKeyboardLayout: DismissKeyboardHOC,
  GeneralLayout,
  ScreenLayout,
  ServicesLayout: ServiceLayout,
  SimpleLayout,
  TriggerEventLayout: TriggerEvent,
} as const;
