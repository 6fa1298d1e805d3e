import { recordsIn } from '@/core/util/records';
import type { GiftCategory, GiftTemplate } from '../types';

export const chipsOf = (categories: readonly GiftCategory[]) =>
  categories.map(({ name, title, icon, enabled }, index) => ({
    id: name,
    value: name,
    title,
    icon: icon ?? '',
    disabled: enabled !== true,
    selected: index === 0,
  }));

export const textsOf = (categories: readonly GiftCategory[]) =>
  Object.fromEntries(categories.map(({ name, texts }) => [name, texts ?? []]));

/**
 * The designs of the chosen category. `undefined`: nothing has been chosen yet, so it is the first category. `null`:
 * the customer has unselected it, so all are shown.
 */
export function designsOf(categories: readonly GiftCategory[], chosen: string | null | undefined): GiftTemplate[] {
  const wanted = chosen === undefined ? categories[0]?.name : chosen;
  const wantsAll = wanted === null || wanted === 'all';
  return categories
    .filter(({ name, enabled }) => (wantsAll ? enabled === true : name === wanted))
    .flatMap(({ name, templates }) => recordsIn(templates).map((design) => ({ ...design, subType: name })));
}
