import { useState, type ComponentProps } from 'react';
import { CommonInput, ModalBase, type SheetHandle } from '@/components';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import type { Field } from './fields';

interface Props<Value> {
  field: Field;
  /** The value as it is shown. */
  text?: string | null;
  modalData: ComponentProps<typeof ModalBase<Value>>['modalData'];
  isOptional?: boolean;
  validation?: FieldValidation;
  /** Gets null when the field is cleared. */
  onChange: (value: Value | null) => void;
}

/** A field whose value is typed or chosen in a sheet of its own. */
export const SheetField = <Value = string,>({
  field: { label, icon, description },
  text,
  modalData,
  isOptional = false,
  validation,
  onChange,
}: Props<Value>) => {
  const [sheet, setSheet] = useState<SheetHandle>();
  return (
    <>
      <CommonInput
        {...{ label, icon, description, validation }}
        isRequiered={!isOptional}
        value={text ?? ''}
        pressable
        onPress={() => sheet?.present()}
        hasClose
        clear={onChange}
      />
      <ModalBase<Value>
        modalData={{
          ...modalData,
          modalProps: { accessibilityLabel: label, scrollable: true, ...modalData?.modalProps },
        }}
        onPress={(value) => onChange((value as Value | undefined) ?? null)}
        getModaRef={setSheet}
      />
    </>
  );
};
