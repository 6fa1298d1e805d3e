import { ActivityIndicator } from 'react-native';
import {
  ChoiceField,
  CustomText,
  DataList,
  ErrorWidgetContainer,
  TourGuideAuxiliaryStep,
  type DataListRow,
} from '@/components';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import type { IconName } from '@/theme/icons';

interface Props<Row> {
  label: string;
  icon: IconName;
  testID: string;
  tourElement: string;
  value?: string;
  disabled: boolean;
  validation: FieldValidation;
  sheetTitle: string;
  sheetSubtitle?: string;
  rows: Row[];
  /** The state of loading the rows. */
  load?: { loading: boolean; failed: boolean; reload: () => unknown };
  /** Called without a row when the field is cleared. */
  onChange: (row?: Row) => void;
}

/** A field in which one of a mobile operator's offers is chosen. */
export const OfferField = <Row extends DataListRow>({
  tourElement,
  disabled,
  rows,
  load,
  onChange,
  ...field
}: Props<Row>) => {
  const isLoading = !!load?.loading;
  const hasFailed = !!load?.failed && !isLoading;
  const reload = () => void load?.reload();

  const offers = (choose: (row: Row) => void) => {
    if (rows.length) return <DataList data={rows} firstSection={5} secondSection={3} separate onPress={choose} />;
    if (isLoading) return <ActivityIndicator aria-label="لطفا صبر کنید" color={Colors.primary} />;
    if (hasFailed) return <ErrorWidgetContainer missing="فهرست" getData={reload} style={Common.noShadow} />;
    return <CustomText textMessage="موردی برای انتخاب وجود ندارد." color={Colors.lightDark} centred />;
  };

  return (
    <TourGuideAuxiliaryStep elementName={tourElement}>
      <ChoiceField<Row>
        {...field}
        indicator
        disable={disabled}
        onOpen={hasFailed ? reload : undefined}
        onChoose={onChange}
        hasClose
        clear={() => onChange()}
        button={!disabled}
        loading={isLoading}
        responseError={hasFailed}
        onButtonInput={reload}
      >
        {offers}
      </ChoiceField>
    </TourGuideAuxiliaryStep>
  );
};
