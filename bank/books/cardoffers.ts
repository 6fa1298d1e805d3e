import { pathOfFace, type CardFace } from '../views/carddesigns';
import type { Card } from './cards';

/** A type of card that is ordered in the app and comes by post. */
export type Offer = {
  cardType: string;
  kind: NonNullable<Card['own']>['kind'];
  permission: string;
  wage: number;
  /** The only type of deposit to which the card can belong, and the product that opens such a deposit. */
  needs?: { code: string; subType: string; message: string };
  designs: { id: number; title: string; imageUrl: string; subType?: string }[];
  /** Its row in the app's list of cards, with the texts of its pages. */
  row: { title: string; [field: string]: unknown };
};

const design = (id: number, face: CardFace, title: string, subType?: string) => ({
  id,
  title,
  subType,
  imageUrl: pathOfFace(face),
});

const BY_POST = 'مشخصات را بررسی کنید. کارت با پست به دست شما می‌رسد.';
const ANY_DEPOSIT = 'کارت به این سپرده وصل و کارمزد احتمالی از آن برداشت می‌شود.';

export const OFFERS: Offer[] = [
  {
    cardType: 'MIRVO_CARD',
    kind: 'MIRVO_CARD',
    permission: 'create_mirvo_card_issue_request',
    wage: 500_000,
    needs: {
      code: '020',
      subType: '020',
      message: 'میروو کارت روی سپرده قرض‌الحسنه صادر می‌شود. نخست این سپرده را باز کنید و سپس کارت را درخواست دهید.',
    },
    designs: [design(11, 'branded', 'میروو')],
    row: {
      title: 'میروو کارت',
      subtitle: 'با هر خرید، بخشی از مبلغ به شما برمی‌گردد',
      iconPath: pathOfFace('branded'),
      topCard: true,
      tourGuideElementName: 'mirvoCard',
      firstPageTitle: 'صدور میروو کارت',
      firstPageInfo: 'با میروو کارت از فروشگاه‌های طرف قرارداد بازگشت وجه و امتیاز می‌گیرید.',
      confirmPageInfo: BY_POST,
    },
  },
  {
    cardType: 'HALDEN_CARD',
    kind: 'CASH_CARD',
    permission: 'create_halde_card_issue_request',
    wage: 400_000,
    designs: [design(21, 'pitch', 'هواداری')],
    row: {
      title: 'هالدن کارت',
      subtitle: 'کارت هواداران باشگاه هالدن',
      iconPath: pathOfFace('pitch'),
      topCard: true,
      tourGuideElementName: 'haldenCard',
      firstPageTitle: 'صدور هالدن کارت',
      firstPageInfo: 'با هر خرید با هالدن کارت، از باشگاه خود پشتیبانی می‌کنید.',
      depositDescUi: ANY_DEPOSIT,
      confirmPageInfo: BY_POST,
    },
  },
  {
    cardType: 'DEBIT_CARD',
    kind: 'CASH_CARD',
    permission: 'create_debit_card_issue_request',
    wage: 300_000,
    designs: [
      design(1, 'smile', 'لبخند'),
      design(2, 'night', 'شب دماوند'),
      design(3, 'tiles', 'کاشی'),
      design(4, 'desert', 'کویر'),
    ],
    row: {
      title: 'کارت نقدی',
      subtitle: 'برای خرید و برداشت، با طرح دلخواه شما',
      iconPath: pathOfFace('smile'),
      tourGuideElementName: 'debitCard',
      firstPageTitle: 'صدور کارت نقدی',
      depositDescUi: ANY_DEPOSIT,
      confirmPageInfo: BY_POST,
    },
  },
  {
    cardType: 'GIFT_CARD',
    kind: 'GIFT_CARD',
    permission: 'create_gift_card_issue_request',
    wage: 150_000,
    designs: [
      design(31, 'balloons', 'بادکنک', 'birthday'),
      design(32, 'cake', 'کیک', 'birthday'),
      design(33, 'hearts', 'دلدار', 'love'),
      design(34, 'together', 'پیوند', 'love'),
      design(35, 'rainbow', 'رنگین‌کمان', 'baby'),
      design(36, 'lullaby', 'لالایی', 'baby'),
      design(37, 'spring', 'نوروز', 'occasion'),
      design(38, 'yalda', 'یلدا', 'occasion'),
    ],
    row: {
      title: 'کارت هدیه',
      subtitle: 'با طرح، جمله و مبلغی که شما می‌خواهید',
      iconPath: pathOfFace('hearts'),
      tourGuideElementName: 'giftCard',
      firstPageTitle: 'صدور کارت هدیه',
      confirmPageInfo: 'مشخصات را بررسی کنید. مبلغ کارت هدیه و کارمزد آن از سپرده برداشت می‌شود و بازگشت ندارد.',
    },
  },
];

/** Cards that the app lists beside the offers, but that can't be ordered in the same way. */
export const OTHER_ROWS = [
  {
    cardType: 'CREDIT_CARD',
    title: 'کارت اعتباری',
    subtitle: 'امروز بخرید، ماه بعد بپردازید',
    iconPath: pathOfFace('credit'),
    tourGuideElementName: 'creditCard',
    id: 2,
    type: 'creditCard',
  },
  {
    cardType: 'VIRTUAL_CARD',
    title: 'کارت مجازی',
    subtitle: 'به‌زودی',
    iconPath: pathOfFace('virtual'),
    disable: true,
    enabled: false,
  },
];

export const GIFT_AMOUNTS = [1_000_000, 2_000_000, 5_000_000, 10_000_000, 15_000_000, 20_000_000];

export const GIFT_TEXTS = Object.entries({
  birthday: ['تولدت مبارک', 'سال تازه زندگی‌ات پر از شادی و لبخند باد', 'صد و بیست ساله شوی'],
  love: ['دوستت دارم', 'با تو هر روز بهار است', 'پیوندتان مبارک'],
  baby: ['قدم نورسیده مبارک', 'روزت مبارک کوچولو'],
  occasion: ['نوروزت پیروز', 'یلدایت مبارک', 'با سپاس و بهترین آرزوها'],
}).flatMap(([subType, titles]) => titles.map((title) => ({ title, subType })));
