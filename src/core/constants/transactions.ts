/** How the outcome of a payment is shown: picture, title, colour of the theme, icon and colour of its tag. */
export const TRANSACTIONS_STATE = {
  FAILED: { image: 'failed', title: 'ناموفق', color: 'danger', icon: 'Close', colorKey: 'RED' },
  SUCCESS: { image: 'success', title: 'موفق', color: 'primary', icon: 'Checked', colorKey: 'GREEN' },
  UNKNOWN: { image: 'unknown', title: 'نامشخص', color: 'gold', icon: 'Close', colorKey: 'ORANGE' },
} as const;

/** Icon of a row in the history of transfers made in the app. */
export const TransactionsStatus = {
  SUCCESS: 'Success',
  FAILED: 'Error',
  UNKNOWN: 'Error',
  SUSPENDED: 'Error',
} as const;

/** What can be done with a transaction from its details. */
export const TRANSACTIONS_DETAILS_TYPE = {
  viewReceipt: 'VIEW_RECEIPT',
  repeatTransaction: 'REPEAT_TRANSACTION',
  receivePdf: 'RECEIVE_PDF',
} as const;
