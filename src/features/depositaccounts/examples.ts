import type { Examples } from '@/core/navigation/screenExamples';
import { DepositsApi } from './api';
import { depositDataOf } from './opening/products';

const firstDeposit = async () => ({
  accountNumber: (await DepositsApi.getDeposits()).data.favoriteItems[0]?.accountNumber ?? '',
});

const product = (index: number) => async () => ({
  depositData: depositDataOf((await DepositsApi.getaccountOpening()).data?.[index] ?? { id: 0 }),
});

export const examples: Examples = {
  blockList: [firstDeposit],
  depositDetail: [firstDeposit],
  depositTypes: [undefined, { subType: ['none'] }],
  inquiryIban: [{ title: 'استعلام شبا' }],
  newDeposit: [product(0), product(2)],
  openDepositReceipt: [
    {
      transferDetails: {
        accountNumber: '0200077777773',
        fullName: 'سارا محمدی',
        doTime: '1750000000000',
        chargeAmount: 250_000,
        depositDetail: { canBeWithDrawable: true, withdrawable: false },
      },
    },
  ],
  signature: [firstDeposit],
};
