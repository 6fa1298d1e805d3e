import { required } from '@/core/util/FormValidatorUtil';
import { cardSecretRules } from '@/features/cardaccounts';

export const cardTransferValidator = [required('ccv2', ''), ...cardSecretRules];
