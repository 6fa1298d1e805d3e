import type { Page } from '@playwright/test';
import { USUAL_SECRETS } from '../../bank/books/cards';
import { cardNumber } from '../../bank/books/numbers';
import { CARD_NUMBERS } from '../../bank/seed/cardkinds';
import { PEOPLE } from '../../bank/seed/people';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const NEW_CARD = cardNumber('610433', 123_456_789);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const inPersian = (digits: string) => digits.replace(/\d/g, (digit) => '۰۱۲۳۴۵۶۷۸۹'.charAt(Number(digit)));

async function openCards(page: Page) {
  await page.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await page.getByRole('tab', { name: /کارت‌ها/ }).click();
}

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
});

test('only cards that can be used count as active', async ({ page, bank }) => {
  const otherItems = ['ACTIVE', 'BLOCK', 'WARM', 'EMBOSSING', 'SENT_FOR_CARD_ISSUE', undefined].map((name, id) => ({
    id,
    pan: cardNumber('610433', id),
    status: name && { name },
  }));
  bank.steer.next('GET /cards', 200, { otherItems });
  await openCards(page);
  await expect(page.getByText('مجموع 2 کارت فعال')).toBeVisible();
});

test('a card is added with the number that is on the screen, and once', async ({ page, bank }) => {
  await openCards(page);
  await page.getByRole('button', { name: /کارت دوم خانه/ }).click();
  await expect(page.getByText('کارت تاورویی شما در حال آماده‌سازی است.')).toBeVisible();

  await button(page, 'اضافه کردن کارت').click();
  const number = page.getByRole('textbox', { name: 'شماره کارت' });
  const expiry = page.getByRole('dialog', { name: 'تاریخ انقضا' });
  await expect(number).toBeFocused();
  const chooseMehr = async () => {
    await expiry.getByText('مهر', { exact: true }).click();
    await expect(expiry).toBeHidden();
  };
  await number.fill(inPersian(NEW_CARD.replace(/(\d{4})(?=\d)/g, '$1-')));
  await chooseMehr();
  await number.fill(NEW_CARD.slice(0, 15));
  await button(page, 'ذخیره').click();
  await expect(page.getByText('شماره کارت را دوباره بررسی کنید.')).toBeVisible();

  await number.fill(NEW_CARD);
  await chooseMehr();
  await page.getByRole('radio', { name: 'رنگ 2' }).click();
  const held = bank.steer.hold('POST /cards');
  await button(page, 'ذخیره').dblclick();
  await held.arrived;
  await expect(button(page, 'بازگشت')).toBeDisabled();
  held.release();

  await expect(page.getByRole('button', { name: /کارت بانک ملت/ })).toBeVisible();
  expect(bank.steer.requestsTo('POST /cards')).toHaveLength(2);
  expect(bank.steer.books.cards.at(-1)).toMatchObject({ pan: NEW_CARD, expireMonth: '07', color: expect.any(String) });
});

test('a gift card tells its balance after a failed list, and its PIN is forgotten', async ({ page, bank }) => {
  bank.steer.next('GET /cards', 500, {});
  await openCards(page);
  await expect(page.getByText('فهرست کارت‌ها دریافت نشد.')).toBeVisible();

  await button(page, 'موجودی کارت هدیه').click();
  const number = page.getByLabel('شماره کارت هدیه');
  const pin = page.getByLabel('رمز دوم کارت');
  await number.fill(CARD_NUMBERS.gift.slice(0, 15));
  await button(page, 'تایید و انجام').click();
  await expect(page.getByText('شماره کارت هدیه را صحیح وارد کنید.')).toBeVisible();
  await expect(page.getByText('رمز دوم کارت الزامی است.')).toBeVisible();

  await number.fill(inPersian(CARD_NUMBERS.gift));
  await pin.fill('1111');
  await pin.press('Enter');
  await expect(page.getByText('اطلاعات کارت یا رمز دوم درست نیست.')).toBeVisible();
  await pin.fill(inPersian(USUAL_SECRETS.pin));
  await pin.press('Enter');

  await expect(pin).toBeHidden();
  const result = page.getByRole('dialog', { name: 'اطلاعات کارت هدیه' });
  await expect(result.getByText('موجودی قابل برداشت').locator('../..')).toContainText(/7.500.000/);
  await expect(result.getByRole('img', { name: 'برداشت' })).toHaveCount(3);
  await result.getByRole('button', { name: 'بستن' }).click();

  await button(page, 'موجودی کارت هدیه').click();
  await expect(number).toHaveValue('6815-3031-1111-1134');
  await expect(pin).toHaveValue('');
});
