/*
 * Builds, once when the module loads, the table that leads from a card's first six digits to its
 * issuer's look. `ISSUERS` holds what differs between banks; `bankCard` draws the SVG markup,
 * fills in defaults and gives one pair for each prefix, and `Object.fromEntries` joins the pairs.
 * Our own prefix also carries kinds and named designs, among which `findSubPattern` chooses later.
 * A prefix may occur only once in the whole list, since a later pair would silently replace an
 * earlier one.
 */
import type { SelvaneCardKind } from '../../constants/cards';
import { bankMark, cardPattern, type DesignName } from './drawings';

interface Look {
  /** The pattern over the background colour, as SVG markup. */
  pattern: string;
  /** The bank's logo without its name, as SVG markup. */
  logo: string;
  /**
   * Where the ground colour starts, not what is finally drawn: `findBankCardPattern` darkens it
   * except on iOS, and further if white text needs more contrast.
   */
  color: string;
  /**
   * Counts as white when absent. A pale value makes `findBankCardPattern` darken the ground until
   * the text is readable; a dark one leaves the ground alone.
   */
  textColor?: string;
}

/** A kind of our own cards, recognised by the digits after the prefix. */
export interface CardKind extends Pick<Look, 'pattern' | 'textColor'> {
  /** The seventh digit or, where that is 1, the seventh and eighth. */
  prefix: readonly string[];
  type: SelvaneCardKind;
  /**
   * Takes the place of the bank's own list once `findSubPattern` has settled on this kind.
   */
  availableColors: readonly string[];
}

/**
 * A finished entry of the table. `findSubPattern` may return it directly, so callers must treat it
 * as read-only.
 */
export interface BankCard extends Look {
  /**
   * The issuer's place in `ISSUERS`, counted from 1, so all prefixes of one bank share it.
   * Inserting an entry anywhere but at the end changes the ids of those after it.
   */
  id: string;
  name: string;
  label: string;
  /** The colours that the customer can choose for a card of this bank. */
  availableColors: readonly string[];
  shadowColor?: string;
  /**
   * No issuer sets this; `findSubPattern` adds it to a copy when the digits point to a kind.
   */
  type?: SelvaneCardKind;
  /**
   * The keys play no part in the search: `kindOf` goes through the values and compares their
   * `prefix`.
   */
  sub?: Readonly<Record<string, CardKind>>;
  /** Other designs, by the name that a card's record gives. */
  templates?: Readonly<Record<string, Partial<Look>>>;
}

/** First six digits of our own cards. */
export const OWN_PREFIX = '681530';

const WHITE = '#fff';
const DARK = '#050505';
/**
 * Shared by the choices of our own kinds and, through `bankCard`, by banks that list no colours
 * themselves.
 */
const [GREEN, BLUE, PURPLE, RED, GOLD, GREY] = ['#00913e', '#2e78bd', '#6b4fa8', '#b3405a', '#a8721b', '#5e5d62'];

/**
 * Pattern and text are both white here. To give a kind another text colour, draw its pattern in
 * that colour too.
 */
const kind = (type: SelvaneCardKind, prefix: string[], design: DesignName, availableColors: string[]): CardKind => ({
  type,
  prefix,
  pattern: cardPattern(design, WHITE),
  availableColors,
  textColor: WHITE,
});

/**
 * A single digit covers any eighth digit, but after a seventh digit of 1 both are needed. A card
 * that starts with 68153013 gives "13" and is found in `mirvoCards`; 68153020 gives "2" and is
 * found in `bonCards`. The pairs 14 to 19 are in no list, so such cards keep the bank's plain
 * look.
 */
