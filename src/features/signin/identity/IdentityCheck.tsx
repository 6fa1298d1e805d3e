import { Suspense } from 'react';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { IdentityCheckProps } from './types';

const Check = lazyScreen(() => import('./LoginAuthenticationContainer'));

/**
 * Asks the customer to prove who they are, in a sheet that opens by itself over the password step. Draw it only for a
 * customer who owes that proof: few do, so its code is loaded with it.
 */
export const IdentityCheck = (props: IdentityCheckProps) => (
  <Suspense>
    <Check {...props} />
  </Suspense>
);
