import type { Page } from '@playwright/test';
import { homeOf } from '../../bank/routes/widgetcatalogue';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const { kaveh } = PEOPLE;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const partnersPage = (page: Page) => page.frameLocator('iframe');
const widgetOf = (bank: Bank, type: string) =>
  homeOf(bank.steer.customer(kaveh.nationalCode)).widgets.find((widget) => widget.type === type);

test.beforeEach(({ page }) => openApp(page));

test("a merchant's widgets show what the bank knows, and each leads to its place", async ({ page, bank }) => {
  await signIn(page, bank, kaveh);
  await expect(page.getByRole('img', { name: /خرید 21٬000٬000 تومان/ })).toBeVisible();
  await expect(page.getByText('در یک هفته اخیر تراکنشی نداشته است')).toBeAttached();
  await expect(page.getByRole('progressbar', { name: 'دوچرخه' })).toHaveAttribute('aria-valuenow', '38');

  for (const [tile, heading] of [
    [/10203040/, 'گزارش پایانه‌ها'],
    [/امتیاز این ماه/, 'باشگاه پذیرندگان'],
    [/امتیاز نقدی/, 'باشگاه میروکارت'],
  ] as const) {
    await button(page, tile).click();
    await expect(partnersPage(page).getByRole('heading', { name: heading })).toBeVisible();
    await button(page, 'بستن').click();
  }

  // An address that arrives after the customer has gone to another page isn't opened.
  const late = bank.steer.hold('GET /widgets/data/meta/:id');
  await button(page, /امتیاز این ماه/).click();
  await late.arrived;
  await button(page, 'ویرایش چیدمان ویجت‌ها').click();
  late.release();
  await expect(page.getByLabel('در حال باز شدن')).toHaveCount(0);
  await button(page, 'بازگشت').click();

  await button(page, 'گزینه‌های کیف پول').press('Enter');
  await button(page, 'لیست کیف پول‌ها').click();
  await expect(page.getByRole('heading', { name: 'کیف پول‌های من' })).toBeVisible();
  await page.goBack();

  for (const tile of [/48٬700٬000/, /تسهیلات کسب‌وکار - 1024/]) {
    await button(page, tile).click();
    await expect(button(page, 'تاوروکادو')).toBeHidden();
    await page.goBack();
  }

  for (let opening = 0; opening < 2; opening++) {
    await button(page, 'تاوروکادو').click();
    await expect(page.getByRole('dialog').getByText('ارسال هدیه')).toBeVisible();
    await button(page, 'بستن').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
});

test('no key of a Kuknos wallet is lost, also when the page is closed before the bank has answered', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, kaveh);
  const connect = (name: string) => partnersPage(page).getByRole('button', { name }).click();
  await button(page, 'کیف پول ققنوس').click();
  const first = bank.steer.hold('PUT /widgets/:id');
  await connect('کیف پول اول');
  await first.arrived;
  await connect('کیف پول اول');
  await connect('کیف پول دوم');
  await page.evaluate(() => postMessage('FROM-ANOTHER-WINDOW', '*'));
  await button(page, 'بستن').click();
  first.release();

  await expect(button(page, 'پیمان')).toContainText('128.75');
  await expect(button(page, 'زرین')).toBeAttached();
  expect(widgetOf(bank, 'kuknos_wallet')?.userConfig.choice).toEqual(['GDPRACTICEWALLETONE', 'GDPRACTICEWALLETTWO']);
  expect(bank.steer.requestsTo('PUT /widgets/:id')).toHaveLength(2);
});

test('a widget whose data or code didn’t come fails alone, and comes back', async ({ page, bank }) => {
  bank.steer.next(`GET /widgets/data/${widgetOf(bank, 'club')?.id}`, 500, {});
  await page.route('**/TerminalContainer*', (route) => route.abort());
  await signIn(page, bank, kaveh);

  await expect(button(page, 'تاوروکادو')).toBeVisible();
  await button(page, 'تلاش مجدد، امتیازها').click();
  await expect(page.getByText('1250')).toBeVisible();
  await expect(button(page, /اتصال اینترنت را بررسی کنید/)).toBeVisible();
  await page.unroute('**/TerminalContainer*');
  await button(page, /اتصال اینترنت را بررسی کنید/).click();
  await expect(button(page, /10203040/)).toBeVisible();
});