const OWN_KINDS = {
  mainCard: kind('mainCard', ['0', '4', '9', '10', '11'], 'smile', [GREEN, BLUE, PURPLE, RED, GOLD, GREY]),
  mirvoCards: kind('mirvoCards', ['12', '13'], 'ribbons', [PURPLE, BLUE, GREY]),
  bonCards: kind('bonCards', ['2'], 'tiles', [GREEN, GOLD, RED]),
  giftCards: kind('giftCards', ['3'], 'petals', [RED, PURPLE, GOLD]),
  creditCard: kind('creditCard', ['5'], 'rings', [GREY, BLUE, GOLD]),
  cashCard: kind('cashCard', ['6'], 'waves', [GREEN, BLUE, GREY]),
  tankhahCard: kind('tankhahCard', ['7'], 'ribbons', [BLUE, GREY]),
  legalVirtualCard: kind('legalVirtualCard', ['8'], 'tiles', [BLUE, GREY]),
};

/**
 * What is written down for a bank. The fields named below are required and the rest may be left
 * out; `id` can't be given, because it follows from the position in the list.
 */
interface Issuer extends Partial<Omit<BankCard, 'id'>> {
  prefixes: readonly string[];
  name: string;
  label: string;
  color: string;
  design: DesignName;
}

/**
 * Each prefix must have exactly six digits, since `findBankCardPattern` looks up `card.slice(0,
 * 6)`.
 */
