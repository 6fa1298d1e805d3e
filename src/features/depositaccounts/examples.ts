import type { Examples } from '@/core/navigation/screenExamples';
import { DepositsApi } from './api';

const firstDeposit = async () => ({
  accountNumber: (await DepositsApi.getDeposits()).data.favoriteItems[0]?.accountNumber ?? '',
});

export const examples: Examples = {
  blockList: [
    async () => ({
      ...(await firstDeposit()),
      blockList: [{ amount: 600_000, description: 'وثیقه', timestamp: 1_750_000_000_000 }],
    }),
    async () => ({ ...(await firstDeposit()), blockList: [] }),
  ],
  depositDetail: [firstDeposit],
  inquiryIban: [{ title: 'استعلام شبا' }],
};
