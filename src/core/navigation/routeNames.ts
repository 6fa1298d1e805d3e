import type { NavigatorScreenParams, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { ValueOf } from '../constants/valueOf';

export const ROUTE_NAMES = {
  amount: 'amount',
  auth: 'auth',
  autoTransferList: 'autoTransferList',
  autoTransferRegister: 'autoTransferRegister',
  bill: 'bill',
  billDirectDebit: 'billDirectDebit',
  billPayment: 'billPayment',
  blockList: 'blockList',
  bouncedCheque: 'bouncedCheque',
  bpms: 'bpms',
  bpmsComment: 'bpmsComment',
  bpmsForm: 'bpmsForm',
  bpmsGuide: 'bpmsGuide',
  bpmsOptions: 'bpmsOptions',
  cardDetails: 'cardDetails',
  changeNumber: 'ChangeNumber',
  cheque: 'cheque',
  chequeInquiry: 'chequeInquiry',
  chequeInquiryResult: 'chequeInquiryResult',
  chequeIssue: 'chequeIssue',
  chequeTransfer: 'chequeTransfer',
  contracts: 'contracts',
  creditCardInvoices: 'creditCardInvoices',
  customerDefinition: 'customerDefinition',
  depositDetail: 'depositDetail',
  depositTypes: 'depositTypes',
  digitalRialPurchaseQr: 'digitalRialPurchaseQr',
  digitalRialPurchasesList: 'digitalRialPurchasesList',
  digitalRialWallet: 'digitalRialWallet',
  digitalRialWalletBusinessRegister: 'digitalRialWalletBusinessRegister',
  digitalRialWalletRegister: 'digitalRialWalletRegister',
  digitalRialWalletTermsOfService: 'digitalRialWalletTermsOfService',
  digitalRialWalletTransactions: 'digitalRialWalletTransactions',
  digitalWalletList: 'digitalWalletList',
  drivingNegativePoint: 'drivingNegativePoint',
  drivingOffences: 'drivingOffences',
  drivingOffencesInquiry: 'drivingOffencesInquiry',
  drivingOffencesList: 'drivingOffencesList',
  drivingRiskPoint: 'drivingRiskPoint',
  feedback: 'feedback',
  finalCheck: 'finalCheck',
  giftCardAddress: 'giftCardAddress',
  giftCardAmount: 'giftCardAmount',
  giftCardText: 'giftCardText',
  giftConfirm: 'giftConfirm',
  giftGetPhoneNumber: 'giftGetPhoneNumber',
  giftGiftAmountAndText: 'giftGiftAmountAndText',
  giftHistory: 'giftHistory',
  giftListAnimations: 'giftListAnimations',
  giftReceipt: 'giftReceipt',
  giftReceivedHistory: 'giftReceivedHistory',
  giftSendHistory: 'giftSendHistory',
  giftTypeCardSelection: 'giftTypeCardSelection',
  inquiryIban: 'inquiryIban',
  investmentFund: 'investmentFund',
  investmentFundDetail: 'investmentFundDetail',
  investmentRegister: 'investmentRegister',
  investmentRequests: 'investmentRequests',
  issueCard: 'issueCard',
  issueCards: 'issueCards',
  issuedCardPreview: 'issuedCardPreview',
  issueGiftCard: 'issueGiftCard',
  listOfFacilities: 'listOfFacilities',
  loanOfThirdParty: 'loanOfThirdParty',
  loanWithSheba: 'loanWithSheba',
  nationalCodeScreen: 'NationalCodeScreen',
  newDeposit: 'newDeposit',
  notifications: 'notifications',
  openDepositReceipt: 'openDepositReceipt',
  package: 'package',
  paymentFinalCheck: 'paymentFinalCheck',
  phoneNumberScreen: 'PhoneNumberScreen',
  profile: 'profile',
  rankingOfIraniansContainer: 'rankingOfIraniansContainer',
  rankingOfIraniansFinal: 'rankingOfIraniansFinal',
  rankingOfIraniansSendCode: 'rankingOfIraniansSendCode',
  receipt: 'receipt',
  receiptPayment: 'receiptPayment',
  referralCode: 'referralCode',
  resetPassword: 'resetPassword',
  selectDepositToActiveTesmo: 'selectDepositToActiveTesmo',
  setPasswordScreen: 'SetPasswordScreen',
  settings: 'settings',
  shareQr: 'shareQr',
  signature: 'signature',
  slider: 'slider',
  sortCard: 'sortCard',
  sortDeposit: 'sortDeposit',
  sortEachWidget: 'sortEachWidget',
  sortWidget: 'SortWidget',
  source: 'source',
  splash: 'Splash',
  staticPage: 'staticPage',
  tabScreens: 'TabScreens',
  tavoroTransactions: 'tavoroTransactions',
  terminals: 'terminals',
  tesmo: 'tesmo',
  tesmoConfirmation: 'tesmoConfirmation',
  tesmoInfo: 'tesmoInfo',
  topUp: 'topUp',
  transactionDetails: 'transactionDetails',
  webView: 'webView',

  /** Inside `tabScreens`. */
  tabs: { cardAndDeposit: 'Card', home: 'Home', services: 'Others', transfer: 'Transfer', wallet: 'Wallet' },
  /** Inside the tab `cardAndDeposit`. */
  depositAndCardTabs: { cards: 'Cards', deposit: 'Deposits' },
} as const;

/** A screen of the root navigator. */
export type RouteName = Extract<ValueOf<typeof ROUTE_NAMES>, string>;

const { tabs, depositAndCardTabs, ...screens } = ROUTE_NAMES;
const names: ReadonlySet<string> = new Set(Object.values(screens));

/** For names that come from outside the app: notifications, links, the bank's configuration. */
export const isRouteName = (name: string): name is RouteName => names.has(name);

type Params = Readonly<Record<string, unknown>> | undefined;

export type DepositAndCardTabParams = Record<ValueOf<typeof depositAndCardTabs>, undefined>;

export type TabParams = {
  [Tab in ValueOf<typeof tabs>]: Tab extends 'Card'
    ? NavigatorScreenParams<DepositAndCardTabParams> | undefined
    : Params;
};

/**
 * The parameters of each screen. Here are those of the shell's screens; each feature adds its own in its `routes.ts`.
 */
export interface ScreenParams {
  auth: { status?: string };
  Splash: undefined;
  staticPage: { title: string };
  /** `openAccountSubTypes` comes from the sign-in: the kinds of account that the customer may open. */
  TabScreens: ((NavigatorScreenParams<TabParams> | { screen?: never }) & { openAccountSubTypes?: unknown }) | undefined;
  webView: {
    uri?: string;
    title?: string;
    hasHeader?: boolean;
    backgroundColor?: string;
    cacheEnabled?: boolean;
    incognito?: boolean;
    /** Gets what the page posts to the app. */
    onMessage?: (message: string) => void;
    /** Runs when the customer has closed the page. */
    customMethods?: () => void;
  };
}

export type RouteParams = {
  [Name in RouteName]: Name extends keyof ScreenParams ? ScreenParams[Name] : Params;
};

export interface ScreenProps<Name extends RouteName> {
  route: RouteProp<RouteParams, Name>;
  navigation: NativeStackNavigationProp<RouteParams, Name>;
}

/** A feature's table of screens. It takes only screens whose parameters are declared in `ScreenParams`. */
export type BuiltScreens = { [Name in RouteName & keyof ScreenParams]?: ComponentType<ScreenProps<Name>> };
