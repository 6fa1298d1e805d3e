import { recordsIn } from '@/core/util/records';
import type { TypeInquiry } from './types';

export const depositsIn = (inquiry: TypeInquiry | undefined) => ({
  favoriteItems: recordsIn(inquiry?.favoriteDeposits),
  otherItems: recordsIn(inquiry?.otherDeposits),
});
