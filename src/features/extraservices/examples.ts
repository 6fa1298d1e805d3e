/*
 * Holds sample route params, as a list for each screen name with one entry per case. Undefined
 * stands for opening a screen without params, and an entry may also be an async function that
 * builds its params when called. The deposit and the car are shared constants, so that they recur
 * unchanged in the samples of several screens.
 */
import type { Examples } from '@/core/navigation/screenExamples';
import { transferCalls } from '@/core/net/transferCalls';
import { offenceListOf } from './driving/offences/listData';

const deposit = { title: 'سپرده جاری', accountNumber: '0100000001005' };
const phoneNumbers = [{ phoneNumber: '09120000001', color: 'GREEN' }];
const car = { plateNumber: '123334567', phoneNumber: '09120000001', depositId: 1 };
const offence = { type: 'توقف ممنوع', date: '1405/09/02', price: 900_000, billId: 1234567890, paymentId: 90000112 };

/**
 * Several lists cover both branches of a screen, such as offences with one bill and with none, or
 * a fund with and without the sejami flag. The entry of tesmoConfirmation is a function because
 * its account number has to be awaited from the TESMO resource; it assumes that there is at least
 * one favourite item.
 */
export const examples: Examples = {
  drivingNegativePoint: [undefined],
  drivingOffences: [undefined],
  drivingOffencesInquiry: [undefined, { data: car }],
  drivingOffencesList: [
    offenceListOf({ bills: [offence], totalAmount: offence.price }, car),
    offenceListOf({ bills: [] }, car),
  ],
  drivingRiskPoint: [undefined],
  investmentFund: [undefined],
  investmentFundDetail: [{ dsCode: 10915, title: 'صندوق نیلاوند' }],
  investmentRegister: [{ dsCode: 11420, title: 'صندوق زرین', sejami: true }, { dsCode: 11420 }],
  investmentRequests: [{ dsCode: 10915 }],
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
