import { lazyScreen } from '@/core/navigation/lazyScreen';

export { CardsApi } from './api';

export const CardFormSheet = lazyScreen(() => import('./form/CardFormSheet'));
