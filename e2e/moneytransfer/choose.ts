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

/** Signs Sara in and goes on to the amount's page. The destination is a name in the book, or with `typed` the holder of that number. */
export const choose = async (page: Page, bank: Bank, source: string, destination: string, typed?: string) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await chooseEnds(page, source, destination, typed);
};

export const enter = async (page: Page, amount: string) => {
  await page.getByLabel('مبلغ (ریال)').fill(amount);
  await page.getByRole('button', { name: 'تایید مبلغ انتقال' }).click();
};

/** From a page with the tabs to the final check of 100,000 rials from a gift card, whose static PIN needs no code. */
export const fillGiftCardForm = async (page: Page) => {
  await chooseEnds(page, 'هدیه تولد', OUTSIDERS.mother.name);
  await enter(page, '100000');
  await page.getByRole('button', { name: /کارت به کارت.*کارمزد 5٬800 ریال/ }).click();
  await page.getByLabel('CVV2').fill(USUAL_SECRETS.cvv2);
  await page.getByLabel('رمز دوم ثابت کارت').fill(USUAL_SECRETS.pin);
};

/** The same for Sara, who signs in first. Only the last press is missing. */
export const fillGiftCardTransfer = async (page: Page, bank: Bank) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await fillGiftCardForm(page);
};
