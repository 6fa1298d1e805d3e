import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { RenameSheet, type SheetHandle } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import type { Contact } from '@/core/types/contact';
import { TransferApi } from '../api';
import { cancelAutoTransfer } from '../automatic/cancelAutoTransfer';
import { SetupSheet } from '../automatic/SetupSheet';
import { groupOf } from './groups';
import { ACTIONS_OPTIONS } from './kinds';
import { ModalActions, type ActionRow } from './ModalActions';
import type { Book } from './useBook';

const [, RENAME, DELETE] = ACTIONS_OPTIONS;

export interface ContactActionsHandle {
  open(contact: Contact): void;
}

interface Props {
  ref: Ref<ContactActionsHandle>;
  book: Book;
}

/** What can be done with a saved destination. */
export const ContactActions = ({ ref, book }: Props) => {
  const [contact, setContact] = useState<Contact>();
  const menu = useRef<SheetHandle>(null);
  const renaming = useRef<SheetHandle>(null);
  const setup = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => ({
    open: (chosen) => {
      setContact(chosen);
      menu.current?.present();
    },
  }));

  // The customer's own accounts are in the same list, but aren't saved destinations.
  const id = contact && !groupOf(book.groups ?? [], contact)?.mySelf ? contact.id : undefined;
  const automaticId = contact?.contactType === CONTACT_TYPE.card ? undefined : contact?.automaticTransfer?.id;

  const editContact = (title: string) => {
    if (!contact || id === undefined) return showToast('عملیات ناموفق', 'امکان ویرایش این شماره نیست.');
    book.change({ contact, becomes: { title } }, TransferApi.updateContacts({ ...contact, title }, id));
    renaming.current?.dismiss();
  };

  const deleteContact = () => {
    if (!contact || id === undefined) return showToast('عملیات ناموفق', 'امکان حذف این شماره نیست.');
    book.change({ contact, becomes: null }, TransferApi.deleteContacts(id));
  };

  const automaticRows = (transferId: Id): ActionRow[] => [
    {
      title: 'ویرایش پرداخت خودکار',
      icon: 'EditBillDirectDebit',
      action: () => setup.current?.present(),
      permission: PERMISSION_KEYS.CREATE_AUTOMATIC_TRANSFER,
    },
    {
      title: 'حذف پرداخت خودکار',
      icon: 'RemoveBillDirectDebit',
      action: () => cancelAutoTransfer(transferId),
      final: true,
      permission: PERMISSION_KEYS.CANCEL_AUTOMATIC_TRANSFER,
    },
  ];

  const rows: ActionRow[] = [
    ...(automaticId === undefined ? [] : automaticRows(automaticId)),
    { title: RENAME, icon: 'Edit', action: () => renaming.current?.present() },
    { title: DELETE, icon: 'Delete', action: deleteContact, final: true },
  ];

  return (
    <>
      <ModalActions sheet={menu} title={contact?.title} subtitle={contact?.number} data={rows} />
      <RenameSheet
        sheet={renaming}
        title={RENAME}
        description="عنوان سپرده، کارت و یا شبا را ویرایش کنید."
        label="عنوان"
        placeholder="عنوان را تغییر دهید."
        maxLength={50}
        titleValue={contact?.title ?? ''}
        onSave={editContact}
      />
      {id !== undefined && automaticId !== undefined && (
        <SetupSheet key={id} sheet={setup} contactId={id} subtitle={contact?.title || contact?.number} />
      )}
    </>
  );
};
