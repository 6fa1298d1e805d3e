// app
export const GET_APP_ACTION_OTP_TYPES = 'get_app_action_otp_types';
export const GET_APP_BANK_PIN_RULES = 'get_app_bank_pin_rules';
export const GET_APP_BLUR_VALUE = 'get_app_blur_value';
export const GET_APP_BOTTOM_INSETS = 'get_app_bottom_insets';
export const GET_APP_CARD_FLAG = 'get_app_card_flag';
export const GET_APP_DEPOSIT_FLAG = 'get_app_deposit_flag';
export const GET_APP_HEIGHT_HEADER = 'get_app_height_header';
export const GET_APP_HEIGHT_TAB_BAR = 'get_app_height_tab_bar';
export const GET_APP_LOADING = 'get_app_loading';
export const GET_APP_NEEDED_SIGN_URLS = 'get_app_needed_sign_urls';
export const GET_APP_NEED_BIOMETRIC_URL = 'get_app_need_biometric_url';
export const GET_APP_NEED_SIGN_URLS = 'get_app_need_sign_urls';
export const GET_APP_OPERATOR_DATA = 'get_app_operator_data';
export const GET_APP_OTHER_DATA = 'get_app_other_data';
export const GET_APP_PACKAGE_OPERATOR_DATA = 'get_app_package_operator_data';
export const GET_APP_PERMANENT_LOCK = 'get_app_permanent_lock';
export const GET_APP_PIN = 'get_app_pin';
export const GET_APP_SORTED_DATA = 'get_app_sorted_data';
export const GET_APP_TOP_INSETS = 'get_app_top_insets';
export const GET_APP_TRANSACTIONS_FLAG = 'get_app_transactions_flag';
export const GET_APP_UNREAD_MESSAGE = 'get_app_unread_message';
export const GET_APP_WEBSITE_URL = 'get_app_website_url';
export const GET_BANK_PHONE_NUMBER = 'get_bank_phone_number';
export const GET_BENEFIT_WARNING_FOR_LONG_TERM = 'get_benefit_warning_for_long_term';
export const GET_BIOMETRIC_PROMPT = 'get_biometric_prompt';
export const GET_CHARACTERS_REGEX = 'get_characters_regex';
export const GET_CLOSE_WEB_VIEW = 'get_close_web_view';
export const GET_COUNT_BIOMETRIC_ERROR = 'get_count_biometric_error';
export const GET_COUNT_BIOMETRIC_ERROR_CONFIG = 'get_count_biometric_error_config';
export const GET_FONT_SIZE_RATIO = 'get_font_size_ratio';
export const GET_HOT_BAR_DURATION = 'get_hot_bar_duration';
export const GET_IS_FOREIGNER = 'get_is_foreigner';
export const GET_MAXIMUM_CARD_TO_CARD_AMOUNT = 'get_maximum_card_to_card_amount';
export const GET_OFFENCES_WAGE = 'get_offences_wage';
export const GET_OTP_URLS = 'get_otp_urls';
export const GET_PHONE_NUMBER_MESSAGE = 'get_phone_number_message';
export const GET_REFERRAL_CODE_MESSAGE = 'get_referRal_code_message';
export const GET_RIAL_WALLET_CONFIG = 'get_rial_wallet_config';
export const GET_SLIDER_IS_VIEWED = 'get_slider_is_viewed';
export const GET_VOICE_COMMAND = 'get_voice_command';
export const GET_WIDGETS_FLAG = 'get_widgets_flag';

// bpms
export const GET_BPMS_BIOMETRIC_SIGN = 'get_bpms_biometric_sign';

// card
export const GET_ALL_CARDS = 'get_all_cards';
export const GET_CARD_AMOUNT_LIMITATION = 'get_card_amount_limitation';
export const GET_CARD_DETAILS = 'get_card_details';
export const GET_CARD_DETAILS_DATA = 'get_card_details_data';
export const GET_CARD_WIDGETS_DATA = 'get_card_widgets_data';
export const GET_MAXIMUM_CARD_AMOUNT = 'get_maximum_card_amount';
export const GET_MINIMUM_CARD_AMOUNT = 'get_minimum_card_amount';

// club
export const GET_CLUB_WIDGETS_DATA = 'get_club_widgets_data';

// contacts
export const GET_DESTINATION_CONTACTS = 'get_destination_contacts';
export const GET_MY_DESTINATION_CONTACTS = 'get_my_destination_contacts';

