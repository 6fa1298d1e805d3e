export { TagsApi, TransactionsApi } from './api';
export { outcomeOf, stateOf } from './outcome';
export { changeSourceFormat } from './receipt/parties';
export { AddTagButton } from './tags/AddTagButton';
export { Tag } from './tags/Tag';
export type { AutomaticTransferRequest } from './types';
