import { DEPOSIT_GROUP_VALIDATION } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';

export const CustomerDefinitionApi = {
  validateDepositGroup: (key: string) =>
    HttpService.get<{ valid?: boolean; label?: string } | undefined>(DEPOSIT_GROUP_VALIDATION, { params: { key } }),
};
