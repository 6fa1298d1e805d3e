export type Platform = 'android' | 'ios';

/** The kinds of one-time code with which a customer confirms an order. */
export type CodeType =
  | 'BILL_PAYMENT'
  | 'BUY_CHARGE'
  | 'BUY_PACKAGE'
  | 'CHANGE_USER_PHONE_NUMBER'
  | 'CHEQUE_ACCEPT'
  | 'CHEQUE_CANCEL'
  | 'CHEQUE_ISSUE'
  | 'CHEQUE_TRANSFER'
  | 'DEVICE_TERMINATE'
  | 'DIGITAL_RIAL_PURCHASE'
  | 'DIGITAL_RIAL_SELL'
  | 'DIGITAL_RIAL_TRANSFER'
  | 'DRIVING_NEGATIVE_SCORE'
  | 'DRIVING_OFFENSE'
  | 'INSTANT_TRANSFER'
  | 'INVESTMENT_ISSUE'
  | 'INVESTMENT_REVOKE'
  | 'ISSUE_CARD'
  | 'LOAN_PAYMENT'
  | 'LOAN_REQUEST'
  | 'LOGOUT'
  | 'MODIFY_BLOCK_STATE_FOR_ACCOUNT'
  | 'SELVANE_LOAN_PAYMENT'
  | 'TRANSFER_DEPOSIT_TO_CARD'
  | 'TRANSFER_NORMAL'
  | 'TRANSFER_PAYA'
  | 'TRANSFER_POL'
  | 'TRANSFER_SATNA'
  | 'UPDATE_PREFERENCE';

export type Configuration = ReturnType<typeof configuration>;

/** The orders that are carried out only with a code from an SMS. */
const CONFIRMED_BY_CODE: Record<string, CodeType> = {
  '/api/transfer/normal': 'TRANSFER_NORMAL',
  '/api/transfer/paya': 'TRANSFER_PAYA',
  '/api/transfer/satna': 'TRANSFER_SATNA',
  '/api/transfer/pol': 'TRANSFER_POL',
  '/api/transfer/depositToCard': 'TRANSFER_DEPOSIT_TO_CARD',
  '/api/automatic-transfer': 'INSTANT_TRANSFER',
  '/api/automatic-transfer/transfer': 'INSTANT_TRANSFER',
  '/api/topup/buy': 'BUY_CHARGE',
  '/api/package/buy': 'BUY_PACKAGE',
  '/api/refund/bill/payment': 'BILL_PAYMENT',
  '/api/payment-transaction': 'BILL_PAYMENT',
  '/api/loans/payment/selvane': 'SELVANE_LOAN_PAYMENT',
  '/api/investments/issue': 'INVESTMENT_ISSUE',
  '/api/investments/revoke': 'INVESTMENT_REVOKE',
  '/api/deposits/modify-block-state': 'MODIFY_BLOCK_STATE_FOR_ACCOUNT',
  '/api/digital-rial/purchase': 'DIGITAL_RIAL_PURCHASE',
  '/api/digital-rial/sell': 'DIGITAL_RIAL_SELL',
  '/api/digital-rial/transfer': 'DIGITAL_RIAL_TRANSFER',
  '/api/digital-rial/transfer/business': 'DIGITAL_RIAL_TRANSFER',
  '/api/cards/issue': 'ISSUE_CARD',
  '/api/cheque/accept?personType=1': 'CHEQUE_ACCEPT',
  '/api/cheque/cancel?personType=1': 'CHEQUE_CANCEL',
  '/api/cheque/issue?personType=1': 'CHEQUE_ISSUE',
  '/api/cheque/transfer?personType=1': 'CHEQUE_TRANSFER',
  '/api/user/changePhoneNumber': 'CHANGE_USER_PHONE_NUMBER',
  '/api/preference/BIOMETRIC_AUTH_ON_TRX': 'UPDATE_PREFERENCE',
};

const CODE_TYPES = [...new Set(Object.values(CONFIRMED_BY_CODE))];

const OPERATORS = {
  MCI: [910, 911, 912, 913, 914, 915, 916, 917, 918, 919, 990, 991, 992, 993, 994],
  IRANCELL: [900, 901, 902, 903, 904, 905, 930, 933, 935, 936, 937, 938, 939, 941],
  RIGHTEL: [920, 921, 922],
};

const TOP_UPS = [50_000, 100_000, 200_000, 500_000];

