/*
 * Holds the decisions behind a deposit, withdrawal or transfer, apart from any screen state: which
 * limit applies, whether the form is complete, whether a receiver's id is valid, and which request
 * to build. The useMove hook calls them in that role and keeps the form itself.
 */
import { eventNames } from '@/core/analytics';
import type { RialWalletLimits } from '@/core/types/config';
import type { Deposit } from '@/core/types/deposit';
import { FormValidatorUtil, requiredField } from '@/core/util/FormValidatorUtil';
import type { MoveTitles } from '../actionTitles';
import { DigitalRialApi } from '../api';
import type { MoveKind } from '../kinds';
import type { Wallet } from '../types';

export interface MoveForm {
  /** Digits without separators. */
  amount: string;
  receiverID: string;
  /**
   * Stays undefined for transfers and for withdrawals that need no chosen deposit.
   */
  selectedDeposit?: Deposit;
}

const FIELDS = {
  WALLET_ID: { label: 'شناسه کیف پول مقصد', name: 'wallet_id' },
  AMOUNT: { label: 'مبلغ', name: 'amount' },
} as const;

const WALLET_ID = { field: FIELDS.WALLET_ID.name, label: FIELDS.WALLET_ID.label };

/**
 * Order matters: the first broken rule supplies a field's message, so a short id with a letter is
 * reported as too short. Messages omit the field's label, which is put in front of them.
 */
export const rialTransferValidators = new FormValidatorUtil<'wallet_id' | 'amount'>([
  requiredField(FIELDS.WALLET_ID),
  { ...WALLET_ID, method: 'isLength', args: [{ min: 14 }], validWhen: true, message: 'نباید کمتر از ۱۴ کاراکتر باشد.' },
  {
    ...WALLET_ID,
    method: (value: string) => /^\d+$/.test(value),
    validWhen: true,
    message: 'نباید غیر از مقادیر عددی باشد.',
  },
  requiredField(FIELDS.AMOUNT),
]);

/** The QR code of a wallet contains only its id. */
export const isWalletId = (scanned: string) => /^\d{14}$/.test(scanned);

const LIMIT_KEYS = {
  deposit: 'chargeLimitAmount',
  withdraw: 'dechargeLimitAmount',
  transfer: 'transferLimitAmount',
} as const;

/**
 * A BUSINESS wallet has a limit for withdrawals alone; its deposits and transfers give undefined,
 * as does a missing configuration. Other types, unknown ones included, use the key of their kind.
 */
export function limitsOf(kind: MoveKind, { walletType }: Wallet, walletSize?: RialWalletLimits | null) {
  if (walletType !== 'BUSINESS') return walletSize?.[LIMIT_KEYS[kind]];
  return kind === 'withdraw' ? walletSize?.businessDechargeLimitAmount : undefined;
}

/** Whether every field that the form shows is filled in. */
export const isFilled = ({ activeDeposit, receiverIdTitle }: MoveTitles, form: MoveForm) =>
  Boolean(Number(form.amount) && (!activeDeposit || form.selectedDeposit) && (!receiverIdTitle || form.receiverID));

/** The request for a deposit, withdrawal or transfer, and its analytics event. */
export function orderOf(
  kind: MoveKind,
  { walletID, walletType }: Wallet,
  { amount, receiverID, selectedDeposit }: MoveForm,
) {
  // Without a chosen deposit accountNumber is undefined and vanishes from the JSON body.
  const withDeposit = { accountNumber: selectedDeposit?.accountNumber, amount, walletID };
  switch (kind) {
    case 'deposit':
      return { event: eventNames.purchaseRial, order: DigitalRialApi.purchaseDigitalRial(withDeposit) };
    case 'withdraw':
      return {
        event: walletType === 'BUSINESS' ? eventNames.saleRialBusiness : eventNames.saleRial,
        order: DigitalRialApi.sellDigitalRial(withDeposit),
      };
    // The sender's id is called fromWalletId here, not walletID as in the other two requests.
    case 'transfer':
      return {
        event: eventNames.transferRial,
        order: DigitalRialApi.transferDigitalRial({ receiverID, amount, fromWalletId: walletID }),
      };
  }
}