const ISSUERS: readonly Issuer[] = [
  {
    prefixes: ['681531'],
    name: 'Bank Doravi Iran',
    label: 'بانک دوراوی ایران',
    color: '#0074c1',
    design: 'smile',
    availableColors: ['#0074c1', '#b1b0ae', '#ebb92c'],
    shadowColor: '#83a9cc',
  },
  {
    // The first prefix is the bank's own, the others come from banks that it has taken over.
    prefixes: ['589210', '627381', '636949', '639370', '639599', '505801'],
    name: 'Bank Sepah',
    label: 'بانک سپه',
    color: '#ffad00',
    design: 'rings',
    availableColors: ['#ffad00', '#5e5d62'],
  },
  {
    prefixes: [OWN_PREFIX],
    name: 'Bank Doravi',
    label: 'بانک دوراوی',
    color: GREEN,
    design: 'smile',
    availableColors: OWN_KINDS.mainCard.availableColors,
    sub: OWN_KINDS,
    templates: { gold: { color: GOLD, pattern: cardPattern('petals', WHITE) } },
  },
  {
    prefixes: ['627648', '207177'],
    name: 'Export Development Bank of Iran',
    label: 'بانک توسعه صادرات',
    color: '#9ddc6f',
    design: 'waves',
    textColor: DARK,
    availableColors: ['#9ddc6f', '#f3d37a', '#a9d6e5'],
  },
  { prefixes: ['603799'], name: 'Bank Melli Iran', label: 'بانک ملی ایران', color: '#b5651d', design: 'tiles' },
  { prefixes: ['610433', '991975'], name: 'Bank Mellat', label: 'بانک ملت', color: '#c8102e', design: 'petals' },
  { prefixes: ['603769'], name: 'Bank Saderat Iran', label: 'بانک صادرات ایران', color: '#2b3990', design: 'ribbons' },
  { prefixes: ['627353', '585983'], name: 'Tejarat Bank', label: 'بانک تجارت', color: '#1c3f94', design: 'waves' },
  { prefixes: ['589463'], name: 'Refah Bank', label: 'بانک رفاه کارگران', color: '#1f4e9e', design: 'rings' },
  {
    prefixes: ['603770', '639217'],
    name: 'Keshavarzi Bank',
    label: 'بانک کشاورزی',
    color: '#4d7c2a',
    design: 'petals',
  },
  { prefixes: ['628023'], name: 'Bank Maskan', label: 'بانک مسکن', color: '#c4541a', design: 'tiles' },
  {
    prefixes: ['627961'],
    name: 'Bank of Industry and Mine',
    label: 'بانک صنعت و معدن',
    color: '#31538f',
    design: 'tiles',
  },
  { prefixes: ['627760'], name: 'Post Bank of Iran', label: 'پست بانک ایران', color: '#2f7a4f', design: 'ribbons' },
  { prefixes: ['502908'], name: 'Tose’e Ta’avon Bank', label: 'بانک توسعه تعاون', color: '#0f7f8c', design: 'rings' },
  { prefixes: ['627412'], name: 'EN Bank', label: 'بانک اقتصاد نوین', color: '#7a3b8f', design: 'waves' },
  {
    prefixes: ['622106', '639194', '627884'],
    name: 'Parsian Bank',
    label: 'بانک پارسیان',
    color: '#a02c3a',
    design: 'tiles',
  },
  { prefixes: ['502229', '639347'], name: 'Bank Pasargad', label: 'بانک پاسارگاد', color: '#8a6d1f', design: 'petals' },
  {
    prefixes: ['627488', '502910'],
    name: 'Karafarin Bank',
    label: 'بانک کارآفرین',
    color: '#1f7a6d',
    design: 'ribbons',
  },
  { prefixes: ['621986'], name: 'Saman Bank', label: 'بانک سامان', color: '#1779ba', design: 'waves' },
  { prefixes: ['639346'], name: 'Sina Bank', label: 'بانک سینا', color: '#23559c', design: 'petals' },
  { prefixes: ['639607'], name: 'Sarmayeh Bank', label: 'بانک سرمایه', color: '#5c5f66', design: 'tiles' },
  { prefixes: ['502806', '504706'], name: 'City Bank', label: 'بانک شهر', color: '#b02a37', design: 'ribbons' },
  { prefixes: ['502938'], name: 'Day Bank', label: 'بانک دی', color: '#1a7f8e', design: 'petals' },
  { prefixes: ['505785'], name: 'Iran Zamin Bank', label: 'بانک ایران زمین', color: '#7b4ba0', design: 'rings' },
  { prefixes: ['505416'], name: 'Tourism Bank', label: 'بانک گردشگری', color: '#9c2f5f', design: 'waves' },
  {
    prefixes: ['606373'],
    name: 'Mehr Iran Bank',
    label: 'بانک قرض‌الحسنه مهر ایران',
    color: '#3b7d4f',
    design: 'petals',
  },
  { prefixes: ['504172'], name: 'Resalat Bank', label: 'بانک قرض‌الحسنه رسالت', color: '#2a7fb8', design: 'rings' },
  {
    prefixes: ['505809', '585947'],
    name: 'Middle East Bank',
    label: 'بانک خاورمیانه',
    color: '#b85a1c',
    design: 'ribbons',
  },
  {
    prefixes: ['581874'],
    name: 'Iran-Venezuela Bank',
    label: 'بانک ایران و ونزوئلا',
    color: '#9e3d3d',
    design: 'waves',
  },
  {
    prefixes: ['606256'],
    name: 'Melal Credit Institution',
    label: 'موسسه اعتباری ملل',
    color: '#33658a',
    design: 'tiles',
  },
  {
    prefixes: ['507677'],
    name: 'Noor Credit Institution',
    label: 'موسسه اعتباری نور',
    color: '#6a4c93',
    design: 'petals',
  },
];

/**
 * Destructuring keeps `prefixes` and `design` out of the finished card. `flatMap` passes the index
 * and removes one level of nesting, so an issuer with six prefixes adds six pairs.
 */
function bankCard({ prefixes, design, ...bank }: Issuer, index: number): [string, BankCard][] {
  // Drawings use the text's colour: #050505 for 627648, white for issuers that name none.
  const ink = bank.textColor ?? WHITE;
  // `bank` is spread last, so whatever an issuer gives replaces the default above it. 603799 lists
  // no colours and offers its own #b5651d, then blue, purple and grey; 589210 keeps its own two.
  const card = {
    id: String(index + 1),
    pattern: cardPattern(design, ink),
    logo: bankMark(design, ink),
    availableColors: [bank.color, BLUE, PURPLE, GREY],
    ...bank,
  };
  // The prefixes share one object, so a change made through one of them would show in all.
  return prefixes.map((prefix) => [prefix, card]);
}

/** First six digits of a card → its issuer and its look. */
export const BANK_CARD_PREFIXES: Readonly<Partial<Record<string, BankCard>>> = Object.fromEntries(
  ISSUERS.flatMap(bankCard),
);
