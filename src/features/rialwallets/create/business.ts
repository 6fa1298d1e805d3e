import { FormValidatorUtil, requiredField } from '@/core/util/FormValidatorUtil';
import type { BusinessWallet, TerminalRecord } from '../types';

export interface TerminalDetail {
  name: string;
  value?: string | null;
}

const ROWS = [
  ['نام', 'name'],
  ['نام خانوادگی', 'lastName'],
  ['شماره پایانه', 'terminalNo'],
  ['کد پستی', 'postalCode'],
  ['شماره حساب', 'accountNo'],
  ['کد مالیاتی', 'economicCode'],
] as const;

export const detailsOf = (terminal: TerminalRecord): TerminalDetail[] =>
  ROWS.map(([name, field]) => ({ name, value: String(terminal[field] ?? '') }));

export const bodyOf = (terminal: TerminalRecord): BusinessWallet => ({
  merchantName: terminal.shopName,
  posSerial: terminal.terminalNo,
  postalCode: terminal.postalCode,
  settlementAccount: terminal.accountNo,
  taxCode: terminal.economicCode,
});

/**
 * The request for a business wallet, made from the rows that show a terminal's details. Without a shop name, the wallet
 * gets the name of the owner.
 */
export function bodyOfDetails(details: readonly TerminalDetail[]): BusinessWallet {
  const valueOf = (label: string) => details.find(({ name }) => name.trim() === label)?.value ?? '';
  const terminal: TerminalRecord = Object.fromEntries(ROWS.map(([label, field]) => [field, valueOf(label)]));
  const owner = `${terminal.name} ${terminal.lastName}`.trim();
  return bodyOf({ ...terminal, shopName: valueOf('نام پذیرنده') || valueOf('نام فروشگاه') || owner });
}

export const FIELDS = {
  POS_SERIAL: { name: 'posSerial', label: 'سریال پذیرنده' },
  MERCHANT_NAME: { name: 'merchantName', label: 'نام پذیرنده' },
  SETTLEMENT_ACCOUNT: { name: 'settlementAccount', label: 'شماره حساب پذیرندده' },
  POSTAL_CODE: { name: 'postalCode', label: 'کد پستی', length: 10 },
  TAX_CODE: { name: 'taxCode', label: 'کد مالیاتی ' },
} as const;

export const businessWalletValidators = new FormValidatorUtil(Object.values(FIELDS).map(requiredField));
