/*
 * Works out which permission keys a customer holds at the moment of the call. Both word lists are
 * split into arrays once, when the module loads, while everything about the customer is read
 * afresh from the ledger, the cards and the customer record. Each key of the full list is tested
 * against a condition of its own if it has one, and otherwise against the list of keys that need a
 * deposit. Keys withheld from the customer are then dropped. Nothing is stored, so an opened
 * deposit or a changed card shows in the next call.
 */
import type { Books } from '.';
import type { Customer } from './customers';

/** All permissions that the app knows. */
const PERMISSIONS = `
active_card active_card_pin2 automatic_transfer bill_inquiry bill_inquiry_bill bill_inquiry_payment
bill_payment biometric_auth_on_trx block_amount_des bpms_comment bpms_guid cancel_automatic_transfer
cancel_bill cancel_bill_inquiry change_block_modification_state_for_account change_shahkar_number
change_status_rial_digital_wallet charge_rial_digital_wallet close_deposit
compare_live_video_with_national_card confirm_package confirm_top_up create_automatic_transfer
create_bill_inquiry create_business_digital_rial_wallet create_card create_card_favorite create_card_transfer
create_contact create_credit_card_issue_request create_debit_card_issue_request create_deposit_favorite
create_device create_digital_rial_wallet create_gift_card_issue_request create_mirvo_card_issue_request
create_loan_request create_normal_transfer create_password_otp create_paya_transfer
create_personal_authentication_request create_satna_transfer create_halde_card_issue_request
decharge_rial_digital_wallet delete_avatar delete_card delete_contact delete_device delete_digital_rial_wallet
disable_digital_rial_wallet edit_avatar edit_card edit_contact edit_password edit_widget_config
edit_widget_mine_list fast_authentication_request fetch_iranian_inquiry get_automatic_transfer
get_selvane_card_balance get_selvane_card_invoices get_balance get_balance_otp get_bill get_bill_inquiry
get_digital_rial_wallet get_funds get_gift_card_statements get_investments get_loan_contracts get_loan_info
get_loan_info_with_iban get_loan_requests get_package_types get_payment_transactions get_statements
get_top_up_types get_unseen_features inquiry_driving_offenses inquiry_negative_score inquiry_package
inquiry_personal_authentication_request inquiry_risk_scored inquiry_tesmo issue_investments login logout
not_in_person_authentication open_account open_first_deposit order_card order_deposit package_charge
payoff_loan request_loan_settlement pay_bill pay_driving_offenses purchase_rial_digital_wallet reissue_card
reserve_package reserve_top_up revoke_investments save_promotion_key scan_national_card_serial send_card_otp
send_gift_request send_digital_present_operations receive_digital_present_operations
get_digital_present_operations setting_changes_version setting_update_version supplementary_bill
terminal_transactions_rial_digital_wallet track_package track_top_up transaction_list_rial_digital_wallet
transfer_business_rial_digital_wallet_by_wallet transfer_rial_digital_wallet update_account_conditions
upload_file view_account_info view_amount_suggestion view_avatar_detail view_card_detail view_card_list
view_contact_destinations view_contact_sources view_deposit_detail view_deposit_list view_device_list
view_file_detail view_iban_detail view_loans_list view_loan_comments view_transaction_list
view_widget_available_list view_widget_data view_widget_mine_list view_widget_option voice_to_command whoami
`
  .trim()
  .split(/\s+/);

/** What ends at a deposit that pays, or belongs to one. */
const NEEDS_DEPOSIT = `
bill_payment confirm_top_up create_credit_card_issue_request create_debit_card_issue_request
create_gift_card_issue_request create_halde_card_issue_request create_loan_request create_mirvo_card_issue_request
fetch_iranian_inquiry get_digital_present_operations get_funds get_loan_info get_loan_requests
inquiry_driving_offenses inquiry_negative_score inquiry_tesmo receive_digital_present_operations
reserve_package save_promotion_key send_digital_present_operations
`
  .trim()
  .split(/\s+/);

/**
 * One account in the ledger's answer is enough, whatever its balance. `permissionsOf` fetches the
 * accounts itself because it also compares them with the cards.
 */
export const hasDeposit = ({ ledger }: Books, customer: Customer) => ledger.accountsOf(customer).length > 0;

/** What a customer may do follows from what he has at this moment. */
export function permissionsOf(books: Books, customer: Customer): string[] {
  // Only null counts as having no `cif`. `Register.welcome` signs people up with null, so they
  // start on this side of the test.
  const isCustomer = customer.cif !== null;
  const deposits = books.ledger.accountsOf(customer);
  // A key in this table is decided here alone, and the deposit list is not consulted for it. With
  // a `cif` but no deposit, a customer gets both `open_account` and `open_first_deposit`; the
  // first deposit takes away only the latter. For `reissue_card`, `includes` compares account
  // objects by identity, so a copy of an account would not match.
  const conditions: Record<string, boolean> = {
    not_in_person_authentication: !isCustomer,
    open_account: isCustomer,
    open_first_deposit: isCustomer && !deposits.length,
    // The app warns everybody who has this that a new card replaces the old one.
    reissue_card: books.cards.some(({ own }) => own?.status === 'ACTIVE' && deposits.includes(own.account)),
  };
  // The `??` falls through only for keys missing from the table, so a false there stays false.
  // Without a deposit, `login` is given because it is in neither list, but `bill_payment` is
  // refused; one deposit is enough to give both.
  const isGiven = (key: string) => conditions[key] ?? (deposits.length > 0 || !NEEDS_DEPOSIT.includes(key));
  // Withholding has the last word, even over a condition that is met. A customer without a
  // `withheld` list loses nothing, and the result keeps the order of `PERMISSIONS`.
  return PERMISSIONS.filter((key) => isGiven(key) && !customer.withheld?.includes(key));
}
