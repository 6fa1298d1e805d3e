import { transferCalls } from '@/core/net/transferCalls';

export const TransferApi = {
  ...transferCalls,
};
