import type { ComponentType } from 'react';
import { HtmlRenderer } from '@/components';
import { INPUT_TYPE, VIEW_TYPE } from '../enums';
import type { StepParameter } from '../requestTypes';
import { UploadInput } from '../uploads/UploadInput';
import { AmountSliderInput } from './AmountSliderInput';
import { DateInput } from './DateInput';
import { DepositInput } from './DepositInput';
import { InfoInput } from './InfoInput';
import { LinkToApp } from './LinkToApp';
import { LoanType } from './LoanType';
import { OptionList } from './OptionList';
import { PdfComponent } from './PdfComponent';
import { Rate } from './Rate';
import { MenuSelect, TagsSelect } from './SheetSelects';
import { TagComponent } from './TagComponent';
import { TypedInput } from './TypedInput';
import type { InputProps } from './types';

type Inputs = ReadonlyMap<unknown, ComponentType<InputProps>>;

const inputs = (table: Record<string, ComponentType<InputProps>>): Inputs => new Map(Object.entries(table));

const HtmlInput = ({ parameter }: InputProps) => <HtmlRenderer body={parameter.defaultValue?.body} />;

const BY_TYPE = inputs({
  [INPUT_TYPE.AMOUNT]: TypedInput,
  [INPUT_TYPE.AMOUNT_SLIDER]: AmountSliderInput,
  [INPUT_TYPE.DATE]: DateInput,
  [INPUT_TYPE.FILE]: UploadInput,
  [INPUT_TYPE.HTML]: HtmlInput,
  [INPUT_TYPE.IMAGE]: UploadInput,
  [INPUT_TYPE.INFO]: InfoInput,
  [INPUT_TYPE.INTEGER]: TypedInput,
  [INPUT_TYPE.LINK]: LinkToApp,
  [INPUT_TYPE.NATIONAL_CODE]: TypedInput,
  [INPUT_TYPE.NUMBER]: TypedInput,
  [INPUT_TYPE.PDF]: PdfComponent,
  [INPUT_TYPE.PHONE_NUMBER]: TypedInput,
  [INPUT_TYPE.TEXT]: TypedInput,
  [INPUT_TYPE.VIDEO]: UploadInput,
});

const SELECTS = inputs({
  [VIEW_TYPE.DEPOSIT]: DepositInput,
  [VIEW_TYPE.LIST]: OptionList,
  [VIEW_TYPE.LIST_LINK]: OptionList,
  [VIEW_TYPE.MODAL_SHEET]: MenuSelect,
  [VIEW_TYPE.MODAL_SHEET_TAG]: TagsSelect,
  [VIEW_TYPE.SEPARATED_SELECT]: OptionList,
  [VIEW_TYPE.TAG]: TagComponent,
});

/** The components for "JSON" fields, by the form's type and the field's key. */
const InputComponents = new Map([['loan', inputs({ LoanType, Rate })]]);

/** The component for a field; undefined for one that isn't shown. */
export function inputFor({ type, key, viewMode }: StepParameter, formType: string) {
  if (type === INPUT_TYPE.SINGLE_SELECT || type === INPUT_TYPE.MULTI_SELECT) return SELECTS.get(viewMode);
  return type === INPUT_TYPE.JSON ? InputComponents.get(formType)?.get(key) : BY_TYPE.get(type);
}
