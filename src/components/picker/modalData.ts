import type { ComponentProps, ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { DataListRow } from '@/components/datalist/DataList';
import type { Calender } from '@/components/date/Calender';
import type { SheetProps } from '@/components/sheet/types';

interface Described {
  title?: string;
  subtitle?: string;
  /** The form's field that is being filled. */
  inputName?: string;
  /** Override the sheet's default props. */
  modalProps?: SheetProps;
}

interface DateData
  extends Described, Pick<ComponentProps<typeof Calender>, 'minimumDate' | 'maximumDate' | 'isLongAgo'> {
  type: 'DATE';
  /** The selected day. */
  data?: string | null;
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

/** A list or another component in which a press chooses a value. */
interface ChoiceData<Value, Item> extends TemplateData<
  TemplateProps & { onPress: (value: Value, item?: Item) => void }
> {
  detailsHeader: true;
}

/** What a form in the sheet reports whenever it changes. */
export interface Draft<Value> {
  value?: Value;
  /** Shows the errors at the form's fields. Returns true if there are none. */
  validateField?: () => boolean;
}

/** A form in the sheet. Its value is used when the customer presses "تایید". */
export interface FormData<Value> extends TemplateData<TemplateProps & { onPress: (draft: Draft<Value>) => void }> {
  detailsHeader?: false;
}

interface NothingToPick extends Described {
  type?: undefined;
}

/** What the customer can choose in the sheet. */
export type ModalData<Value, Item> =
  DateData | SelectiveData<Value> | ChoiceData<Value, Item> | FormData<Value> | NothingToPick;
