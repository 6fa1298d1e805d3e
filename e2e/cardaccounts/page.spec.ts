import type { Page } from '@playwright/test';
import { USUAL_SECRETS } from '../../bank/books/cards';
import { cardNumber } from '../../bank/books/numbers';
import { CARD_NUMBERS } from '../../bank/seed/cardkinds';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { leaveFor, openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const { cvv2, pin } = USUAL_SECRETS;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const text = (page: Page, words: string) => page.getByText(words).filter({ visible: true }).first();
const openCard = (page: Page, title: string) => page.getByRole('button', { name: title }).click();
const inGroups = (pan: string) => new RegExp(pan.replace(/(\d{4})(?=\d)/g, '$1\\s*'));
const cardAt = (bank: Bank, number: string) => bank.steer.books.cards.find(({ pan }) => pan === number);

async function openCards(page: Page) {
  await page.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await page.getByRole('tab', { name: /کارت‌ها/ }).click();
}

/** The bank confirms the next activation at once, but its card system shows the card as inactive for three more seconds. */
function takeEffectLate(bank: Bank, number: string) {
  const own = cardAt(bank, number)?.own;
  const before = { status: own?.status };
  const confirmation = bank.steer.hold('POST /cards/:id/active');
  void confirmation.arrived.then(() => {
    Object.assign(own ?? {}, before);
    setTimeout(() => Object.assign(own ?? {}, { status: 'ACTIVE' }), 3000);
    confirmation.release();
  });
}

/**
 * The address of the next link that leads out of the app. The link isn't followed, because a full browser would ask for
 * permission to open another app. No journey can see that dialog, and the page would get no more presses.
 */
async function catchNextLink(page: Page) {
  const link = await page.evaluateHandle(() => {
    const address = new Promise<string>((done) =>
      navigation.addEventListener('navigate', (event) => {
        if (event.destination.sameDocument) return;
        event.preventDefault();
        done(event.destination.url);
      }),
    );
    return { address };
  });
  return () => link.evaluate(({ address }) => address);
}

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await openCards(page);
});

test('another bank’s card is asked, changed and deleted under the number that it has now', async ({ page, bank }) => {
  const slow = bank.steer.hold('GET /cards/:id');
  await openCard(page, 'کارت خرید خانه');
  await slow.arrived;
  await button(page, 'بازگشت').click();
  await openCard(page, 'کارت حقوق');
  await button(page, 'موجودی').click();
  const late = page.waitForResponse(`**/cards/${cardAt(bank, CARD_NUMBERS.debit)?.id}`);
  slow.release();
  await late;

  await field(page, 'CVV2').fill(cvv2);
  await field(page, 'رمز دوم کارت').fill(pin);
  await button(page, 'تایید و انجام').click();
  await expect(text(page, 'موجودی قابل برداشت')).toBeVisible();
  await expect(sheet(page, 'اطلاعات تکمیلی')).toHaveCount(0);

  const renewed = cardNumber('589210', 987_654_321);
  await button(page, 'گزینه‌های بیشتر').click();
  await expect(button(page, 'شعبه')).toHaveCount(0);
  await button(page, 'ویرایش کارت').click();
  await field(page, 'شماره کارت').fill(renewed);
  await sheet(page, 'تاریخ انقضا').getByText('مهر', { exact: true }).click();
  bank.steer.next('GET /cards/:id', 500, {});
  await button(page, 'ذخیره').click();
  await expect(page.getByRole('heading', { name: inGroups(renewed) })).toBeVisible();
  await expect(page.getByText('موجودی قابل برداشت')).toBeHidden();

  await button(page, 'تراکنش ها').click();
  await field(page, 'رمز دوم کارت').fill('۱۲۳۴۵۶۷');
  await button(page, 'تایید').click();
  await expect(text(page, '2٬600٬000')).toBeVisible();
  expect(bank.steer.requestsTo('POST /cards/balance')).toMatchObject([
    { body: { cardNumber: CARD_NUMBERS.otherBank } },
  ]);
  expect(bank.steer.requestsTo('POST /cards/statements')).toMatchObject([{ body: { cardNumber: renewed, pin } }]);

  await button(page, 'حذف کارت').click();
  await page.getByRole('dialog').getByRole('button', { name: 'حذف کارت' }).click();
  await expect(page.getByRole('button', { name: 'کارت مؤسسه' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'کارت حقوق' })).toHaveCount(0);
  expect(cardAt(bank, renewed)).toBeUndefined();
});

