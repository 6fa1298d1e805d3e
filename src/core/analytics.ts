import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import type { ValueOf } from './constants/valueOf';

/** Names of the events that the app reports to analytics. */
export const eventNames = {
  tavoroTransactionsHistory: 'tavoro_transactions_history',
  authenticationFast: 'authentication_fast',
  authenticationInPerson: 'authentication_in_person',
  selvaneCustomer: 'selvane_customer',
  cdAdminCheck: 'cd_admin_check',
  cdCardBackImage: 'cd_card_back_image',
  cdCardFrontImage: 'cd_card_front_image',
  cdFurtherUserInformation: 'cd_further_user_information',
  cdInit: 'cd_init',
  cdSignatureImage: 'cd_signature_image',
  cdUserConfirm: 'cd_user_confirm',
  cdVideo: 'cd_video',
  destinationsFilterOnTypes: 'destinations_filter_on_types',
  destinationsKeyboardType: 'destination_keyboard_type',
  varnikStart: 'varnik_start',
  editWidgets: 'edit_widgets',
  login: 'login',
  logout: 'logout',
  pageDepositCard: 'page_deposit_card',
  pageHome: 'page_home',
  pagePayment: 'page_payment',
  pageServices: 'page_services',
  pageTransfer: 'page_transfer',
  profile: 'profile',
  registerDevice: 'register_device',
  registerGetNationalCode: 'register_get_national_code',
  registerGetOTP: 'register_get_otp',
  setting: 'setting',
  widgetTavoroTransaction: 'widget_tavoro_transaction',
  widgetCard: 'widget_card',
  widgetCardAdd: 'widget_card_add',
  widgetCardEdit: 'widget_card_edit',
  widgetContact: 'widget_contact',
  widgetDeposit: 'widget_deposit',
  widgetDepositEdit: 'widget_deposit_edit',
  widgetMirvoCard: 'widget_mirvo_card',
  widgetReport: 'widget_report',
  widgetReportEdit: 'widget_report_edit',
  widgetShortcut: 'widget_shortcut',
  widgetTerminal: 'widget_terminal',
  widgetTransaction: 'widget_transaction',
  widgetTransactionEdit: 'widget_transaction_edit',
  widgetRialDigital: 'widget_rial_digital',
  landingSubmitAction: 'landing_submit_action',
  landingCancelAction: 'landing_cancel_action',
  purchaseRialMenu: 'purchase_rial_menu',
  purchaseRial: 'purchase_rial',
  saleRialMenu: 'sale_rial_menu',
  saleRial: 'sale_rial',
  saleRialMenuBusiness: 'sale_rial_menu_business',
  saleRialBusiness: 'sale_rial_business',
  transferRialMenu: 'transfer_rial_menu',
  transferRial: 'transfer_rial',
  qrScanRial: 'qr_scan_rial',
  shareIdRialMenu: 'share_id_rial_menu',
  shareQrRialMenu: 'share_qr_rial_menu',
  shareQrRial: 'share_qr_rial',
  removeWalletRial: 'remove_wallet_rial',
  purchasesListRialMenu: 'purchases_list_rial_menu',
  shareIdRialMenuBusiness: 'share_id_rial_menu_business',
  shareQrRialMenuBusiness: 'share_qr_rial_menu_business',
  shareQrRialBusiness: 'share_qr_rial_business',
  removeWalletRialBusiness: 'remove_wallet_rial_business',
  refundPurchaseRial: 'refund_purchase_rial',
  transferScanRial: 'transfer_scan_rial',
} as const;

/** The events by which the advertising service measures its campaigns, each with the token that stands for it there. */
export const adtraceEventNames = { openDeposit: 'qz4wke', login: 't7hmxa' } as const;

/** The event of a feature tour is named "tg_", followed by the tour, its version and how it ended. */
type AnalyticEvent = ValueOf<typeof eventNames> | `tg_${string}`;

export const generatingAnalyticEvent = (name: AnalyticEvent, params?: Record<string, string>) =>
  analytics.event(name, params);

export const generatingAdtraceEvent = (token: ValueOf<typeof adtraceEventNames>, params?: Record<string, string>) =>
  attribution.track(token, params);
