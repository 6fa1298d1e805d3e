import type { Page } from '@playwright/test';
import { PASSWORD, PEOPLE } from '../../bank/seed/people';
import { film } from '../film';
import { identify, openApp, passwordField, remembered } from '../signedIn';
import { expect, STILL, test } from '../test';

const { nasrin, omid, leila, farhad } = PEOPLE;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const remoteCheck = (page: Page) => button(page, 'شروع احراز هویت غیرحضوری');
const success = (page: Page) => page.getByText('احراز هویت با موفقیت انجام شد.');

const cancel = async (page: Page) => {
  await button(page, 'لغو احراز هویت').click();
  await button(page, 'تایید').click();
  await expect(page.getByTestId('nationalCode')).toBeVisible();
};

test.use(STILL);

test.beforeEach(async ({ page }) => {
  await page.clock.install();
  await openApp(page);
});

test('a customer is checked by video, loses nothing by a mistake or a broken connection, and gets in', async ({
  page,
  bank,
}) => {
  test.slow();
  const comparisons = () => bank.steer.requestsTo('POST /auth/recognition/compare').map(({ body }) => body);
  await identify(page, bank, nasrin);
  await remoteCheck(page).click();
  await button(page, 'شروع احراز هویت').click();
  await expect(page.getByText(`اینجانب ${nasrin.firstName} ${nasrin.lastName}`)).toBeVisible();
  await film(page);

  const birthDate = page.getByLabel('تاریخ تولد');
  await expect(birthDate).toHaveValue('1358/02/31');
  await birthDate.fill('۱۳۵۸/۰۳/۰۱');
  await button(page, 'عکس از پشت کارت ملی').click();
  await button(page, 'گرفتن عکس').click();
  await expect(page.getByLabel('سریال پشت کارت ملی')).toHaveValue('1K23456789');
  await button(page, 'تایید نهایی اطلاعات').click();

  await expect(page.getByText('تاریخ تولد با کد ملی شما همخوانی ندارد.').last()).toBeVisible();
  await button(page, 'اصلاح اطلاعات ارسالی').click();
  await expect(birthDate).toHaveValue('1358/03/01');
  await birthDate.fill('۱۳۵۸۰۲۳۱');
  bank.steer.next('POST /auth/recognition/compare', 502);
  await button(page, 'تایید نهایی اطلاعات').click();
  await button(page, 'تلاش مجدد').click();

  await expect(success(page)).toBeVisible();
  expect(comparisons()).toHaveLength(3);
  expect(comparisons()[2]).toEqual(comparisons()[1]);
  expect(comparisons()[2]).toMatchObject({ serialNumber: '1K23456789', birthDate: '1358/02/31' });

  await page.clock.fastForward(6000);
  await expect(success(page)).toBeHidden();
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  await expect(page.getByRole('tab', { name: 'تاورو' })).toBeVisible();
});

test('a rejected customer can try again when the time is up, not before', async ({ page, bank }) => {
  await identify(page, bank, leila);
  await button(page, 'تلاش مجدد').click();
  await expect(page.getByText('زمان شما برای احراز هویت مجدد هنوز به اتمام نرسیده است.')).toBeVisible();
  await page.clock.fastForward('10:05');
  await expect(page.getByText('کلیک روی دکمه تلاش مجدد')).toBeVisible();
  await button(page, 'تلاش مجدد').click();
  await expect(button(page, 'شروع احراز هویت')).toBeVisible();
});

test('a customer whose check is pending is told how long it takes, and gets past it in no way', async ({
  page,
  bank,
}) => {
  await identify(page, bank, farhad);
  await expect(page.getByText('مدت زمان تعیین احراز هویت شما حدود 30 دقیقه است.')).toBeVisible();
  await page.goBack();
  await page.keyboard.press('Escape');
  await expect(page.getByText('منتظر تعیین وضعیت', { exact: true })).toBeVisible();

  await cancel(page);
  await page.reload();
  await expect(page.getByTestId('nationalCode')).toBeVisible();
  expect(bank.steer.requestsTo('POST /auth/login')).toEqual([]);
});

test('a branch activates a customer by a code that survives the way there and is shown to nobody else', async ({
  page,
  bank,
}) => {
  test.slow();
  const codes = () => bank.steer.requestsTo('POST /auth/requests/personal');
  const branch = button(page, 'فعال‌سازی حضوری');
  const showsOwnCode = ({ nationalCode }: typeof nasrin) => {
    const code = () => bank.steer.customer(nationalCode).identity.branch?.trackingCode ?? 'none yet';
    return expect.poll(() => page.getByText(code(), { exact: true }).isVisible()).toBe(true);
  };

  await identify(page, bank, nasrin);
  await expect(page.getByText(/^[0-9a-f]{2}$/)).toHaveCount(16);
  await showsOwnCode(nasrin);
  await cancel(page);
  expect(await remembered(page)).toEqual(['fresh record', 'branch request', 'key pair', 'public key', 'tag']);
  await identify(page, bank, nasrin);
  await showsOwnCode(nasrin);
  expect(codes()).toHaveLength(1);
  await cancel(page);

  bank.steer.customer(omid.nationalCode).identity.state = 'OWED';
  await identify(page, bank, omid);
  await showsOwnCode(omid);
  await cancel(page);
  await identify(page, bank, nasrin);
  await showsOwnCode(nasrin);
  await cancel(page);
  await identify(page, bank, omid);
  await showsOwnCode(omid);
  expect(codes()).toHaveLength(2);
  await branch.click();
  await expect(page.getByText('باید برای فعال کردن تاورو به صورت حضوری به شعب بانک دوراوی مراجعه کنید.')).toBeVisible();
  bank.steer.branchDecides(omid.nationalCode, 'ACCEPTED');
  await branch.click();
  await expect(success(page)).toBeVisible();
});

test('without an answer the check can be asked for again; whom a branch rejects is told so and begins anew', async ({
  page,
  bank,
}) => {
  bank.steer.cutOff('GET /auth/whoami');
  await identify(page, bank, nasrin);
  await button(page, 'تلاش مجدد').click();
  await expect(page.getByText('شماره پیگیری')).toBeVisible();
  await expect.poll(() => bank.steer.customer(nasrin.nationalCode).identity.branch).toBeTruthy();
  bank.steer.branchDecides(nasrin.nationalCode, 'REJECTED');
  await button(page, 'فعال‌سازی حضوری').click();
  await expect(page.getByText('درخواست فعال‌سازی شما در شعبه پذیرفته نشد.')).toBeVisible();
  await expect(page.getByTestId('nationalCode')).toBeVisible();
  expect(await remembered(page)).toEqual(['fresh record', 'key pair', 'public key', 'tag']);
});