test('an own card gets its dynamic PIN’s key and is blocked; its secrets don’t outlive their sheet', async ({
  page,
  bank,
}) => {
  await openCard(page, 'کارت خرید خانه');
  await button(page, 'فعال‌سازی رمز پویا').click();
  await field(page, 'CVV2').fill(cvv2);
  await button(page, 'فعال‌سازی رمز دوم پویا').click();
  const keySheet = sheet(page, 'روش ارسال کد فعال‌سازی');
  await expect(keySheet).toContainText(/0999000.*1112#\d+/);
  await expect(field(page, 'CVV2')).toHaveCount(0);
  const composer = await catchNextLink(page);
  await button(page, 'ارسال پیامک').click();
  expect(await composer()).toMatch(/^sms:0999000\?body=1112%23\d+$/);
  await expect(keySheet).toBeVisible();
  await leaveFor(page, 5);
  await expect(keySheet).toHaveCount(0);

  await button(page, 'غیرفعال‌سازی کارت').click();
  await field(page, 'CVV2').fill(cvv2);
  await field(page, 'رمز دوم ثابت کارت').fill('7654321');
  await button(page, 'مسدودی کارت').click();
  await expect(text(page, 'اطلاعات کارت یا رمز دوم درست نیست.')).toBeVisible();
  await expect(field(page, 'CVV2')).toHaveValue(cvv2);
  await page.keyboard.press('Escape');
  await expect(field(page, 'CVV2')).toHaveCount(0);

  await button(page, 'غیرفعال‌سازی کارت').click();
  await expect(field(page, 'CVV2')).toHaveValue('');
  await expect(field(page, 'رمز دوم ثابت کارت')).toHaveValue('');
  await field(page, 'CVV2').fill(cvv2);
  await field(page, 'رمز دوم ثابت کارت').fill(pin);
  await button(page, 'مسدودی کارت').click();
  await expect(page.getByRole('tab', { name: /کارت‌ها/ })).toBeVisible();
  expect(cardAt(bank, CARD_NUMBERS.debit)?.own?.status).toBe('BLOCK');
});

test('an inactive card is activated by a press, a new one by its full number', async ({ page, bank }) => {
  await openCard(page, 'کارت قدیمی');
  takeEffectLate(bank, CARD_NUMBERS.warm);
  await button(page, 'فعال‌سازی کارت').click();
  await expect(button(page, 'برداشت از این کارت')).toBeVisible({ timeout: 20_000 });
  await button(page, 'بازگشت').click();

  await openCard(page, 'کارت تازه');
  await button(page, 'فعال‌سازی کارت').click();
  takeEffectLate(bank, CARD_NUMBERS.embossing);
  for (const [typed, told] of [
    ['', 'مقدار الزامی است.'],
    ['6815308222222281', 'شماره کارت اشتباه است.'],
    [CARD_NUMBERS.embossing, 'کارت شما با موفقیت فعال شد.'],
  ] as const) {
    await field(page, 'شماره کارت').fill(typed);
    await field(page, 'شماره کارت').press('Enter');
    await expect(text(page, told)).toBeVisible();
  }
  await expect(page.getByRole('tab', { name: 'تاورو', exact: true })).toHaveAttribute('aria-selected', 'true');
  expect(bank.steer.requestsTo('POST /cards/:id/active').map(({ body }) => body)).toEqual([
    { pan: CARD_NUMBERS.warm },
    { pan: CARD_NUMBERS.embossing },
  ]);
  await openCards(page);
  await expect(page.getByText('مجموع 14 کارت فعال')).toBeVisible({ timeout: 20_000 });
});

test('what the bank has done though its answer was lost shows on the page and in the list', async ({ page, bank }) => {
  const loseAnswerTo = async (route: Parameters<typeof bank.steer.cutOff>[0], send: () => Promise<void>) => {
    bank.steer.cutOff(route);
    const before = bank.steer.requestsTo(route).length;
    await send();
    await expect.poll(() => bank.steer.requestsTo(route).length).toBe(before + 1);
  };
  const closeSheet = () => page.getByRole('dialog').getByRole('button', { name: 'بستن' }).click();

  await openCard(page, 'کارت تازه');
  await button(page, 'فعال‌سازی کارت').click();
  await field(page, 'شماره کارت').fill(CARD_NUMBERS.embossing);
  await loseAnswerTo('POST /cards/:id/active', () => field(page, 'شماره کارت').press('Enter'));
  await closeSheet();

  await button(page, 'غیرفعال‌سازی کارت').click();
  await field(page, 'CVV2').fill(cvv2);
  await field(page, 'رمز دوم ثابت کارت').fill(pin);
  const slow = bank.steer.hold('GET /cards/:id');
  await loseAnswerTo('POST /cards/:id/block', () => button(page, 'مسدودی کارت').click());
  await closeSheet();
  await slow.arrived;
  await expect(button(page, 'غیرفعال‌سازی کارت')).toHaveCount(0);
  slow.release();
  await expect(text(page, 'این کارت مسدود است.')).toBeVisible();
  await button(page, 'بازگشت').click();

  await openCard(page, 'تنخواه دفتر');
  await button(page, 'حذف کارت').click();
  await loseAnswerTo('DELETE /cards/:id', () =>
    page.getByRole('dialog').getByRole('button', { name: 'حذف کارت' }).click(),
  );
  await button(page, 'بازگشت').click();
  await expect(page.getByRole('button', { name: 'کارت مؤسسه' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'تنخواه دفتر' })).toHaveCount(0);
});

test('bon, loyalty and credit cards show their own figures, also after a failed read', async ({ page, bank }) => {
  const retry = () => page.getByRole('button', { name: /^تلاش مجدد/ }).click();
  bank.steer.next('POST /cards/bon/statements', 500, {});
  await openCard(page, 'بن کارت');
  await retry();
  await expect(text(page, '1٬250٬000')).toBeVisible();
  const left = text(page, 'موجودی قابل برداشت').locator('../..');
  await button(page, 'موجودی').click();
  await expect(left).toContainText('12٬500٬000');
  // A new statement may hold a purchase, so the balance above it is asked for again.
  bank.steer.next('POST /cards/bon/balance', 200, { availableBalance: 11_000_000 });
  await button(page, 'تراکنش ها').click();
  await expect(left).toContainText('11٬000٬000');
  await button(page, 'بازگشت').click();

  bank.steer.next('GET /selvaneCard/balance/:id', 500, {});
  await openCard(page, 'کارت سلوانداران');
  await button(page, 'سلوان داران').click();
  const plan = sheet(page, 'اطلاعات طرح سلوان داران');
  await expect(plan).toContainText('واریز');
  await retry();
  await expect(plan).toContainText('موجودی قابل برداشت');
  await plan.getByRole('button', { name: 'بستن' }).click();
  await button(page, 'بازگشت').click();

  bank.steer.next('GET /cards/:id/credit/invoices', 500, {});
  await openCard(page, 'کارت اعتباری');
  await expect(text(page, 'مانده اعتبار').locator('../..')).toContainText('197٬500٬000');
  await retry();
  await page.getByRole('button', { name: 'دوره 1 - ' }).click();
  await expect(text(page, 'برای این دوره ثبت نشده است.')).toBeVisible();
  await button(page, 'جزئیات بیشتر').click();
  await expect(sheet(page, 'جزئیات دوره')).toContainText('شعبه حساب101');
});

test('a card’s star is switched twice, and the card goes to the Transfer tab as source or destination', async ({
  page,
}) => {
  await openCard(page, 'میروکارت');
  for (const told of [/اضافه شد/, /حذف شد/]) {
    await button(page, 'گزینه‌های بیشتر').click();
    await button(page, 'منتخب').click();
    await expect(page.getByText(told)).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  const onTransferTab = async (pan: string) => {
    await expect(page.getByRole('tab', { name: 'انتقال وجه' })).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByRole('button', { name: inGroups(pan) })).toBeVisible();
  };
  await button(page, 'برداشت از این کارت').click();
  await onTransferTab(CARD_NUMBERS.branded);

  await openCards(page);
  await openCard(page, 'هدیه تولد');
  await button(page, 'واریز به این کارت').click();
  await onTransferTab(CARD_NUMBERS.gift);
});
