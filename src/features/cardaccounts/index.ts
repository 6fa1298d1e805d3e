import { lazyScreen } from '@/core/navigation/lazyScreen';

export { CardsApi } from './api';
export { IssueCardItems } from './issue/chooser/IssueCardItems';
export { CVV2_INPUT, EXPIRY_INPUT, SECRET_INPUT } from './secrets/inputs';
export { useCardSecrets, type CardSecrets } from './secrets/useCardSecrets';
export { validators as cardSecretRules } from './secrets/validators';

export const CardFormSheet = lazyScreen(() => import('./form/CardFormSheet'));
export const IssueCardActions = lazyScreen(() => import('./issue/chooser/IssueCardActions'));
