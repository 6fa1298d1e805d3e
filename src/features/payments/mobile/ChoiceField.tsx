import { useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import {
  CommonInput,
  CustomText,
  DataList,
  DetailHeader,
  ErrorWidgetContainer,
  NewModalSheet,
  TourGuideAuxiliaryStep,
  type DataListRow,
  type SheetHandle,
} from '@/components';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';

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
  /** The load that brings the rows. */
  load?: { loading: boolean; failed: boolean; reload: () => unknown };
  /** Without a row, the field was cleared. */
  onChange: (row?: Row) => void;
}

/** A field that is filled from a list in a sheet. */
export const ChoiceField = <Row extends DataListRow>({
  tourElement,
  disabled,
  sheetTitle,
  sheetSubtitle,
  rows,
  load,
  onChange,
  ...input
}: Props<Row>) => {
  const sheet = useRef<SheetHandle>(null);
  const dismiss = () => sheet.current?.dismiss();
  const isLoading = !!load?.loading;
  const hasFailed = !!load?.failed && !isLoading;
  const reload = () => void load?.reload();

  const open = () => {
    if (hasFailed) reload();
    sheet.current?.present();
  };

  const pick = (row: Row) => {
    onChange(row);
    dismiss();
  };

  const content = () => {
    if (rows.length) return <DataList data={rows} firstSection={5} secondSection={3} separate onPress={pick} />;
    if (isLoading) return <ActivityIndicator aria-label="لطفا صبر کنید" color={Colors.primary} />;
    if (hasFailed) return <ErrorWidgetContainer getData={reload} style={styles.flat} />;
    return <CustomText textMessage="موردی برای انتخاب وجود ندارد." color={Colors.lightDark} textStyle={styles.none} />;
  };

  return (
    <>
      <TourGuideAuxiliaryStep elementName={tourElement}>
        <CommonInput
          {...input}
          pressable
          disable={disabled}
          onPress={open}
          hasClose
          clear={() => onChange()}
          showErrorMessage={input.validation.isInvalid}
          button={!disabled}
          loading={isLoading}
          responseError={hasFailed}
          onButtonInput={reload}
        />
      </TourGuideAuxiliaryStep>
      <NewModalSheet
        ref={sheet}
        snapPoints={['55%', '70%']}
        scrollable
        contentContainerStyle={styles.content}
        headerComponent={<DetailHeader title={sheetTitle} subtitle={sheetSubtitle} onClose={dismiss} />}
      >
        {content()}
      </NewModalSheet>
    </>
  );
};

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium },
  flat: { boxShadow: 'none' },
  none: { textAlign: 'center' },
});
