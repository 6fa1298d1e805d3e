import { securePassword } from '@/core/util/password';

export type Flaw = 'weak' | 'different';

/** What keeps a new password from being taken. That it is typed twice the same counts only once it is strong enough. */
export const flawOf = (password: string, repeated: string, pattern?: string): Flaw | undefined => {
  if (!securePassword(password, pattern)) return 'weak';
  return password === repeated ? undefined : 'different';
};

export const WEAK_PASSWORD = ['خطا', 'رمز شما با الگوی ذکر شده مطابقت ندارد.'] as const;
