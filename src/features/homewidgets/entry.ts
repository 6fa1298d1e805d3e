export { SortEachWidget } from './arrange/SortEachWidget';
export { SortCard, SortDeposit } from './arrange/SortFavorites';
export { SortWidget } from './arrange/SortWidget';