// deposit
export const GET_ALL_DEPOSIT = 'get_all_deposit';
export const GET_DEPOSIT_ACCOUNT_NUMBER = 'get_deposit_account_number';
export const GET_DEPOSIT_AMOUNT_LIMITATION = 'get_deposit_amount_limitation';
export const GET_DEPOSIT_DETAILS = 'get_deposit_details';
export const GET_DEPOSIT_GROUP_ENABLED = 'get_deposit_group_enabled';
export const GET_DEPOSIT_OCCUPATION_CODES = 'get_deposit_occupation_codes';
export const GET_DEPOSIT_WIDGETS_DATA = 'get_deposit_widgets_data';
export const GET_MAXIMUM_DEPOSIT_AMOUNT = 'get_maximum_deposit_amount';
export const GET_MINIMUM_DEPOSIT_AMOUNT = 'get_minimum_deposit_amount';
export const SET_DEPOSIT_DETAIL = 'set_deposit_detail';

// digitalGift
export const GET_DIGITAL_GIFT_CONFIG = 'GET_digital_gift_config';
export const GET_DIGITAL_PRESENT = 'GET_digital_present';
export const GET_REQUEST_MESSAGE = 'GET-request-message';

// goal
export const GET_GOAL_WIDGETS_DATA = 'get_goal_widgets_data';

// report
export const GET_REPORT_WIDGETS_DATA = 'get_report_widgets_data';

// settings
export const GET_TAVORO_PREFERENCE = 'get_tavoro_preference';
export const GET_TAVORO_PREFERENCE_BIOMETRIC_AUTH_ON_TRX = 'get_tavoro_preference_biometric_auth_on_trx';
export const GET_UPDATE_VERSION = 'get_update_version';

// tags
export const GET_SUGGESTED_TAGS = 'get_suggested_tags';
export const GET_TAGS_COLORS = 'get_tags_colors';

// transaction
export const GET_TRANSACTION_AMOUNT_SUM = 'get_transaction_amount_sum';
export const GET_TRANSACTION_DETAILS = 'get_transaction_details';
export const GET_TRANSACTION_END_DATE = 'get_transaction_end_date';
export const GET_TRANSACTION_START_DATE = 'get_transaction_start_date';
export const GET_TRANSACTION_WIDGETS_DATA = 'get_transaction_widgets_data';

// transfer
export const GET_SHOW_FILTER = 'get_show_filter';
export const GET_TRANSFER_AMOUNT = 'get_transfer_amount';
export const GET_TRANSFER_FROM = 'get_transfer_from';
export const GET_TRANSFER_REASONS = 'get_transfer_reasons';
export const GET_TRANSFER_TO = 'get_transfer_to';
export const GET_TRANSFER_TO_SHABA = 'get_transfer_to_shaba';
export const GET_TRANSFER_TYPE = 'get_transfer_type';

// user
export const GET_CHANGE_PHONE_NUMBER = 'get_change_phone_number';
export const GET_CUSTOMER_DEFINITION_STATUS = 'get_customer_definition_status';
export const GET_FILE_TOKEN = 'get_file_token';
export const GET_IRANIAN_SCORE = 'get_iranian_score';
export const GET_USER_INFO = 'get_user_info';
export const GET_USER_NATIONAL_CODE = 'get_user_national_code';
export const GET_USER_PERMISSIONS = 'get_user_permissions';
export const GET_USER_PHONE_NUMBER = 'get_user_phone_number';

// widgets
export const GET_AVAILABLE_WIDGETS = 'get_available_widgets';
export const GET_MINE_WIDGETS = 'get_mine_widgets';
export const GET_WIDGETS_ACTIONS = 'GET_WIDGETS_actions';
export const GET_WIDGETS_DATA = 'get_widgets_data';
export const GET_WIDGETS_DEFAULT_CONFIG = 'get_widgets_default_config';
export const GET_WIDGETS_DETAILS = 'get_widgets_details';
export const GET_WIDGETS_ID = 'get_widgets_id';
export const GET_WIDGETS_TYPES = 'get_widgets_types';
export const SET_WIDGET_USER_CONFIG = 'set_widget_user_config';

// No reducer handles these
export const GET_APP_PERMISSIONS = 'get_app_permissions';
export const GET_SHORTCUT_WIDGETS_DATA = 'get_shortcut_widgets_data';

// Every slice
/** Another customer signs in, or the session ends. */
export const CLEAR_CUSTOMER = 'clear_customer';
