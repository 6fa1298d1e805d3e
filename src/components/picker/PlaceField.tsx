import { useState } from 'react';
import { CommonInput } from '@/components/input/CommonInput';
import type { SheetHandle } from '@/components/sheet/types';
import { INPUT_TYPES } from '@/core/constants/inputs';
import type { Id } from '@/core/types/common';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { ModalBase } from './ModalBase';

export interface Place {
  id: Id;
  title?: string;
}

export interface Places {
  list: Place[];
  loading: boolean;
  failed: boolean;
  reload: () => Promise<void>;
}

interface Props {
  label: string;
  sheetTitle?: string;
  description?: string;
  places: Places;
  value?: Place;
  validation?: FieldValidation;
  onChange: (place?: Place) => void;
}

const SHEET = { snapPoints: ['80%'] };

/** A province or a city, picked from the bank's list. */
export const PlaceField = ({
  label,
  sheetTitle = label,
  description,
  places: { list, loading, failed, reload },
  value,
  validation,
  onChange,
}: Props) => {
  const [sheet, setSheet] = useState<SheetHandle>();
  const canRetry = failed && !loading;
  return (
    <>
      <CommonInput
        label={label}
        description={description}
        icon="Location"
        isRequiered
        value={value?.title}
        pressable
        onPress={() => (canRetry ? void reload() : sheet?.present())}
        disable={!list.length && !canRetry}
        button
        loading={loading}
        responseError={canRetry}
        onButtonInput={() => void reload()}
        hasClose
        clear={() => onChange(undefined)}
        validation={validation}
        showErrorMessage={validation?.isInvalid}
      />
      <ModalBase<Place>
        modalData={{ type: INPUT_TYPES.SELECTIVE, title: sheetTitle, data: list, modalProps: SHEET }}
        onPress={(place) => typeof place === 'object' && onChange(place)}
        getModaRef={setSheet}
      />
    </>
  );
};
