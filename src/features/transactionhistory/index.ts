/*
 * Gathers what other features may import from this one. The three list components are loaded
 * through a dynamic `import` of `./statement`, while the other exports are bound directly.
 */
import { lazyScreen } from '@/core/navigation/lazyScreen';

export { TransactionsApi } from './api';
export { changeSourceFormat } from './receipt/parties';
export { AddTagButton } from './tags/AddTagButton';
export { Tag } from './tags/Tag';
export { TagColors } from './tags/TagColors';
export type { AutomaticTransferRequest } from './types';
export { ContactHeader } from './filter/ContactHeader';
export { TagsFilter, TagStrip } from './filter/TagsFilter';
export { useDays } from './statement/useDays';

// `lazyScreen` loses the type parameter of a component, so the type is given here.
export const DayList = lazyScreen(async () => ({
  default: (await import('./statement')).DayList,
})) as typeof import('./statement').DayList;
/**
 * The module has named exports, so the chosen one is handed over as `default`. Outside, the
 * container is called `TransactionsList`.
 */
export const TransactionsList = lazyScreen(async () => ({
  default: (await import('./statement')).TransactionsListContainer,
}));
export const TransactionsListTemplate = lazyScreen(async () => ({
  default: (await import('./statement')).TransactionsListTemplate,
}));
