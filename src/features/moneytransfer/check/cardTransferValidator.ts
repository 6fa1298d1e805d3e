import { cardSecretRules } from '@/features/cardaccounts';

export const cardTransferValidator = [
  { field: 'ccv2', method: 'isEmpty', validWhen: false, label: '', message: 'الزامی است.' } as const,
  ...cardSecretRules,
];
