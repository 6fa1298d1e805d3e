type Value = string | number;

/**
 * "." and ".." would lead to another path, even encoded. The dash makes them names like any other, which the bank doesn't
 * know.
 */
const step = (value: Value) => encodeURIComponent(/^\.\.?$/.test(String(value)) ? `${value}-` : value);

/** A path with values after it: `pathTo(CARDS, card.id, 'active')`. Whatever a value holds, it stays one segment. */
export const pathTo = (path: string, ...values: readonly Value[]) =>
  [path.replace(/\/$/, ''), ...values.map(step)].join('/');

/** Adds a query that is signed together with the path. Only a few requests need this; all others use `params`. */
export const withQuery = (path: string, values: Readonly<Record<string, Value>>) =>
  `${path}?${Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;

// Signing in
export const LOGIN = '/auth/login';
export const TOKEN = '/auth/token';
export const TEMP_TOKEN = '/auth/token/temp';
export const SEND_OTP = '/auth/sendOtp';
export const CHANGE_PASSWORD = '/auth/password/change';
export const OTP_TO_CHANGE_PASSWORD = '/auth/password/change/otp';
export const RESET_PASSWORD = '/auth/password/reset';
export const OTP_TO_RESET_PASSWORD = '/auth/password/reset/otp';
export const OCR_FRONT = '/auth/ocr/front';
export const OCR_BACK = '/auth/ocr/back';
export const RECOGNITION_COMPARE = '/auth/recognition/compare';
export const CREATE_PERSONAL_AUTHENTICATION_REQUEST = '/auth/requests/personal';
export const INQUERY_PERSONAL_AUTHENTICATION_REQUEST = '/auth/requests/personal';
export const USER_WHOAMI = '/auth/whoami';
export const USER_LOGOUT = '/auth/logout';

// Devices
export const DEVICE_REGISTER = '/devices/register';
export const DEVICE_MINE = '/devices/mine';
export const DEVICES = '/devices';
export const DEVICES_TERMINATE = '/devices/terminate';

// Configuration and action codes
export const CONFIG = '/config';
export const RESOURCE = '/resource';
export const OTP = '/sms/otp';

// The customer, contents and preferences
export const USER_CHANGE_AVATAR = '/user/profile/avatar';
export const USER_PHONE_NUMBER = '/user/changePhoneNumber';
export const GET_USER_INFO = '/user/';
export const FEEDBACK = '/contents/feedback';
export const SERVICES = '/contents/services';
export const page = '/contents/page';
export const PREFERENCE = '/preference';

// Deposits, opening accounts and signatures
export const DEPOSIT = '/deposits';
export const DEPOSIT_ORDER = '/deposits/order';
export const DEPOSIT_IBAN = '/deposits/iban';
export const BLOCK_DEPOSIT = '/deposits/modify-block-state';
export const DEPOSIT_UNFREEZE = '/deposits/unfreeze';
export const CLOSE_DEPOSIT = '/deposits/close';
export const DEPOSIT_FAVORITE = '/deposits/{{id}}/favorite';
export const DEPOSIT_ISSUE_CARD_INQUIRY = '/deposits/issue/card/inquiry';
export const DEPOSIT_GROUP_VALIDATION = '/deposits/groups/validate';
export const ACCOUNT_OPENING = '/account-opening';
export const ACCOUNT_OPENING_APPROVE = '/account-opening/approve';
export const OPEN_ACCOUNT = '/account-opening/open';
export const ACCOUNT_CONDITION_CONTROLLER = '/accountConditions';
export const ACCOUNT_CONDITION_CONTROLLER_UPDATE = '/accountConditions/update';
export const SIGN_CUSTOMER = '/signature';
export const ADD_SIGN = '/signature';

// Cards
export const CARDS = '/cards';
export const CARDS_ORDER = '/cards/order';
export const CARDS_BALANCE = '/cards/balance';
export const CARDS_BALANCE_OTP = '/cards/balance/otp';
export const CARDS_STATEMENTS = '/cards/statements';
export const BON_CARD_BALANCE = '/cards/bon/balance';
export const BON_CARDS_STATEMENTS = '/cards/bon/statements';
export const CARDS_ACTIVE_PIN_2 = '/cards/active/pin2';
export const SELVANE_DARAN_CARD_BALANCE = '/selvaneCard/balance';
export const SELVANE_DARAN_CARD_TURNOVER = '/selvaneCard/turnover';
export const CARDS_ISSUE = '/cards/issue';
export const CARD_ISSUE_INQUIRY = '/cards/issue/inquiry';
export const CARD_ISSUE_TEMPLATES = '/cards/issue/templates';
export const GIFT_CARD_CONFIG = '/cards/issue/config';

// Transfers, sources and destinations
export const GET_DESTINATIONS = '/contact/destinations';
export const GET_RESOURCES = '/contact/sources/';
export const CONTACTS = '/contact';
export const NORMAL_TRANSFER = '/transfer/normal';
export const CARD_TRANSFER = '/transfer/card';
export const CARD_TRANSFER_OTP = '/transfer/card/otp';
export const PAYA_TRANSFER = '/transfer/paya';
export const SATNA_TRANSFER = '/transfer/satna';
export const POL_TRANSFER = '/transfer/pol';
export const DEPOSIT_TO_CARD = '/transfer/depositToCard';
export const TRANSFER_LIMITATION = '/transfer/amounts';
export const TRANSFER_CONFIG = '/transfer/config';
export const CHECK_POSSIBILITY = '/transfer/checkPossibility';
export const AUTOMATIC_TRANSFER = '/automatic-transfer';
export const AUTOMATIC_TRANSFER_DETAIL = '/automatic-transfer';
export const TRANSFER_AUTO_LIST = '/automatic-transfer/transactions';
export const TRANSFER_AUTO_LIST_SKIP = '/automatic-transfer/skip';
export const TRANSFER_AUTO_LIST_NOW = '/automatic-transfer/transfer';

// Transactions and tags
export const TRANSACTIONS = '/transactions';
export const TRANSACTION_DETAIL = '/transactions';
export const TAVORO_TRANSACTION = '/transactions/tavoro';
export const TRANSACTIONS_TAGS = '/transactions/tag';
export const TAGS = '/tag';
export const SUGGESTED_TAGS = '/suggested-tag';

// Widgets
export const WIDGET_LIST = '/widgets/mine';
export const WIDGET_MINE = '/widgets/mine';
export const WIDGETS = '/widgets';
export const WIDGET_OPTIONS = '/widgets/option';
export const WIDGET_DATA = '/widgets/data/';
export const WIDGET_META_DATA = '/widgets/data/meta';

// Bills, top-ups, packages and driving
export const TOP_UP_TYPES = '/topup/topUpTypes';
export const BUY_TOP_UP = '/topup/buy';
export const PACKAGE_CHARGE_TYPES = '/package/packageTypes';
export const PACKAGE_CHARGE_INQUIRY = '/package/inquiry';
export const BUY_PACKAGE_CHARGE = '/package/buy';
export const BILL_TYPES = '/refund/types';
export const BILL_INQUIRY = '/refund/bill/inquiry';
export const PAY_BILL = '/refund/bill/payment';
export const MY_BILLS = '/bill';
export const MY_BILL_INQUIRY = '/bill-inquiry';
export const BILLS_PAYMENT = '/payment-transaction';
export const PAYMENT_AUTHORIZATION = '/payment-authorization';
export const INQUIRY_DRIVING_OFFENSES = '/refund/drivingOffenses/inquiry';
export const INQUIRY_DRIVING_OFFENSES_CASHED = '/refund/drivingOffenses/cache/inquiry';
export const DRIVING_NEGATIVE_SCORE = '/refund/drivingNegativeScore/inquiry';
export const DRIVING_RISK_SCORE = '/refund/riskScore/inquiry';

// Cheques
export const CHEQUE_SETTING = '/cheque/values';
export const CHEQUE_INQUIRY = '/cheque/inquiry';
export const CHEQUE_INQUIRY_ISSUER = '/cheque/inquiry-issuer';
export const CHEQUE_INQUIRY_TRANSFER = '/cheque/inquiry-transfer';
export const CHEQUE_INQUIRY_ACCEPT = '/cheque/inquiry-accept';
export const CHEQUE_INQUIRY_RECEIVER = '/cheque/inquiry-receiver';
export const CHEQUE_ISSUE = '/cheque/issue';
export const CHEQUE_ACCEPT = '/cheque/accept';
export const CHEQUE_CANCEL = '/cheque/cancel';
export const CHEQUE_TRANSFER = '/cheque/transfer';
export const SHAHAB_ID = '/cheque/shahabId';
export const BOUNCED_CHEQUES = '/cheque/bouncedCheques';
export const CHEQUE_SERIAL = '/cheque/serial';

// Request forms, files and loans
export const BPMS_SERVICES = '/bpms/services';
export const BPMS_REQUEST = '/bpms/service-request';
export const BPMS_REQUESTS = '/bpms/service-requests';
export const BPMS_COMMENT = '/bpms/comments';
export const BPMS_UPLOAD = '/files/upload';
export const LOANS_INQUIRY = '/loans';
export const LOANS_INQUIRIES = '/loans/inquiries';
export const CUSTOMER_FACILITIES = '/loans/costumerLoans';
export const CUSTOMER_FACILITIES_INFO = 'loans/loanInfo';
export const GENERAL_LOAN_INFO = '/loans/loanGeneralInfo';
export const PAY_SELVANE_LOAN = '/loans/payment/selvane';
export const CUSTOMER_FACILITIES_CONTRACTS = '/loans/contracts';
export const CUSTOMER_FACILITIES_CONTRACTS_FILES = '/loans/contracts/files';
export const LOANS_SETTLEMENT = '/loan-settlement/request';

// Digital rial
export const DIGITAL_RIAL_WALLET = '/digital-rial';
export const DIGITAL_RIAL_BUSINESS = '/digital-rial/business';
export const DIGITAL_RIAL_BUSINESS_PURCHASE = '/digital-rial/business/purchase';
export const DIGITAL_RIAL_BUSINESS_REFUND = '/digital-rial/business/reverse';
export const DIGITAL_RIAL_DECODE_QR_CODE = '/digital-rial/qr';
export const DIGITAL_RIAL_QR_BUY = '/digital-rial/qr/buy';
export const DIGITAL_RIAL_TERMINALS = '/digital-rial/terminals';
export const DIGITAL_RIAL_TRANSACTIONS = '/digital-rial/transactions';
export const DIGITAL_RIAL_BILL = '/digital-rial/bill';
export const PURCHASE_DIGITAL_RIAL = '/digital-rial/purchase';
export const SELL_DIGITAL_RIAL = '/digital-rial/sell';
export const TRANSFER_DIGITAL_RIAL = '/digital-rial/transfer';
export const DIGITAL_RIAL_TRANSFER__BUSINESS = '/digital-rial/transfer/business';
export const DIGITAL_RIAL_INQUERY = '/digital-rial/dest/inquiry';

// Becoming a customer of the bank
export const CUSTOMER_INIT = '/customers/define/init';
export const CUSTOMER_INQUIRY = '/customers/define/inquiry';
export const CARD_DEFINE_INQUIRY = '/customers/define/inquiry';
export const CUSTOMER_IDENTITY = '/customers/define/identity';
export const CUSTOMER_CONFIRM = '/customers/define/confirm';
export const CUSTOMER_CARD_FRONT = '/customers/define/upload/cardFront';
export const CUSTOMER_CARD_BACK = '/customers/define/upload/cardBack';
export const CUSTOMER_SIGNATURE_IMAGE = '/customers/define/upload/signatureImage';
export const CUSTOMER_VIDEO = '/customers/define/upload/video';
export const CARD_ISSUE_REQUEST = '/customers/define/card/issue';
export const CARD_TYPES = '/customers/define/card/issue/types';
export const CUSTOMER_INQUIRY_V2 = '/customers/v2/define/inquiry';
export const CUSTOMER_IDENTITY_V2 = '/customers/v2/define/identity/start';
export const CUSTOMER_IDENTITY_EDIT_V2 = '/customers/v2/define/identity/edit';
export const CUSTOMER_IDENTITY_FINISH_V2 = '/customers/v2/define/identity/finish';
export const CUSTOMER_CONFIRM_2 = '/customers/v2/define/confirm';
export const CUSTOMER_CARD_FRONT_V2 = '/customers/v2/define/upload/cardFront';
export const CUSTOMER_CARD_BACK_V2 = '/customers/v2/define/upload/cardBack';
export const CUSTOMER_SIGNATURE_IMAGE_V2 = '/customers/v2/define/upload/signatureImage';
export const CUSTOMER_VIDEO_V2 = '/customers/v2/define/upload/video';
export const CUSTOMER_POSTAL_CODE_INQUIRY = '/customers/v2/define/postalCode/inquiry';
export const PROVINCES = '/customers/v2/define/address/provinces';
export const CITIES = '/customers/v2/define/address/cities';
export const CARD_TYPES_V2 = '/customers/v2/define/card/issue/types';
export const CARD_ISSUE_REQUEST_V2 = '/customers/v2/define/card/issue';

// Digital gifts
export const PRESENT_LIST = '/present';
export const PRESENT_CONFIG = '/present/config';
export const PRESENT_SEND = '/present/send';
export const PRESENT_ACTIVATE = '/present/activate';
export const PRESENT_ACCEPT_RULES = '/present/acceptRules';
export const PRESENT_VERIFY_CODE = '/present/verifyCode';

// Fund, credit report, SMS service and spoken orders
export const INVESTMENTS_FUNDS = '/investments/funds';
export const INVESTMENTS = '/investments';
export const INVESTMENTS_LICENSES = '/investments/licenses';
export const INVESTMENTS_STATEMENTS = '/investments/statements';
export const INVESTMENT_STATS = '/investments/stats';
export const INVESTMENTS_ISSUE = '/investments/issue';
export const INVESTMENTS_Revoke = '/investments/revoke';
export const INVESTMENT_SEND_OTP = '/investments/sendOtp';
export const INVESTMENT_REGISTER = '/investments/register';
export const RANKING_OF_IRANIANS_GET = '/iranian-inquiry/cache/inquiry';
export const SEND_OTP_CODE_POST = '/iranian-inquiry/sendOtp';
export const SHOW_SCORE_POST = '/iranian-inquiry/inquiry';
export const TESMO_CONFIG = '/tesmo/config';
export const TESMO_INQUIRY = '/tesmo/inquiry';
export const TESMO_APPROVE = '/tesmo/approve';
export const TESMO_PURCHASE = '/tesmo/purchase';
export const TESMO_ADDPHONENUMBER = '/tesmo/addPhoneNumber';
export const TESMO_REMOVEPHONENUMBER = '/tesmo/removePhoneNumber';
export const SPEECH_TO_COMMAND = '/speechToCommand';

// Referrals, messages, landing pages and tours
export const SAVE_REFERRAL_CODE = '/userReferral';
export const NO_REFERRAL_CODE = '/userReferral/noCode';
export const SET_DEPOSIT_FOR_REFERRAL_CODE = '/userReferral/deposit';
export const MESSAGES = '/messages';
export const MESSAGES_INFO = '/messages/info';
export const LANDING_PAGE = '/landing-page';
export const ANIMATED_HOTBAR = '/landing-page';
export const TOUR_GUIDE_UNSEEN_FEATURES = '/tourGuide/get-unseen-features';
export const TOUR_GUIDE_UPDATE_USER_STATUS = '/tourGuide/update-user-status';

/** What the bank writes before a path in its lists of paths to sign or to confirm. Requests go without it. */
export const API = '/api';
