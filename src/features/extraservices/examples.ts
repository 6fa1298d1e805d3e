import type { Examples } from '@/core/navigation/screenExamples';
import { transferCalls } from '@/core/net/transferCalls';

const deposit = { title: 'سپرده جاری', accountNumber: '0100000001005' };
const phoneNumbers = [{ phoneNumber: '09120000001', color: 'GREEN' }];

export const examples: Examples = {
  rankingOfIraniansContainer: [undefined],
  rankingOfIraniansFinal: [
    { data: { user: { gender: 'FEMALE' }, getGeneratedReportV2DTO: { score: { Score: { _text: '512' } } } } },
    { data: {} },
  ],
  rankingOfIraniansSendCode: [{ accountNumber: deposit.accountNumber }],
  selectDepositToActiveTesmo: [
    { deposit: { lastRequest: { expireDate: '2030-03-20' }, phoneNumbers, deposits: [{ deposit, phoneNumbers }] } },
  ],
  tesmo: [undefined, { reCharge: true }],
  tesmoConfirmation: [
    async () => ({
      mobileNum: '09120000001',
      accountNumber: (await transferCalls.getResource('TESMO')).data.favoriteItems[0]!,
      package: { id: 1, title: 'بسته ۶ ماهه', amount: 200_000, duration: 6 },
    }),
  ],
  tesmoInfo: [undefined],
};
