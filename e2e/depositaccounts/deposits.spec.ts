import type { Page } from '@playwright/test';
import { DEPOSITS } from '../../bank/seed/depositaccounts';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const { parisa } = PEOPLE;
const BLOCKING = 'PATCH /deposits/modify-block-state';
const BUSY = { code: 'BUSY', title: 'خطا', message: 'دوباره تلاش کنید.' };

const button = (page: Page, name: string) => page.getByRole('button', { name });
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });
const confirm = (page: Page, name: string) => sheet(page, name).getByRole('button', { name: 'تایید' }).click();
const accountOf = (bank: Bank, number: string) =>
  bank.steer.books.ledger.accounts.find(({ accountNumber }) => accountNumber === number);
const typeCode = async (page: Page, bank: Bank) => {
  await expect(page.getByLabel('کد تایید').last()).toBeEditable();
  await page.getByRole('textbox', { name: 'کد تایید' }).fill(await bank.steer.code(parisa.phoneNumber));
};

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, parisa);
});
const openTab = (page: Page) => page.getByRole('tab', { name: 'کارت و سپرده' }).click();

test('a page shows its own deposit whatever the order of the answers, and the list follows its changes', async ({
  page,
  bank,
}) => {
  bank.steer.next('GET /deposits', 500, {});
  await openTab(page);
  await button(page, 'تلاش مجدد، فهرست سپرده‌ها').click();
  // The customer has a seventh deposit, but it is blocked.
  await expect(page.getByText('مجموع 6 سپرده فعال')).toBeVisible();

  const slow = bank.steer.hold('GET /deposits/:accountNumber');
  await button(page, DEPOSITS.withBlocks).click();
  await slow.arrived;
  await button(page, 'بازگشت').click();
  await button(page, DEPOSITS.free).click();
  await expect(button(page, 'موجودی کل')).toContainText('5٬000٬000');
  const late = page.waitForResponse(new RegExp(DEPOSITS.withBlocks));
  slow.release();
  await late;

  await button(page, 'گزینه‌های بیشتر').click();
  await button(page, 'ویرایش عنوان سپرده').click();
  const title = page.getByRole('textbox', { name: 'عنوان سپرده' });
  await title.fill('  ');
  await button(page, 'ذخیره').click();
  await expect(page.getByText('عنوان را وارد کنید.')).toBeVisible();
  await title.fill('خرج ماه ');
  await button(page, 'ذخیره').click();
  await expect(title).toHaveCount(0);
  await expect(page.getByText('IR970620000000200022222227')).toBeVisible();
  await page.goBack();
  await expect(button(page, DEPOSITS.free)).toContainText('خرج ماه');

  await button(page, DEPOSITS.dormant).click();
  await button(page, 'راکدی سپرده').click();
  await confirm(page, 'رفع راکدی');
  await expect(button(page, DEPOSITS.dormant)).toBeVisible();
  await expect(button(page, DEPOSITS.dormant).getByRole('img', { name: 'مسدود' })).toHaveCount(0);

  // The deposits tab lies under this page. It would clear the pending transfer if it gained focus in between.
  await button(page, DEPOSITS.dormant).click();
  await button(page, 'برداشت از این سپرده').click();
  await expect(page.getByRole('tab', { name: 'انتقال وجه' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText(DEPOSITS.dormant).filter({ visible: true })).toHaveCount(1);
});

test('an amount is blocked within the balance, and of two blocks of one moment only the chosen one is released', async ({
  page,
  bank,
}) => {
  await openTab(page);
  await button(page, DEPOSITS.withBlocks).click();
  await button(page, 'بستن سپرده').click();
  await expect(page.getByText('ابتدا مسدودی مبالغ را رفع کنید.')).toBeVisible();
  await sheet(page, 'جزییات حساب').getByRole('button', { name: 'مسدودی مبلغ' }).click();
  const amount = page.getByRole('textbox', { name: 'مبلغ مسدودی را وارد نمایید' });
  await amount.pressSequentially('۲۵۰۰۰۰۰');
  await expect(amount).toHaveValue('250,000');
  await expect(page.getByText('نباید از موجودی قابل برداشت بیشتر باشد')).toBeVisible();
  await page.getByRole('textbox', { name: 'توضیحات' }).fill('سفر، شمال!');
  await confirm(page, 'مبلغ مسدودی');
  await typeCode(page, bank);
  await expect(sheet(page, 'جزییات حساب')).toContainText('1٬750٬000');

  await button(page, 'لیست مبالغ مسدود شده').click();
  bank.steer.next(BLOCKING, 400, BUSY);
  for (const told of ['دوباره تلاش کنید.', '400٬000 ریال با موفقیت در حساب شما رفع مسدودی شد.']) {
    await button(page, 'شهریه کلاس').click();
    await confirm(page, 'مبلغ مسدودی');
    await typeCode(page, bank);
    await expect(page.getByText(told)).toBeVisible();
  }
  await expect(button(page, 'شهریه کلاس')).toHaveCount(0);
  await expect(button(page, 'اجاره خانه')).toBeVisible();
  expect(accountOf(bank, DEPOSITS.withBlocks)?.blocked).toMatchObject([
    { amount: 600_000 },
    { amount: 250_000, description: 'سفر شمال' },
  ]);
  const order = { accountNumber: DEPOSITS.withBlocks, date: null, days: null, type: 'BLOCK', time: null, userId: null };
  const release = { ...order, action: 'UNBLOCK', amount: 400_000, description: 'شهریه کلاس' };
  expect(bank.steer.requestsTo(BLOCKING).map(({ body }) => body)).toEqual([
    { ...order, action: 'BLOCK', amount: '250000', description: 'سفر شمال' },
    release,
    release,
  ]);

  await button(page, 'رفع مسدودی کل مبالغ سپرده').click();
  await typeCode(page, bank);
  await button(page, 'جزییات حساب').click();
  await expect(sheet(page, 'جزییات حساب').getByText('3٬000٬000')).toHaveCount(2);
});

test('after a block no balance from before it is shown, also on a bad line, so that it isn’t made twice', async ({
  page,
  bank,
}) => {
  const balances = sheet(page, 'جزییات حساب');
  const block = async (rials: string) => {
    await page.getByRole('textbox', { name: 'مبلغ مسدودی را وارد نمایید' }).fill(rials);
    await confirm(page, 'مبلغ مسدودی');
    await typeCode(page, bank);
  };
  await openTab(page);
  await button(page, DEPOSITS.free).click();
  await button(page, 'مسدودی مبلغ').click();
  bank.steer.next('GET /deposits/:accountNumber', 500, {});
  await block('1000000');
  await expect(page.getByText('1٬000٬000 ریال با موفقیت در حساب شما مسدود شد.')).toBeVisible();
  await expect(balances).not.toContainText('5٬000٬000');
  await balances.getByRole('button', { name: 'تلاش مجدد' }).click();
  await expect(balances).toContainText('4٬000٬000');

  await balances.getByRole('button', { name: 'مسدودی مبلغ' }).click();
  bank.steer.cutOff(BLOCKING);
  const slow = bank.steer.hold('GET /deposits/:accountNumber');
  await block('500000');
  await slow.arrived;
  await expect(
    page.getByText(`مبالغ مسدود شده را در «جزییات حساب» سپرده‌ی ${DEPOSITS.free} بررسی کنید.`),
  ).toBeVisible();
  await button(page, 'متوجه شدم').click();
  await expect(balances).not.toContainText('4٬000٬000');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(button(page, 'موجودی کل')).toHaveCount(0);
  slow.release();
  await button(page, 'جزییات حساب').click();
  await expect(balances).toContainText('3٬500٬000');
  expect(accountOf(bank, DEPOSITS.free)?.blocked).toHaveLength(2);
});

test('a star whose answer comes late does not bring back the balance from before a block', async ({ page, bank }) => {
  await openTab(page);
  await button(page, DEPOSITS.free).click();
  const star = bank.steer.hold('POST /deposits/:id/favorite');
  await button(page, 'گزینه‌های بیشتر').click();
  await button(page, 'منتخب').click();
  await star.arrived;
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await button(page, 'مسدودی مبلغ').click();
  await page.getByRole('textbox', { name: 'مبلغ مسدودی را وارد نمایید' }).fill('1000000');
  const reading = bank.steer.hold('GET /deposits/:accountNumber');
  await confirm(page, 'مبلغ مسدودی');
  await typeCode(page, bank);
  await reading.arrived;
  const again = bank.steer.hold('GET /deposits/:accountNumber');
  star.release();
  await again.arrived;
  await expect(sheet(page, 'جزییات حساب')).not.toContainText('5٬000٬000');
  reading.release();
  again.release();
  await expect(sheet(page, 'جزییات حساب')).toContainText('4٬000٬000');
});

test('a block that the bank refuses keeps its amount and description, and is made at the second try', async ({
  page,
  bank,
}) => {
  await openTab(page);
  await button(page, DEPOSITS.free).click();
  await button(page, 'مسدودی مبلغ').click();
  const amount = page.getByRole('textbox', { name: 'مبلغ مسدودی را وارد نمایید' });
  const description = page.getByRole('textbox', { name: 'توضیحات' });
  await amount.fill('250000');
  await description.fill('اجاره');
  bank.steer.next(BLOCKING, 400, BUSY);
  await confirm(page, 'مبلغ مسدودی');
  await typeCode(page, bank);
  await expect(page.getByText(BUSY.message)).toBeVisible();
  await expect(amount).toHaveValue('250,000');
  await expect(description).toHaveValue('اجاره');

  await confirm(page, 'مبلغ مسدودی');
  await typeCode(page, bank);
  await expect(page.getByText('250٬000 ریال با موفقیت در حساب شما مسدود شد.')).toBeVisible();
  expect(accountOf(bank, DEPOSITS.free)?.blocked).toMatchObject([{ amount: 250_000, description: 'اجاره' }]);
});

test('a closed deposit’s balance goes to the chosen one, also when the list to choose from failed at first', async ({
  page,
  bank,
}) => {
  await openTab(page);
  bank.steer.next('GET /contact/sources/:type', 500, {});
  const failed = page.waitForResponse(/sources\/NORMAL_TRANSFER/);
  await button(page, DEPOSITS.free).click();
  await failed;
  await button(page, 'بستن سپرده').click();
  const choice = sheet(page, 'انتخاب سپرده');
  await expect(choice).toContainText(DEPOSITS.empty);
  await expect(choice).not.toContainText(DEPOSITS.free);
  await choice.getByRole('button', { name: DEPOSITS.withBlocks }).click();
  await confirm(page, 'بستن سپرده');
  await expect(page.getByText('سپرده‌ی شما با موفقیت بسته شد.')).toBeVisible();
  await expect(button(page, DEPOSITS.withBlocks)).toContainText('8٬000٬000');
  await expect(button(page, DEPOSITS.free)).toHaveCount(0);
  expect(accountOf(bank, DEPOSITS.free)).toMatchObject({ balance: 0, isClosed: true });

  await button(page, DEPOSITS.empty).click();
  await button(page, 'بستن سپرده').click();
  await confirm(page, 'بستن سپرده');
  await expect(page.getByText('مجموع 4 سپرده فعال')).toBeVisible();
  expect(bank.steer.requestsTo('POST /deposits/close').map(({ body }) => body)).toEqual([
    { accountNumber: DEPOSITS.free, toAccountNumber: DEPOSITS.withBlocks },
    { accountNumber: DEPOSITS.empty, toAccountNumber: null },
  ]);
});
