import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DataList } from '@/components/datalist/DataList';
import { Calender } from '@/components/date/Calender';
import { Loading } from '@/components/lottie/Loading';
import { ActionHeader } from '@/components/sheet/ActionHeader';
import { DetailHeader } from '@/components/sheet/DetailHeader';
import { NewModalSheet } from '@/components/sheet/NewModalSheet';
import type { SheetHandle } from '@/components/sheet/types';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Draft, FormData, ModalData } from './modalData';

interface Props<Value, Item> {
  modalData?: ModalData<Value, Item>;
  /** Called with a day as text, a row, or the value of the template; with undefined if a form in the sheet is empty. */
  onPress?: (value: Value | string | undefined, item?: Item) => void;
  /** Called when the customer has closed the sheet without choosing anything. */
  closeModal?: () => void;
  getModaRef?: (handle: SheetHandle) => void;
  loading?: boolean;
}

/** The single sheet of a form page, in which the customer chooses the values of its fields. */
export const ModalBase = <Value = string, Item = undefined>({
  modalData = {},
  onPress,
  closeModal,
  getModaRef,
  loading = false,
}: Props<Value, Item>) => {
  const { title, subtitle, inputName, modalProps } = modalData;
  const sheet = useRef<SheetHandle>(null);
  // What the form in the sheet has reported last. It is kept after the sheet has closed, but never used for another
  // field.
  const held = useRef<{ inputName?: string; template: FormData<Value>['CustomTemplate']; draft: Draft<Value> }>(null);

  const pick = (value: Value | string | undefined, item?: Item) => {
    onPress?.(value, item);
    sheet.current?.dismiss();
  };
  const cancel = () => {
    sheet.current?.dismiss();
    closeModal?.();
  };
  const confirm = ({ CustomTemplate }: FormData<Value>) => {
    const isOwn = held.current?.template === CustomTemplate && held.current.inputName === inputName;
    const { value, validateField }: Draft<Value> = (isOwn && held.current?.draft) || {};
    if (!validateField || validateField()) pick(value);
  };

  const body = () => {
    if (modalData.type === 'DATE')
      return (
        <Calender {...modalData} selectedDate={modalData.data} onDateSelect={pick} backgroundColor={Colors.light} />
      );
    if (modalData.type === 'SELECTIVE')
      return <DataList data={modalData.data} onPress={(row) => pick(row)} style={styles.list} />;
    if (modalData.type !== 'CUSTOM') return null;

    const { customProps, data, style } = modalData;
    const given = { ...customProps, data, style };
    if (modalData.detailsHeader) return <modalData.CustomTemplate key={inputName} {...given} onPress={pick} />;
    const template = modalData.CustomTemplate;
    return (
      <modalData.CustomTemplate
        key={inputName}
        {...given}
        onPress={(draft) => {
          held.current = { inputName, template, draft };
        }}
      />
    );
  };

  return (
    <NewModalSheet
      index={0}
      indicator={false}
      snapPoints={['70%']}
      scrollable={modalData.type === 'DATE' || modalData.type === 'SELECTIVE'}
      style={styles.sheet}
      headerComponent={
        modalData.type === 'CUSTOM' && !modalData.detailsHeader ? (
          <ActionHeader save saveLabel="تایید" onSave={() => confirm(modalData)} onCancel={cancel} />
        ) : (
          <DetailHeader title={title} subtitle={subtitle} onClose={cancel} />
        )
      }
      {...modalProps}
      getRef={(handle) => {
        sheet.current = handle;
        getModaRef?.(handle);
      }}
    >
      {body()}
      {loading && <Loading />}
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, overflow: 'hidden' },
  list: { margin: SPACE_AROUND.medium },
});
