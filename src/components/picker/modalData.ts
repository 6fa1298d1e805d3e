import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { DataListRow } from '@/components/datalist/DataList';
import type { SheetProps } from '@/components/sheet/types';

interface Described {
  title?: string;
  subtitle?: string;
  /** The form's field that is being filled. */
  inputName?: string;
  /** In place of the sheet's own. */
  modalProps?: SheetProps;
}

interface DateData extends Described {
  type: 'DATE';
  /** The day that is marked. Days are written as `Calender` reads them. */
  data?: string | null;
  minimumDate?: string | null;
  maximumDate?: string | null;
}

interface SelectiveData<Value> extends Described {
  type: 'SELECTIVE';
  data?: readonly (Value & DataListRow)[];
}

interface TemplateData<Template> extends Described {
  type: 'CUSTOM';
  CustomTemplate: ComponentType<Template>;
  customProps?: object;
  data?: unknown;
  style?: StyleProp<ViewStyle>;
}

interface TemplateProps {
  data?: unknown;
  style?: StyleProp<ViewStyle>;
}

/** A list or the like: what is pressed there is chosen. */
interface ChoiceData<Value, Item> extends TemplateData<
  TemplateProps & { onPress: (value: Value, item?: Item) => void }
> {
  detailsHeader: true;
}

/** What a form in the sheet holds, told whenever it changes. */
export interface Draft<Value> {
  value?: Value;
  /** Shows what is wrong at its fields; true when nothing is. */
  validateField?: () => boolean;
}

/** A form: what it holds is taken with "تایید". */
export interface FormData<Value> extends TemplateData<TemplateProps & { onPress: (draft: Draft<Value>) => void }> {
  detailsHeader?: false;
}

interface NothingToPick extends Described {
  type?: undefined;
}

/** What the sheet lets the customer pick. */
export type ModalData<Value, Item> =
  DateData | SelectiveData<Value> | ChoiceData<Value, Item> | FormData<Value> | NothingToPick;
