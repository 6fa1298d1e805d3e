import { securePassword } from '@/core/util/password';

export type Flaw = 'weak' | 'different';

/** Why a new password isn't accepted. The repeated password is compared only once the first is strong enough. */
export const flawOf = (password: string, repeated: string, pattern?: string): Flaw | undefined => {
  if (!securePassword(password, pattern)) return 'weak';
  return password === repeated ? undefined : 'different';
};

export const WEAK_PASSWORD = ['خطا', 'رمز شما با الگوی ذکر شده مطابقت ندارد.'] as const;
