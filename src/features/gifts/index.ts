import { lazyScreen } from '@/core/navigation/lazyScreen';

export const GiftModalActions = lazyScreen(() => import('./home/GiftModalActions'));
