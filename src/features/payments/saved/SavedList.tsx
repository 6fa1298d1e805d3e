import { Fragment, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, ErrorWidgetContainer, FlatListHeader, RenameSheet, type SheetHandle } from '@/components';
import { CONTACT_TYPE, type ContactType } from '@/core/constants/transfers';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { ROUND, SIXTEEN_X } from '@/theme/sizes';
import { cleanNumber } from '../cleanNumber';
import { ModalActions, type ItemAction } from '../directdebit/ModalActions';
import type { SavedContact } from '../types';
import { SavedRow, SavedRowSkeleton, type SavedLook } from './SavedRow';
import type { SavedItems } from './useSavedItems';

interface Props {
  saved: SavedItems;
  title: string;
  /** What one item is called in the sheet that renames it. */
  entityName: string;
  lookOf: (item: SavedContact) => SavedLook;
  onItem: (number: string, item: SavedContact) => void;
  /** Shows a plus button in the title row. */
  add?: { label: string; onPress: () => void };
  /** Shown if the list is empty. */
  empty?: ReactNode;
  hasDirectDebits?: boolean;
}

/** The other types' numbers aren't of digits alone, or are read by the page that shows them. */
const WITH_CLEAN_NUMBERS: readonly ContactType[] = [CONTACT_TYPE.bill, CONTACT_TYPE.phone, CONTACT_TYPE.package];

const readable = (item: SavedContact) => ({
  ...item,
  number: WITH_CLEAN_NUMBERS.includes(item.contactType) ? cleanNumber(item) : String(item.number),
});

/** A card with saved items, which can be used, renamed and deleted. */
export const SavedList = ({ saved, title, entityName, lookOf, onItem, add, empty, hasDirectDebits }: Props) => {
  const { items, failed, reload } = saved;
  const actionSheet = useRef<SheetHandle>(null);
  const renameSheet = useRef<SheetHandle>(null);
  const [pressed, setPressed] = useState<SavedContact>();
  // The list may be loaded again while the item's sheet is open. The sheet then shows the new item, which may have got
  // a direct debit.
  const chosen = items?.find(({ id }) => id === pressed?.id) ?? pressed;

  const actions: ItemAction<SavedContact>[] = [
    { id: 'rename', title: 'ویرایش عنوان', icon: 'Edit', action: () => renameSheet.current?.present() },
    { id: 'delete', title: 'حذف', icon: 'Delete', action: saved.remove, final: true },
  ];

  const rename = (newTitle: string) => {
    renameSheet.current?.dismiss();
    if (chosen) void saved.rename(chosen, newTitle);
  };

  // If the row shows something else in place of the number, such as a plate, the customer wouldn't recognise the item
  // by its `number`.
  const shown = chosen && readable(chosen);
  const shownLook = shown && lookOf(shown);
  const shownNumber = shownLook?.customSubtitle ? shownLook.subtitle : shown?.number;

  const card = (
    <View style={[Common.shadow, styles.card]}>
      <FlatListHeader
        title={title}
        marginLeft={0}
        hasSecondSection={!!add && !!items}
        hasIcon
        iconName="PlusLine"
        accessibilityLabel={add?.label}
        onPress={add?.onPress}
        style={styles.heading}
      />
      {!items && <SavedRowSkeleton />}
      {items?.length === 0 && empty}
      {items?.map(readable).map((item, index) => (
        <Fragment key={item.id}>
          {index > 0 && <Divider left={SIXTEEN_X.third} />}
          <SavedRow
            item={item}
            look={lookOf(item)}
            onPress={() => onItem(item.number, item)}
            onMore={() => {
              setPressed(items[index]);
              actionSheet.current?.present();
            }}
          />
        </Fragment>
      ))}
    </View>
  );

  // The sheets stay mounted even if the list is empty or fails: the customer may be typing in one.
  return (
    <View>
      {!items && failed ? <ErrorWidgetContainer missing={title} getData={() => void reload()} /> : card}
      <ModalActions
        ref={actionSheet}
        item={chosen}
        title={chosen?.title || shownNumber}
        subtitle={chosen?.title ? shownNumber : undefined}
        data={actions}
        extraActions={hasDirectDebits}
      />
      <RenameSheet
        sheet={renameSheet}
        title={`ویرایش عنوان ${entityName}`}
        description={`عنوان ${entityName} منتخب را ویرایش کنید.`}
        label={`عنوان ${entityName}`}
        placeholder={`عنوان ${entityName} را تغییر دهید.`}
        titleValue={chosen?.title ?? ''}
        onSave={rename}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: ROUND.medium, backgroundColor: Colors.light },
  heading: { marginBottom: 0 },
});
