import { CONTACT_TYPE } from '../constants/transfers';
import type { Contact } from '../types/contact';

const line = (label: string, value: string | undefined) => (value ? `${label}${value}\n` : '');

const PAYMENTS = {
  CHARGE: ['خرید', 'شارژ'],
  BILL: ['پرداخت', ''],
  PACKAGE_CHARGE: ['خرید', 'بسته اینترنتی'],
} as const;

interface Payment {
  type: keyof typeof PAYMENTS;
  amount: string;
  source: string;
  trackingCode?: string;
  subject?: string;
  closing?: string;
  depositId?: string;
}

export const createPaymentMessage = ({
  type,
  amount,
  source,
  trackingCode,
  subject = '',
  closing = '',
  depositId,
}: Payment) =>
  `${PAYMENTS[type].join(' ')} ${subject} با مبلغ ${amount} ریال از سپرده \n ${source} \n` +
  line('کد پیگیری:', trackingCode) +
  line('شناسه واریز:', depositId) +
  closing;

interface Transfer {
  amount: string;
  type?: string;
  /** Without a destination, the text describes a withdrawal. */
  destination?: Pick<Contact, 'title' | 'fullName'>;
  sourceNumber?: string;
  sourceLabel?: string;
  destinationNumber?: string;
  destinationLabel?: string;
  trackingCode?: string;
  depositId?: string;
  closing?: string;
}

export const createTransferMessage = ({ amount, type, destination, closing = '', ...details }: Transfer) => {
  const kind = type === CONTACT_TYPE.card ? 'کارت' : 'سپرده';
  const { sourceNumber, sourceLabel = `از ${kind}`, destinationNumber, destinationLabel = `به ${kind}` } = details;
  const from = sourceNumber ? `${sourceLabel} ${sourceNumber}` : '';
  const to = destinationNumber ? `${destinationLabel} ${destinationNumber}` : '';
  const end = `\n${line('کد پیگیری: ', details.trackingCode)}${line('شناسه واریز: ', details.depositId)}${closing}`;
  return destination
    ? `واریز مبلغ ${amount} ریال ${from}  ${to} ${destination.title || destination.fullName || ''}${end}`
    : `برداشت مبلغ ${amount} ریال ${from}${end}`;
};
