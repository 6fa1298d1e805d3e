import { ActivityIndicator } from 'react-native';
import { DataList } from '@/components/datalist/DataList';
import { ErrorWidgetContainer } from '@/components/empty/ErrorWidgetContainer';
import { ChoiceField } from '@/components/input/ChoiceField';
import type { Id } from '@/core/types/common';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { Colors } from '@/theme/colors';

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

/** A field for a province or a city, which is chosen from the bank's list. */
export const PlaceField = ({ places: { list, loading, failed, reload }, value, onChange, ...field }: Props) => {
  const canRetry = failed && !loading;
  const retry = () => void reload();
  return (
    <ChoiceField<Place>
      {...field}
      icon="Location"
      isRequiered
      value={value?.title}
      snapPoints={['80%']}
      onOpen={canRetry ? retry : undefined}
      onChoose={onChange}
      disable={!list.length && !canRetry}
      button
      loading={loading}
      responseError={canRetry}
      onButtonInput={retry}
      hasClose
      clear={() => onChange(undefined)}
    >
      {(choose) => {
        if (loading) return <ActivityIndicator aria-label="لطفا صبر کنید" color={Colors.primary} />;
        if (canRetry) return <ErrorWidgetContainer missing="فهرست" getData={retry} />;
        return <DataList data={list} onPress={choose} />;
      }}
    </ChoiceField>
  );
};
