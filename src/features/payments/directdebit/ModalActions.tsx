import { useRef, useState } from 'react';
import { DataList, TitledSheet, type SheetRef } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import type { PermissionKeys } from '@/core/util/permissions';
import type { IconName } from '@/theme/icons';
import { MyBillsApi } from '../api';
import type { BillInquiry, DirectDebitSetup } from '../types';
import { BillDirectDebitForm, type DirectDebitFormHandle } from './BillDirectDebitForm';

interface SavedItem {
  id: Id;
  billInquiry?: BillInquiry | null;
}

export interface ItemAction<Item> {
  id: Id;
  title: string;
  icon: IconName;
  action: (item: Item) => unknown;
  permission?: PermissionKeys;
  disable?: boolean;
  final?: boolean;
}

interface Props<Item> {
  ref: SheetRef;
  item: Item | undefined;
  title?: string;
  subtitle?: string;
  data: readonly ItemAction<Item>[];
  /** For a saved bill: adds the actions for its direct debit at the top. */
  extraActions?: boolean;
}

/** The menu for a saved bill, a saved number or the bill of a direct debit. */
export const ModalActions = <Item extends SavedItem>({
  ref,
  item,
  title,
  subtitle,
  data,
  extraActions = false,
}: Props<Item>) => {
  const form = useRef<DirectDebitFormHandle>(null);
  // The form stays open after the menu has closed, when the parent may already have cleared or changed the item.
  const [contactId, setContactId] = useState<Id>('');

  const edit = ({ id, billInquiry }: Item) => {
    setContactId(id);
    form.current?.present(billInquiry);
  };

  const save = (setup: DirectDebitSetup) =>
    sendMoney(MyBillsApi.createBillInquiry({ ...setup, contactId }), {
      onAnswered: () => {
        form.current?.dismiss();
        showToast('موفقیت آمیز', 'پرداخت خودکار قبض ثبت شد.', 'info');
      },
      howToCheck: 'لطفا قبل از تکرار، در «قبض‌های من» بررسی کنید که پرداخت خودکار قبض ثبت شده است یا نه.',
      // The list below the form shows whether the direct debit was saved.
      onUnknown: () => form.current?.dismiss(),
    });

  const remove = ({ billInquiry }: Item) =>
    billInquiry &&
    sendMoney(MyBillsApi.deleteMyBillInquiry(billInquiry.id), {
      onAnswered: () => showToast('موفقیت آمیز', 'پرداخت خودکار قبض حذف شد.', 'info'),
      howToCheck: 'ممکن است پرداخت خودکار قبض حذف نشده باشد. لطفا آن را در «قبض‌های من» بررسی کنید.',
    });

  const { CREATE_BILL_INQUIRY, CANCEL_BILL_INQUIRY } = PERMISSION_KEYS;
  const directDebitActions: ItemAction<Item>[] = item?.billInquiry
    ? [
        {
          id: 'editDirectDebit',
          title: 'ویرایش پرداخت خودکار',
          icon: 'EditBillDirectDebit',
          permission: CREATE_BILL_INQUIRY,
          action: edit,
        },
        {
          id: 'removeDirectDebit',
          title: 'حذف پرداخت خودکار',
          icon: 'RemoveBillDirectDebit',
          permission: CANCEL_BILL_INQUIRY,
          action: remove,
          final: true,
        },
      ]
    : [
        {
          id: 'addDirectDebit',
          title: 'فعال‌سازی پرداخت خودکار',
          icon: 'BillDirectDebitNoColor',
          permission: CANCEL_BILL_INQUIRY,
          action: edit,
        },
      ];

  return (
    <>
      <TitledSheet {...{ ref, title, subtitle }} snapPoints={['50%']}>
        <DataList
          data={extraActions ? [...directDebitActions, ...data] : data}
          onPress={({ action }) => {
            if (!item) return;
            ref.current?.dismiss();
            action(item);
          }}
        />
      </TitledSheet>
      {extraActions && <BillDirectDebitForm ref={form} onPress={save} />}
    </>
  );
};
