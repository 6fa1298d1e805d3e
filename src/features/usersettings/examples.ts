/*
 * Lists sample route params for the screens here, where undefined opens a screen without any.
 */
import type { Examples } from '@/core/navigation/screenExamples';

export const examples: Examples = {
  ChangeNumber: [undefined],
  feedback: [{ title: 'نظر شما', body: 'تاورو را چطور بهتر کنیم؟' }],
  notifications: [undefined, { uniqueId: 'm2' }],
  profile: [undefined],
  referralCode: [undefined],
  settings: [undefined],
};
