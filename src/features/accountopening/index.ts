import { lazyScreen } from '@/core/navigation/lazyScreen';

export type { GroupCode } from './form/DepositGroup';
export { useCities, useProvinces } from './form/usePlaces';

export const DepositGroup = lazyScreen(async () => ({ default: (await import('./form/DepositGroup')).DepositGroup }));
export const OpeningDeposit = lazyScreen(async () => ({
  default: (await import('./card/OpeningDeposit')).OpeningDeposit,
}));
