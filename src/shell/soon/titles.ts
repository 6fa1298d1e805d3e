import type { built, ScreenName } from '../navigator/routes';

/** The screens that aren't built yet. One that its feature brings leaves this table; the types see to it. */
export const titles: Record<Exclude<ScreenName, keyof typeof built>, string> = {
  // Sign-in
  resetPassword: 'فراموشی کلمه عبور',

  // Deposits
  blockList: 'مبالغ مسدود',
  depositDetail: 'جزئیات سپرده',
  depositTypes: 'انواع سپرده',
  inquiryIban: 'استعلام شبا',
  newDeposit: 'افتتاح سپرده',
  openDepositReceipt: 'رسید افتتاح سپرده',
  signature: 'حق برداشت',

  // Cards
  cardDetails: 'جزئیات کارت',
  creditCardInvoices: 'صورت‌حساب کارت اعتباری',
  giftCardAddress: 'نشانی گیرنده',
  giftCardAmount: 'مبلغ کارت هدیه',
  giftCardText: 'متن کارت هدیه',
  giftTypeCardSelection: 'طرح کارت هدیه',
  issueCard: 'صدور کارت',
  issueCards: 'صدور کارت',
  issuedCardPreview: 'پیش‌نمایش کارت',
  issueGiftCard: 'صدور کارت هدیه',

  // Transfers
  amount: 'مبلغ انتقال',
  autoTransferList: 'انتقال‌های مستمر',
  autoTransferRegister: 'ثبت انتقال مستمر',
  finalCheck: 'تایید انتقال',

  // Transactions
  receipt: 'رسید',
  tavoroTransactions: 'تراکنش‌های تاورو',
  transactionDetails: 'جزئیات تراکنش',

  // Home
  sortCard: 'ترتیب کارت‌ها',
  sortDeposit: 'ترتیب سپرده‌ها',
  sortEachWidget: 'ویرایش ابزارک',
  SortWidget: 'چینش صفحه اصلی',

  // Payments
  bill: 'قبض',
  billDirectDebit: 'پرداخت خودکار قبض',
  billPayment: 'پرداخت قبض',
  package: 'بسته اینترنت',
  paymentFinalCheck: 'تایید پرداخت',
  receiptPayment: 'رسید پرداخت',
  topUp: 'خرید شارژ',

  // Cheques
  bouncedCheque: 'چک برگشتی',
  cheque: 'چک',
  chequeInquiry: 'استعلام چک',
  chequeInquiryResult: 'نتیجه استعلام چک',
  chequeIssue: 'ثبت چک',
  chequeTransfer: 'انتقال چک',

  // Loans and requests
  bpms: 'درخواست‌ها',
  bpmsComment: 'گفت‌وگو درباره درخواست',
  bpmsForm: 'فرم درخواست',
  bpmsGuide: 'راهنمای درخواست',
  bpmsOptions: 'تسهیلات',
  contracts: 'قراردادها',
  listOfFacilities: 'فهرست تسهیلات',
  loanOfThirdParty: 'پرداخت قسط دیگران',
  loanWithSheba: 'پرداخت قسط با شبا',

  // Digital rial
  digitalRialPurchaseQr: 'پرداخت با رمزینه',
  digitalRialPurchasesList: 'خریدها',
  digitalRialWallet: 'کیف پول ریال دیجیتال',
  digitalRialWalletBusinessRegister: 'کیف پول کسب‌وکار',
  digitalRialWalletRegister: 'ساخت کیف پول',
  digitalRialWalletTermsOfService: 'شرایط ریال دیجیتال',
  digitalRialWalletTransactions: 'تراکنش‌های کیف پول',
  digitalWalletList: 'کیف پول‌ها',
  shareQr: 'رمزینه من',
  terminals: 'پایانه‌ها',

  // Becoming a customer
  customerDefinition: 'افتتاح حساب غیرحضوری',

  // Gifts
  giftConfirm: 'تایید هدیه',
  giftGetPhoneNumber: 'گیرنده هدیه',
  giftGiftAmountAndText: 'مبلغ و متن هدیه',
  giftHistory: 'هدیه‌ها',
  giftListAnimations: 'هدیه دیجیتال',
  giftReceipt: 'رسید هدیه',

  // Services
  drivingNegativePoint: 'نمره منفی رانندگی',
  drivingOffences: 'خلافی خودرو',
  drivingOffencesInquiry: 'استعلام خلافی',
  drivingOffencesList: 'فهرست خلافی‌ها',
  drivingRiskPoint: 'امتیاز ریسک رانندگی',
  investmentFund: 'صندوق سرمایه‌گذاری',
  investmentFundDetail: 'جزئیات صندوق',
  investmentRegister: 'ثبت‌نام در صندوق',
  investmentRequests: 'درخواست‌های صندوق',
  rankingOfIraniansContainer: 'رتبه اعتباری',
  rankingOfIraniansFinal: 'گزارش اعتباری',
  rankingOfIraniansSendCode: 'کد تایید رتبه اعتباری',
  selectDepositToActiveTesmo: 'انتخاب سپرده برای پیامک',
  tesmo: 'سرویس پیامک',
  tesmoConfirmation: 'تایید سرویس پیامک',
  tesmoInfo: 'درباره سرویس پیامک',

  // The customer
  ChangeNumber: 'تغییر تلفن همراه',
  feedback: 'نظر شما',
  notifications: 'پیام‌ها',
  profile: 'پروفایل',
  referralCode: 'کد معرف',
  settings: 'تنظیمات',
};
