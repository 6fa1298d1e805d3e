import type { DestinationGroup } from '@/core/types/contact';
import { withContacts } from './groups';

/** What can be done with a saved destination. */
export const ACTIONS_OPTIONS = ['پرداخت اتومات', 'ویرایش عنوان', 'حذف', 'انصراف'] as const;

/** The filters for the list of saved destinations, with their labels. */
const FILTER_ITEM_VALUE = {
  ALL: { value: 'ALL', label: 'همه' },
  CARD: { value: 'CARD', label: 'به کارت' },
  DEPOSIT: { value: 'DEPOSIT', label: 'به سپرده' },
  IBAN: { value: 'IBAN', label: 'به شبا' },
} as const;

export const TAG_VALUES = Object.values(FILTER_ITEM_VALUE);

type Chip = (typeof TAG_VALUES)[number];

export const generateCheckBoxData = (chips: readonly Chip[], checkedAt = 0) =>
  chips.map(({ value, label }, id) => ({ id, value, label, checked: id === checkedAt }));

/** The filters, with `wanted` selected. This works only for cards and deposits; any other value selects "all". */
export function setTagValues(wanted: Chip['value'], chips: readonly Chip[]) {
  const kind = wanted === 'CARD' || wanted === 'DEPOSIT' ? wanted : 'ALL';
  const checkedAt = chips.findIndex(({ value }) => value === kind);
  return { kind, rows: generateCheckBoxData(chips, checkedAt) };
}

export const sortBasedOnTag = (groups: DestinationGroup[], kind: Chip['value']) =>
  withContacts(groups, ({ data }) => data.filter(({ contactType }) => kind === 'ALL' || contactType === kind));