/** The configuration that the app reads at each start. Amounts are in rials, periods in seconds. */
export const configuration = () => ({
  websiteUrl: 'https://tavoro.example',
  bankPhoneNumber: '0999000',
  isForeigner: true,
  forceUpdate: [
    { latestVersion: '1.10.0', minimumVersion: '1.0.0', url: 'https://tavoro.example/android' },
    { latestVersion: '1.10.0', minimumVersion: '1.0.0', url: 'https://tavoro.example/ios' },
  ],

  otpTtl: 120,
  actionOtpLength: 5,
  actionOtpTtl: 120,
  actionOtpTypes: { android: CODE_TYPES, ios: CODE_TYPES } as Record<Platform, CodeType[]>,
  needOtpUrls: { android: CONFIRMED_BY_CODE, ios: CONFIRMED_BY_CODE } as Record<Platform, Record<string, CodeType>>,
  needSignUrls: ['POST-/api/auth/login', 'POST-/api/transfer/**', 'POST-/api/automatic-transfer/**'],
  needBiometricUrls: ['POST-/api/transfer/**', 'POST-/api/automatic-transfer/**'],
  specificPermittedUrls: ['POST-/api/transfer/card/otp', 'POST-/api/transfer/checkPossibility'],
  biometricErrorCounter: 3,
  passwordPolicy: {
    pattern: '^(?=.*[A-Za-z])(?=.*[0-9]).{8,}$',
    message: 'کلمه عبور باید دست‌کم ۸ کاراکتر، یک حرف انگلیسی و یک رقم داشته باشد.',
  },
  bankPinRules: { SelvaneBank: { length: 7 } },

  minimumCardToCardAmount: 10_000,
  maximumCardToCardAmount: 100_000_000,
  minimumDepositAmount: 10_000,
  maximumDepositAmount: 2_000_000_000,
  depositGroupEnabled: true,
  longTermWarning: {
    title: 'برداشت از سپرده بلندمدت',
    description: 'با برداشت از این سپرده، سود آن با نرخ کوتاه‌مدت حساب می‌شود.',
  },
  transferReasons: [
    { key: 1, description: 'واریز حقوق' },
    { key: 2, description: 'امور خیریه' },
    { key: 3, description: 'اجاره و ودیعه مسکن' },
    { key: 4, description: 'پرداخت قرض و تسویه بدهی' },
    { key: 5, description: 'خرید کالا و خدمات' },
    { key: 6, description: 'هزینه درمان' },
    { key: 7, description: 'هزینه تحصیل' },
    { key: 8, description: 'سایر موارد' },
  ],
  occupationCodes: [
    { '101': 'کارمند بخش دولتی' },
    { '102': 'کارمند بخش خصوصی' },
    { '103': 'پزشک و کادر درمان' },
    { '104': 'معلم و استاد دانشگاه' },
    { '105': 'مهندس و کارشناس فنی' },
    { '106': 'کاسب و صاحب کسب‌وکار' },
    { '107': 'دانشجو' },
    { '108': 'خانه‌دار' },
    { '109': 'بازنشسته' },
  ] as Record<string, string>[],
  tagColors: [
    { color: 'GRAY', code: '#65676a' },
    { color: 'GREEN', code: '#389e0d' },
    { color: 'BLUE', code: '#1677ff' },
    { color: 'RED', code: '#ff4d4f' },
    { color: 'ORANGE', code: '#d46b08' },
    { color: 'YELLOW', code: '#faad14' },
    { color: 'PURPLE', code: '#531dab' },
    { color: 'CYAN', code: '#08979c' },
  ],

  operators: OPERATORS,
  packageOperators: OPERATORS,
  operatorsChargeAmount: { MCI: TOP_UPS, IRANCELL: TOP_UPS, RIGHTEL: TOP_UPS },
  offencesWage: 5_200, // in tomans
  iranianInquiry: { reportWage: 90_910, vatWage: 9_090, totalWage: 100_000 },
  digitalRial: {
    walletIdSize: { min: 14, max: 14 },
    chargeLimitAmount: { min: 10_000, max: 50_000_000 },
    dechargeLimitAmount: { min: 10_000, max: 50_000_000 },
    businessDechargeLimitAmount: { min: 10_000, max: 500_000_000 },
    transferLimitAmount: { min: 10_000, max: 50_000_000 },
    purchaseQRLimitAmount: { min: 10_000, max: 50_000_000 },
  },

  hotBarDuration: 259_200,
  changePhoneNumberMessage: 'شماره موبایل خودتان را ثبت کنید',
  changePhoneNumberSubMessage:
    'شماره‌ای که با آن وارد شده‌اید به نام شما نیست. برای امنیت حساب‌هایتان آن را تغییر دهید.',
  referralTitle: 'کد معرف دارید؟',
  referralSubTitle: 'کد کسی را که شما را دعوت کرده است وارد کنید و هر دو هدیه بگیرید.',
  digitalPresent: {
    title: 'تاوروکادو',
    prefix: 'TAVORO-',
    giftLength: 5,
    requestMessage: 'برایم با تاورو یک هدیه بفرست!',
  },
  requestMessage: 'برایم با تاورو یک هدیه بفرست!',
});
