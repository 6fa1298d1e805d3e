/*
 * Runs a move from opening the form to sending the order. The open function sets the kind and
 * shows the form, proceed checks the values and presents the confirmation, and onSubmit builds the
 * order from the same state. Scanning a receiver's code is a detour that closes the form's sheet
 * and later returns to it, so the values live here and not in the sheet.
 */
import { useRef, useState } from 'react';
import { useSources, type SheetHandle } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { useAppSelector } from '@/core/statestore/store';
import { toasts } from '@/core/toast';
import { keyboard } from '@/platform/keyboard';
import { WALLET_ACTION_TITLES } from '../actionTitles';
import { checkMinimum } from '../amounts';
import { DigitalRialApi } from '../api';
import type { MoveKind } from '../kinds';
import { sendRials } from '../sendRials';
import type { Wallet } from '../types';
import { isWalletId, limitsOf, orderOf, rialTransferValidators, type MoveForm } from './rules';

const EMPTY: MoveForm = { amount: '', receiverID: '' };

export type Move = ReturnType<typeof useMove>;

/**
 * The form for deposits to a wallet, withdrawals and transfers. It keeps its values while its sheet is closed to scan
 * the receiver's code.
 */
export function useMove(wallet: Wallet) {
  const walletSize = useAppSelector((state) => state.app.walletRialConfig);
  const sources = useSources('NORMAL_TRANSFER', wallet.walletType === 'CUSTOMER');
  const formSheet = useRef<SheetHandle>(null);
  const confirmationSheet = useRef<SheetHandle>(null);
  const [kind, setKind] = useState<MoveKind>('deposit');
  const [form, setForm] = useState(EMPTY);
  const [validation, setValidation] = useState(() => rialTransferValidators.valid());
  /**
   * "interrupted": the scanner was closed without a result, so the next transfer starts with the values typed before.
   */
  const [scan, setScan] = useState<'camera' | 'confirming' | 'interrupted'>();
  const limits = limitsOf(kind, wallet, walletSize);

  // Merges into the latest state, so two changes in a row do not overwrite each other.
  const change = (fields: Partial<MoveForm>) => setForm((before) => ({ ...before, ...fields }));

  // Clearing the scan step also ends "interrupted", so a later open starts empty again.
  const showForm = () => {
    setScan(undefined);
    setValidation(rialTransferValidators.valid());
    formSheet.current?.present();
  };

  // After an interrupted scan, open('transfer') keeps the typed amount, while open('deposit')
  // clears it.
  const open = (wanted: MoveKind) => {
    if (scan !== 'interrupted' || wanted !== 'transfer') setForm(EMPTY);
    setKind(wanted);
    showForm();
  };

  const [proceed, isAsking] = useLockedRequest(async () => {
    const { amount, receiverID } = form;
    keyboard.dismiss();
    // Deposits and withdrawals have no receiver, so these validators would refuse them for an
    // empty wallet_id.
    if (kind === 'transfer') {
      const checked = rialTransferValidators.validate({ wallet_id: receiverID, amount });
      setValidation(checked);
      if (!checked.isValid) return;
    }
    // Checked before the inquiry, so an amount that fails costs no request.
    if (!checkMinimum(amount, limits)) return;
    if (kind === 'transfer') {
      generatingAnalyticEvent(eventNames.transferRial);
      const { status } = await DigitalRialApi.inquiry({ fromWalletId: wallet.walletID, receiverID, amount });
      // Any other status ends here with the form still open and no confirmation shown.
      if (status !== 200) return;
    }
    // A notification may have closed the form meanwhile.
    if (formSheet.current?.isOpen()) confirmationSheet.current?.present();
  });

  const onSubmit = () => {
    const { event, order } = orderOf(kind, wallet, form);
    generatingAnalyticEvent(event);
    // The callback dismisses both sheets, since the form is still open beneath the confirmation.
    return sendRials(order, () => [confirmationSheet, formSheet].forEach((sheet) => sheet.current?.dismiss()));
  };

  const receiverScan = {
    step: scan,
    start() {
      generatingAnalyticEvent(eventNames.transferScanRial);
      keyboard.dismiss();
      formSheet.current?.dismiss();
      setScan('camera');
    },
    // The form's sheet stays closed; its values wait for the next open('transfer').
    stop: () => setScan('interrupted'),
    read(text: string) {
      // The step remains 'camera' after a bad code, so the customer can scan another.
      if (!isWalletId(text)) {
        const complaint = { text1: 'خطا در ارسال درخواست', text2: 'عکس QR نامعتبر است.' };
        return toasts.show({ type: 'error', ...complaint, position: 'top', visibilityTime: 2000 });
      }
      change({ receiverID: text });
      setScan('confirming');
    },
    accept: showForm,
    // Only the receiver is emptied; the amount survives.
    reject() {
      change({ receiverID: '' });
      showForm();
    },
  };

  return {
    wallet,
    actionTitles: WALLET_ACTION_TITLES(wallet)[kind],
    form,
    validation,
    limits,
    idLength: walletSize?.walletIdSize?.max || 14,
    sources,
    formSheet,
    confirmationSheet,
    isAsking,
    open,
    change,
    proceed,
    onSubmit,
    receiverScan,
  };
}
