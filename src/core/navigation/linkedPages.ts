import { ROUTE_NAMES, type RouteName, type RouteParams } from './routeNames';

/** The screens that can't be rendered without parameters. */
type NeedsParams = {
  [Name in RouteName]: RouteParams[Name] extends undefined
    ? never
    : Record<never, never> extends RouteParams[Name]
      ? never
      : Name;
}[RouteName];

/** The name of a screen, followed by the names of the screens nested in it. */
type Path = RouteName | `${RouteName}/${string}`;

const HOME = 'TabScreens/Home';
const CARDS = 'TabScreens/Card/Cards';
const DEPOSITS = 'TabScreens/Card/Deposits';
const TRANSFER = 'TabScreens/Transfer';
const PAYMENTS = 'TabScreens/Wallet';

/**
 * The bank's links carry no parameters. For each screen that needs some, this table names the page on which the
 * customer chooses them. A missing entry is a type error.
 */
const INSTEAD: Record<NeedsParams, Path> & Partial<Record<RouteName, Path>> = {
  amount: TRANSFER,
  autoTransferRegister: 'autoTransferList',
  billPayment: 'bill',
  blockList: DEPOSITS,
  bouncedCheque: 'cheque',
  bpmsComment: 'bpms',
  bpmsForm: 'bpms',
  bpmsGuide: 'bpms',
  cardDetails: CARDS,
  chequeInquiry: 'cheque',
  chequeInquiryResult: 'cheque',
  chequeIssue: 'cheque',
  chequeTransfer: 'cheque',
  contracts: 'listOfFacilities',
  creditCardInvoices: CARDS,
  depositDetail: DEPOSITS,
  digitalRialPurchaseQr: 'digitalWalletList',
  digitalRialPurchasesList: 'digitalWalletList',
  digitalRialWallet: 'digitalWalletList',
  digitalRialWalletBusinessRegister: 'terminals',
  digitalRialWalletTransactions: 'digitalWalletList',
  drivingOffencesList: 'drivingOffences',
  finalCheck: TRANSFER,
  giftCardAddress: CARDS,
  giftCardAmount: CARDS,
  giftCardText: CARDS,
  giftConfirm: 'giftListAnimations',
  giftGetPhoneNumber: 'giftListAnimations',
  giftGiftAmountAndText: 'giftListAnimations',
  giftReceipt: 'giftHistory',
  giftReceivedHistory: 'giftHistory/giftReceivedHistory',
  giftSendHistory: 'giftHistory/giftSendHistory',
  giftTypeCardSelection: CARDS,
  investmentFundDetail: 'investmentFund',
  investmentRegister: 'investmentFund',
  investmentRequests: 'investmentFund',
  issuedCardPreview: CARDS,
  NationalCodeScreen: HOME,
  newDeposit: 'depositTypes',
  openDepositReceipt: DEPOSITS,
  paymentFinalCheck: PAYMENTS,
  PhoneNumberScreen: HOME,
  rankingOfIraniansFinal: 'rankingOfIraniansContainer',
  rankingOfIraniansSendCode: 'rankingOfIraniansContainer',
  receipt: 'tavoroTransactions',
  receiptPayment: 'tavoroTransactions',
  selectDepositToActiveTesmo: 'tesmo',
  SetPasswordScreen: HOME,
  shareQr: 'digitalWalletList',
  signature: DEPOSITS,
  slider: HOME,
  sortCard: CARDS,
  sortDeposit: DEPOSITS,
  sortEachWidget: 'SortWidget',
  source: TRANSFER,
  staticPage: 'TabScreens/Others',
  tesmoConfirmation: 'tesmo',
  transactionDetails: 'tavoroTransactions',
  webView: HOME,
};

/** Where a link to this screen leads, if not to the screen itself. */
export const pageInsteadOf = (name: RouteName): Path | undefined => INSTEAD[name];

const { tabs, depositAndCardTabs, tabScreens } = ROUTE_NAMES;

/** The screen that holds a tab. A link may name the tab alone. */
export const parentOfTab = (name: string) => {
  if (Object.values<string>(tabs).includes(name)) return tabScreens;
  return Object.values<string>(depositAndCardTabs).includes(name) ? tabs.cardAndDeposit : undefined;
};
