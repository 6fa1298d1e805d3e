import { useState } from 'react';
import { CommonInput, ModalBase, type SheetHandle } from '@/components';
import { INPUT_TYPES } from '@/core/constants/inputs';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import type { Place } from '../types';
import type { Places } from './usePlaces';

interface Props {
  label: string;
  places: Places;
  value?: Place;
  validation?: FieldValidation;
  onChange: (place?: Place) => void;
}

const SHEET = { snapPoints: ['80%'] };

/** A province or a city, picked from the bank's list. */
export const PlaceField = ({
  label,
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
        modalData={{ type: INPUT_TYPES.SELECTIVE, title: label, data: list, modalProps: SHEET }}
        onPress={(place) => typeof place === 'object' && onChange(place)}
        getModaRef={setSheet}
      />
    </>
  );
};
