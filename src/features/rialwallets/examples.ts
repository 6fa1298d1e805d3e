/*
 * Supplies sample route parameters for the wallet screens, keyed by route name. Entries are either
 * undefined, for a screen opened without parameters, or async functions that fetch real wallets
 * and terminals when called, so the ids belong to the current customer.
 */
import type { Examples } from '@/core/navigation/screenExamples';
import { verdictOn } from '@/core/net/verdict';
import { DigitalRialApi } from './api';
import { bodyOf, detailsOf } from './create/business';

const firstWallet = async () => (await DigitalRialApi.getDigitalRialWallet()).data?.[0];
/**
 * The empty object lets callers read a terminal's properties even when the customer has none.
 */
const firstTerminal = async () => (await DigitalRialApi.getMineTerminals()).data?.[0] ?? {};
const personal = async () => ({ walletID: (await firstWallet())?.walletID ?? '' });

/** Creates the wallet of the customer's card terminal when an example first needs it. */
const business = async () => {
  const terminal = await firstTerminal();
  // A terminal without a digitalRialState has no wallet yet, so one is requested first.
  if (!terminal.digitalRialState) await verdictOn(DigitalRialApi.createBusinessDigitalRialWallet(bodyOf(terminal)), {});
  // The list is fetched after the creation so that it can include the new wallet; a terminalNumber
  // marks the business one.
  return (await DigitalRialApi.getDigitalRialWallet()).data?.find(({ terminalNumber }) => terminalNumber);
};

export const examples: Examples = {
  digitalRialWalletTermsOfService: [undefined],
  terminals: [undefined],
  digitalRialWalletRegister: [undefined],
  digitalRialWalletBusinessRegister: [async () => ({ terminalDetails: detailsOf(await firstTerminal()) })],
  digitalWalletList: [undefined],
  digitalRialWallet: [personal, async () => ({ walletID: (await business())?.walletID ?? '' })],
  digitalRialWalletTransactions: [personal],
  digitalRialPurchaseQr: [async () => ({ walletId: (await business())?.walletID ?? '' })],
  digitalRialPurchasesList: [async () => ({ terminalNumber: (await business())?.terminalNumber ?? '' })],
  shareQr: [async () => ({ qr: (await firstWallet())?.qrImageDto }), undefined],
};
