import type { Examples } from '@/core/navigation/screenExamples';

const selectedTemplate = { id: 1, image: '/gifts/cake.png', animation: '/gifts/cake.json', animationType: 'json' };
const gif = { id: 2, image: '/gifts/balloons.png', animation: '/gifts/balloons.gif', animationType: 'gif' };
const phoneNumber = '09120000016';

export const examples: Examples = {
  giftListAnimations: [undefined],
  giftGetPhoneNumber: [{ selectedTemplate }],
  giftGiftAmountAndText: [{ selectedTemplate, phoneNumber }],
  giftConfirm: [{ selectedTemplate, phoneNumber, giftText: 'تولدت مبارک!', giftAmount: '2000000' }],
  giftReceipt: [
    {
      receiptDetail: {
        status: 'PENDING',
        amount: 2_000_000,
        presentActivationCode: 'k7m2p',
        presentReceiverPhoneNumber: phoneNumber,
        presentTemplate: gif,
      },
    },
    { receiptDetail: { status: 'UNKNOWN' } },
  ],
  giftHistory: [undefined, { screen: 'giftReceivedHistory' }],
};
