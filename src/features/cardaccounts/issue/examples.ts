import type { Examples } from '@/core/navigation/screenExamples';
import { depositCalls } from '@/core/net/depositCalls';

const giftCard = { id: 31, title: 'بادکنک', imageUrl: '/card-balloons.png', sentences: [{ title: 'تولدت مبارک' }] };
const gift = { giftCard, giftCardAmounts: [1_000_000, '2000000'], giftCardText: ' تولدت مبارک' };
const previewInfo = {
  deposit: '0200022222227',
  postalCode: '1234567890',
  province: { id: 1, title: 'تهران' },
  city: { id: 101, title: 'تهران' },
  address: 'خیابان بهار',
  no: '7',
  unit: '2',
  wage: 150_000,
};

export const issueExamples: Examples = {
  issueCard: [undefined],
  issueCards: [undefined, { cardType: 'MIRVO_CARD', deposits: { favoriteItems: [], otherItems: [] } }],
  issueGiftCard: [undefined],
  giftTypeCardSelection: [{ props: {} }],
  giftCardText: [gift],
  giftCardAmount: [gift],
  giftCardAddress: [
    async () => {
      const [deposit] = (await depositCalls.getDeposits()).data.favoriteItems;
      return { ...gift, giftCardAmount: 1_000_000, deposit: deposit?.accountNumber ?? '' };
    },
  ],
  issuedCardPreview: [
    { previewInfo },
    {
      ...gift,
      type: 'GIFT_CARD',
      giftCardAmount: 1_000_000,
      previewInfo: { ...previewInfo, selectedTemplate: giftCard },
    },
  ],
};
