import type { Page } from '@playwright/test';
import { USUAL_SECRETS } from '../../bank/books/cards';
import { OUTSIDERS } from '../../bank/seed/month';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn } from '../signedIn';

const chooseEnds = async (page: Page, source: string, destination: string, typed?: string) => {
  await page.getByRole('tab', { name: 'انتقال وجه', exact: true }).click();
  await page.getByTestId('transfer-source').click();
  const sources = page.getByRole('dialog', { name: 'انتخاب مبدأ' });
  await sources.getByRole('tab', { name: /^(کارت|هدیه)/.test(source) ? /کارت/ : /سپرده/ }).click();
  await sources.getByText(source).click();
  await page.getByTestId('transfer-destination').click();
  const book = page.getByRole('dialog', { name: 'مقصد انتقال وجه' });
  if (typed) await book.getByRole('textbox').fill(typed);
  await book.getByRole('button', { name: destination }).first().click();
  await page.getByRole('button', { name: 'ادامه' }).click();
};

/**
 * Signs Sara in and goes on to the amount's page. The destination is a name from the list of saved destinations or, if
 * `typed` is a number, the name of its holder.
 */
export const choose = async (page: Page, bank: Bank, source: string, destination: string, typed?: string) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await chooseEnds(page, source, destination, typed);
};

export const enter = async (page: Page, amount: string) => {
  await page.getByLabel('مبلغ (ریال)').fill(amount);
  await page.getByRole('button', { name: 'تایید مبلغ انتقال' }).click();
};

/**
 * Prepares a transfer of 100,000 rials from a gift card, from a page with the tabs to the final check. The card has a
 * static PIN, so no code is needed.
 */
export const fillGiftCardForm = async (page: Page) => {
  await chooseEnds(page, 'هدیه تولد', OUTSIDERS.mother.name);
  await enter(page, '100000');
  await page.getByRole('button', { name: /کارت به کارت.*کارمزد 5٬800 ریال/ }).click();
  await page.getByLabel('CVV2').fill(USUAL_SECRETS.cvv2);
  await page.getByLabel('رمز دوم ثابت کارت').fill(USUAL_SECRETS.pin);
};

/** Signs Sara in and prepares the same transfer. Only the press that sends the money is missing. */
export const fillGiftCardTransfer = async (page: Page, bank: Bank) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await fillGiftCardForm(page);
};
