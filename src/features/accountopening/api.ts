import { CITIES, DEPOSIT_GROUP_VALIDATION, PROVINCES } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import type { Id } from '@/core/types/common';

type Places = { id: Id; name?: string }[];

export const CustomerDefinitionApi = {
  getProvinces: () => HttpService.get<Places>(PROVINCES),
  getCities: (params: { provinceId: Id }) => HttpService.get<Places>(CITIES, { params }),
  validateDepositGroup: (key: string) =>
    HttpService.get<{ valid?: boolean; label?: string } | undefined>(DEPOSIT_GROUP_VALIDATION, { params: { key } }),
};
