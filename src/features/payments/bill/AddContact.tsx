/*
 * Collects the number and the title of a new bill in a sheet and hands them to the caller to be
 * saved. The parent opens it through the ref with a bill type, which starts an empty draft.
 * `Fields` shows that draft and sends back partial changes, whether typed or scanned. Saving first
 * validates the number, then waits for `onSave`, and closes the sheet only once that has
 * succeeded.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionHeader, CommonInput, CustomText, NewModalSheet, type SheetHandle } from '@/components';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { toasts } from '@/core/toast';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { BillKind, NewContact } from '../types';
import { BillIdField } from './BillIdField';
import { billPaymentValidator } from './identifiers';
import { subTypeOf } from './kinds';
import { useBillScanner } from './useBillScanner';

export const ADD_BILL = 'افزودن قبض جدید';

/**
 * The type is set when the sheet opens. `validation` belongs to the present `number` only, so the
 * two change together.
 */
interface Draft {
  billType: BillKind;
  title: string;
  number: string;
  validation?: FieldValidation;
}

/** Mounted only while the sheet is open, so that the camera runs only then. */
const Fields = ({ draft, onChange }: { draft: Draft; onChange: (changed: Partial<Draft>) => void }) => {
  // Clears the result of the last check too, or the field would go on showing a message about the
  // number that was replaced.
  const changeNumber = (number: string) => onChange({ number, validation: undefined });
  const onRead = (number: string) => {
    // The scanner's toast would cover the "ذخیره" button, and the field now shows the number anyway.
    toasts.hide();
    changeNumber(number);
  };
  // While there is a scanner, it takes the place of the whole form. The draft lives in the parent,
  // so a title typed earlier is still there afterwards.
  const { scan, scanner } = useBillScanner({ hasPayId: false, explains: false, onRead });
  if (scanner) return <View style={styles.scanner}>{scanner}</View>;
  return (
    <View style={styles.fields}>
      <CustomText role="heading" textMessage={ADD_BILL} fontSize={FontSize.large} centred />
      <CommonInput
        label="عنوان قبض"
        placeholder="عنوان قبض را وارد کنید"
        hasIcon={false}
        maxLength={30}
        value={draft.title}
        onChangeText={(title) => onChange({ title })}
        hasClose
      />
      <BillIdField
        billType={draft.billType}
        value={draft.number}
        onChange={changeNumber}
        onScan={scan}
        validation={draft.validation}
      />
    </View>
  );
};

export interface AddContactHandle {
  /** Opens the empty form for a bill of this type. */
  present(billType: BillKind): void;
}

interface Props {
  ref: Ref<AddContactHandle>;
  billTypes: readonly BillKind[];
  /** If it rejects, the sheet stays open with what was typed. */
  onSave: (contact: NewContact) => Promise<void>;
}

/** The sheet in which a new bill is saved. */
export const AddContact = ({ ref, billTypes, onSave }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  // Undefined until the first `present`, and until then no fields are drawn.
  const [draft, setDraft] = useState<Draft>();
  // Works on the latest draft, so two changes in a row don't undo each other. Without a draft it
  // does nothing.
  const change = (changed: Partial<Draft>) => setDraft((before) => before && { ...before, ...changed });
  const dismiss = () => sheet.current?.dismiss();

  // Each opening replaces the whole draft, so nothing typed for an earlier bill comes back.
  useImperativeHandle(ref, () => ({
    present: (billType) => {
      setDraft({ billType, title: '', number: '' });
      sheet.current?.present();
    },
  }));

  // While this runs, `isSaving` blocks the back button, the downward swipe, a press outside the
  // sheet and changes to the draft.
  const [save, isSaving] = useLockedRequest(async () => {
    if (!draft) return;
    const { billType, number, title } = draft;
    const result = billPaymentValidator.validate({ billId: number, type: billType.id, types: billTypes });
    // Stored before the validity check, so that the field can show the message when saving stops
    // here.
    change({ validation: result.billId });
    if (!result.isValid) return;
    const subType = subTypeOf(billType);
    // The title is optional: " Home " is sent as "Home", and one made only of spaces as undefined.
    await onSave({ contactType: CONTACT_TYPE.bill, number, owner: null, subType, title: title.trim() || undefined });
    // Not reached if `onSave` rejects, which is what keeps the sheet open.
    dismiss();
  });

  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={['100%']}
      scrollable
      accessibilityLabel={ADD_BILL}
      backHandler={!isSaving}
      enablePanDownToClose={!isSaving}
      pressBehavior={isSaving ? 'none' : 'close'}
      contentContainerStyle={styles.content}
      headerComponent={<ActionHeader save loading={isSaving} onSave={() => void save()} onCancel={dismiss} />}
    >
      {/* What is changed during the request wouldn't be saved. */}
      {draft && <Fields draft={draft} onChange={(changed) => !isSaving && change(changed)} />}
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  scanner: { flex: 1, minHeight: 400 },
  fields: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
});
