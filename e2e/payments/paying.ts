import type { Page } from '@playwright/test';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn, tapNotification } from '../signedIn';
import { expect } from '../test';

const { sara } = PEOPLE;

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
export const inSheet = (page: Page, name: string | RegExp) => page.getByRole('dialog').getByRole('button', { name });
export const customer = (bank: Bank) => bank.steer.customer(sara.nationalCode);
export const deposit = (bank: Bank) => bank.steer.books.ledger.accountsOf(customer(bank))[0]!;
export const lastMove = (bank: Bank) => bank.steer.books.ledger.moves.at(-1)!;

export const signInAsSara = async (page: Page, bank: Bank) => {
  await openApp(page);
  await signIn(page, bank, sara);
};

export const openService = async (page: Page, tile: string) => {
  await page.getByRole('tab', { name: 'پرداخت' }).click();
  await page.getByRole('button', { name: tile, exact: true }).click();
};

export const giveCode = async (page: Page, bank: Bank) =>
  page.getByLabel('کد تایید', { exact: true }).fill(await bank.steer.code(sara.phoneNumber));

export const choose = async (page: Page, field: string, row: string | RegExp) => {
  await page.getByTestId(field).click();
  await inSheet(page, row).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};

export const chooseDeposit = (page: Page, bank: Bank) => inSheet(page, deposit(bank).title).click();

/** Opens the final check of a top-up like Sara's newest one. */
export const repeatTopUp = async (page: Page) => {
  await tapNotification(page, { internalPage: 'tavoroTransactions' });
  // Home lists the newest payments too.
  await expect(page.getByRole('tab', { name: 'پرداخت' })).toBeHidden();
  await button(page, /خرید شارژ.*سارا/)
    .first()
    .click();
  await button(page, 'تکرار تراکنش').click();
};

/** Pays, from the final check to the receipt. */
export const pay = async (page: Page, bank: Bank) => {
  await button(page, 'تایید و پرداخت').click();
  await giveCode(page, bank);
  await expect(button(page, 'بازگشت به خانه')).toBeVisible();
};
