import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ActionHeader, GrayButton, NewModalSheet, type SheetHandle } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';
import { SavedList } from '../saved/SavedList';
import type { SavedItems } from '../saved/useSavedItems';
import type { BillKind, SavedContact } from '../types';
import { ADD_BILL, AddContact, type AddContactHandle } from './AddContact';
import { BillMethods } from './BillMethods';
import { KIND } from './constants';
import { iconOf } from './kinds';

interface Props {
  title: string;
  saved: SavedItems;
  /** Undefined while they aren't loaded. No bill can be added then. */
  billTypes: readonly BillKind[] | undefined;
  /** The type of a new bill. Without it the customer is asked. */
  billType?: BillKind;
  onItem: (number: string, item: SavedContact) => void;
}

/** The saved bills with their direct debits, and a button that adds another. */
export const FrequentlyBills = ({ title, saved, billTypes, billType, onItem }: Props) => {
  const kindSheet = useRef<SheetHandle>(null);
  const form = useRef<AddContactHandle>(null);
  const add = () => (billType ? form.current?.present(billType) : kindSheet.current?.present());

  return (
    <>
      <SavedList
        title={title}
        entityName="قبض"
        saved={saved}
        lookOf={({ number, subType }) => ({ icon: iconOf(subType), subtitle: number })}
        onItem={onItem}
        hasDirectDebits
        add={billTypes && { label: ADD_BILL, onPress: add }}
        empty={
          <GrayButton
            label="اضافه کردن قبض جدید"
            icon="PlusLine"
            disabled={!billTypes}
            onPress={add}
            style={styles.inset}
          />
        }
      />
      <NewModalSheet
        ref={kindSheet}
        snapPoints={['45%', '60%']}
        scrollable
        accessibilityLabel="نوع قبض"
        contentContainerStyle={styles.kinds}
        headerComponent={<ActionHeader onCancel={() => kindSheet.current?.dismiss()} />}
      >
        <BillMethods
          types={billTypes?.filter(({ id }) => id !== KIND.paymentNumber)}
          onPress={(kind) => {
            kindSheet.current?.dismiss();
            form.current?.present(kind);
          }}
        />
      </NewModalSheet>
      <AddContact ref={form} billTypes={billTypes ?? []} onSave={saved.add} />
    </>
  );
};

const styles = StyleSheet.create({
  inset: { margin: SPACE_AROUND.medium },
  kinds: { padding: SPACE_AROUND.medium },
});
