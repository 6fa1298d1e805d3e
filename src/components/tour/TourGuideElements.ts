/** An object in which each name is a key with itself as its value. */
const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Key in Name]: Key };

/**
 * The bank's names for the elements that its tours point at, by screen. The elements of a sheet or an action bar are in
 * a group with its tour key.
 */
export const TourGuideElements = {
  TabScreens: {
    ...named('referralCode', 'sortWidgets'),
    referralCodeModal: { tourKey: 'referralCode', ...named('container') },
  },
  landingPage: { tourKey: 'landingPage' },
  services: named('bill', 'drivingOffences', 'investmentFund', 'loan', 'package', 'topUp'),
  drivingOffences: named('drivingNegativePoint', 'drivingOffencesInquiry', 'drivingRisk'),
  drivingOffencesInquiry: named(
    'numberPlate',
    'phoneNumber',
    'nationalCode',
    'depositAccount',
    'favoriteContact',
    'generalInfo',
  ),
  drivingNegativePoint: named('licenseNumber', 'phoneNumber', 'nationalCode', 'depositAccount', 'generalInfo'),
  paymentLayout: named('button'),
  billPayment: named('billId', 'camera', 'userPhoneNumber', 'contacts', 'paymentId', 'frequentBills'),
  topUp: named('phoneNumber', 'userPhoneNumber', 'contacts', 'amount', 'type', 'accountNumber', 'frequentlyNumbers'),
  packageCharge: named(
    'phoneNumber',
    'userPhoneNumber',
    'contacts',
    'simCardType',
    'time',
    'type',
    'accountNumber',
    'frequentlyNumbers',
  ),
  loanOfThirdParty: named('loanId', 'accountNumber', 'generalInfo'),
  loanWithSheba: named('sheba', 'accountNumber'),
  bpmsOptions: named('bpms', 'listOfFacilities', 'loanOfThirdParty', 'loanWithSheba'),
  transferLayout: named('button', 'leftElement', 'moreOptions', 'rightElement'),
  depositDetails: {
    ...named('edit', 'balance', 'chart', 'horizontalMenu', 'transactionsList'),
    horizontalMenuContent: {
      tourKey: 'horizontalMenuContent',
      ...named(
        'balanceDetails',
        'withdraw',
        'deposit',
        'copyIBAN',
        'copyDepositNumber',
        'share',
        'blockAmount',
        'closeDeposit',
      ),
    },
  },
  debitCardDetails: named('card', 'chart', 'horizontalMenu', 'transactionsList'),
  transfer: {
    ...named('inputsContainer'),
    destinationModal: { tourKey: 'destinationModal', ...named('changeKeyboard') },
  },
  destination: named('input', 'changeKeyboard'),
  source: named('input', 'changeKeyboard'),
  amount: named('input', 'hint'),
  transferReceipt: {
    ...named('qrCode'),
    moreOptionsModal: {
      tourKey: 'moreOptions',
      ...named(
        'copyReferenceNumber',
        'copyReceiptText',
        'repeatTransaction',
        'sendReceiptImage',
        'getPDF',
        'sendReceiptText',
      ),
    },
  },
  settings: named(
    'aboutUs',
    'biometric',
    'devices',
    'fontSize',
    'phoneNumber',
    'referralCode',
    'iranianScore',
    'checkUpdate',
    'changesVersion',
    'tesmo',
  ),
  referralCode: named('referralCode'),
  finalCheck: {
    ...named('favoriteContact'),
    moreOptionsModal: { tourKey: 'moreOptions', ...named('scheduledTransfer', 'remittancesTransfer') },
  },
  sortWidget: named('dragIcon'),
  chequeInquiry: named('qrScanner'),
  cards: {
    ...named('giftCardDetails', 'issueCard', 'creditCard'),
    issueCardActionsModal: {
      tourKey: 'issueCardActionsModal',
      ...named('creditCard', 'debitCard', 'giftCard', 'mirvoCard', 'haldenCard'),
    },
  },
  issueCards: named('selectDeposit', 'postCode', 'address'),
  investmentFundDetail: named('issue', 'requests', 'revoke'),
  investmentFund: named('funds'),
  transactionDetails: named('description', 'details', 'pdf', 'receipt', 'repeat', 'tags'),
  profile: named('profileImage'),
  listOfFacilities: {
    moreOptions: { tourKey: 'moreOptionsFacilityList', ...named('contracts', 'payOff') },
  },
  giftTypeCardSelection: named('filters'),
  giftCardText: named('description', 'selectSentence'),
  giftCardAmount: named('amount', 'deposit'),
  giftCardAddress: named('postalCode', 'address'),
  issuedCardPreview: named('preview'),
  rialDigital: {
    rialHorizontalMenuContent: {
      tourKey: 'digitalRialWallet',
      ...named(
        'changeWalletStatus',
        'deleteWallet',
        'charge',
        'copyWalletId',
        'deCharge',
        'hotWallet',
        'scanQr',
        'terminalTransactions',
        'transactions',
        'transfer',
        'shareQr',
      ),
    },
    rialDigitalCreation: { tourKey: 'digitalRialWalletTermsOfService', ...named('personal', 'commercial') },
  },
} as const;
