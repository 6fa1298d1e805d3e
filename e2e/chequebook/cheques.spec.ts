import type { Page } from '@playwright/test';
import { BarcodeFormat, QRCodeWriter } from '@zxing/library';
import { iban } from '../../bank/books/numbers';
import { chequeBookOf, sayadIdOf } from '../../bank/seed/chequebook';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { showToCamera } from '../barcodes';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const { sara, kaveh } = PEOPLE;
type Person = typeof sara;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const exactly = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const inSheet = (page: Page, name: string | RegExp) => page.getByRole('dialog').getByRole('button', { name });
const leafOf = (bank: Bank, { nationalCode }: Person, leaf: number) =>
  chequeBookOf(bank.steer.customer(nationalCode))[leaf - 1]!;

const openCheques = async (page: Page, bank: Bank, person: Person) => {
  await openApp(page);
  await signIn(page, bank, person);
  await page.getByRole('tab').last().click();
  await button(page, /چک صیادی/).click();
};

const inquire = async (page: Page, method: string, sayadId: string) => {
  await button(page, new RegExp(`^${method} `)).click();
  await page.getByTestId('chequeNumber').fill(sayadId);
  await exactly(page, 'استعلام چک').click();
};

const giveCode = async (page: Page, bank: Bank, { phoneNumber }: Person) =>
  page.getByLabel('کد تایید', { exact: true }).fill(await bank.steer.code(phoneNumber));

const chooseReceiver = async (page: Page, type: string, idCode: string) => {
  await button(page, /^نوع مشتری/).click();
  await inSheet(page, type).click();
  await page.getByTestId('nationalCode').fill(idCode);
};

const endsOnMenu = async (page: Page, news: string) => {
  await expect(page.getByText(news)).toBeVisible();
  await expect(button(page, /^چک‌های برگشتی/)).toBeVisible();
};

test('a cheque is issued by one customer, accepted and returned by the other', async ({ page, bank, browser }) => {
  const { sayadId } = leafOf(bank, sara, 1);
  await openCheques(page, bank, sara);
  await inquire(page, 'ثبت چک', sayadId);
  await button(page, 'تایید و ادامه').click();
  await chooseReceiver(page, 'حقیقی', kaveh.nationalCode);
  await expect(page.getByTestId('receiverName')).toHaveValue('کاوه سفالگر');
  await button(page, /^تاریخ سررسید چک/).click();
  await page.getByRole('dialog').getByText('15', { exact: true }).click();
  await page.getByTestId('amount').fill('۲۰۰۰۰۰۰۰۰۰');
  await page.getByTestId('description').fill('خرید کوره');
  await exactly(page, 'ثبت چک').click();
  await expect(page.getByText('موضوع پرداخت(بابت) الزامی است.')).toBeInViewport();
  await button(page, /^موضوع پرداخت/).click();
  await inSheet(page, 'خرید کالا').click();
  await expect(page.getByText('موضوع پرداخت(بابت) الزامی است.')).toBeHidden();
  await exactly(page, 'ثبت چک').click();
  await giveCode(page, bank, sara);
  await endsOnMenu(page, 'چک با موفقیت ثبت شد');
  expect(leafOf(bank, sara, 1).written).toEqual({ amount: 2e9, dueDate: expect.stringMatching(/^14\d{4}15$/) });

  const his = await (await browser.newContext({ baseURL: bank.url })).newPage();
  await openCheques(his, bank, kaveh);
  await inquire(his, 'تایید یا رد چک', sayadId);
  await expect(his.getByText('خرید کالا', { exact: true })).toBeVisible();
  await exactly(his, 'تایید چک').click();
  await inSheet(his, 'ذخیره').click();
  await giveCode(his, bank, kaveh);
  await endsOnMenu(his, 'چک با موفقیت تایید شد');
  await inquire(his, 'عودت چک', sayadId);
  await button(his, 'تایید عودت').click();
  await his.getByLabel('دلیل عودت چک').fill('نقد پرداخت شد');
  await inSheet(his, 'ذخیره').click();
  await giveCode(his, bank, kaveh);
  await endsOnMenu(his, 'چک با موفقیت عودت شد');
  await his.context().close();

  await inquire(page, 'استعلام چک', sayadId);
  await inSheet(page, 'استعلام صادرکننده').click();
  await expect(page.getByText('عودت داده شده')).toBeVisible();
  await exactly(page, 'بستن').last().click();
  await inquire(page, 'ثبت چک', sayadId);
  await expect(page.getByText('شماره چک نامعتبر است.')).toBeVisible();
});

test('a scanned cheque is rejected; a refusal keeps the reason, and a lost answer closes the cheque', async ({
  page,
  bank,
  context,
}) => {
  const sayadId = sayadIdOf(kaveh.nationalCode, 1);
  const code = new QRCodeWriter().encode(`01\r\n1024\r\n${sayadId}\r\n`, BarcodeFormat.QR_CODE, 40, 40, new Map());
  const dots = Array.from({ length: 1600 }, (_, i) => [i % 40, Math.floor(i / 40)] as const);
  await context.grantPermissions(['camera']);
  await showToCamera(
    page,
    dots.filter(([x, y]) => code.get(x, y)).map(([x, y]) => [400 + x * 12, 120 + y * 12, 12, 12]),
  );
  await openCheques(page, bank, sara);
  await button(page, /^تایید یا رد چک/).click();
  await button(page, 'اسکن چک').click();
  await expect(page.getByRole('dialog')).toContainText(sayadId);
  await inSheet(page, /^تایید$/).click();
  await exactly(page, 'استعلام چک').click();

  await exactly(page, 'رد چک').click();
  const reason = page.getByLabel('دلیل رد چک');
  await reason.fill('  ');
  await inSheet(page, 'ذخیره').click();
  await expect(page.getByText('توضیحات الزامی است.')).toBeVisible();
  await reason.fill(' مبلغ نادرست است ');
  bank.steer.next('POST /cheque/accept', 400, {
    code: 'SAYAD_UNAVAILABLE',
    title: 'سامانه صیاد پاسخ نمی‌دهد',
    message: 'دوباره تلاش کنید.',
  });
  await inSheet(page, 'ذخیره').click();
  await giveCode(page, bank, sara);
  await expect(page.getByText('سامانه صیاد پاسخ نمی‌دهد')).toBeVisible();
  await expect(reason).toHaveValue(' مبلغ نادرست است ');

  bank.steer.next('POST /cheque/accept', 504, {});
  await inSheet(page, 'ذخیره').click();
  await giveCode(page, bank, sara);
  await expect(page.getByText(`وضعیت چک ${sayadId} را در «استعلام چک» بررسی کنید.`)).toBeVisible();
  await button(page, 'متوجه شدم').click();

  await inquire(page, 'تایید یا رد چک', sayadId);
  await exactly(page, 'رد چک').click();
  await reason.fill('مبلغ نادرست است');
  await inSheet(page, 'ذخیره').click();
  await giveCode(page, bank, sara);
  await endsOnMenu(page, 'چک با موفقیت رد شد');
  expect(leafOf(bank, kaveh, 1).state).toBe('REJECTED');
  expect(bank.steer.requestsTo('POST /cheque/accept').at(-1)?.body).toEqual({
    accept: 0,
    acceptDescription: 'مبلغ نادرست است',
    sayadId,
  });
});

test('a received cheque is passed on, and is then no longer the giver’s', async ({ page, bank }) => {
  const { reza } = PEOPLE;
  const sayadId = sayadIdOf(kaveh.nationalCode, 2);
  const toIban = iban('0100000002001');
  await openCheques(page, bank, sara);
  await inquire(page, 'انتقال چک', sayadId);
  await button(page, 'تایید و ادامه').click();
  await chooseReceiver(page, 'حقیقی', reza.nationalCode);
  await expect(page.getByTestId('receiverName')).toHaveValue('رضا کریمی');
  await page.getByTestId('sheba').fill(toIban.toLowerCase());
  await button(page, /^موضوع پرداخت/).click();
  await inSheet(page, 'خرید خدمات').click();
  await page.getByTestId('description').fill('طراحی');
  await button(page, 'تایید انتقال').click();
  await giveCode(page, bank, sara);
  await endsOnMenu(page, 'چک با موفقیت انتقال یافت');
  expect(leafOf(bank, kaveh, 2).state).toBe('WAITING');
  expect(leafOf(bank, kaveh, 2).chain.at(-1)).toMatchObject({
    to: { idCode: reza.nationalCode },
    toIban,
  });

  await inquire(page, 'استعلام چک', sayadId);
  await inSheet(page, 'استعلام انتقال/عودت').click();
  await expect(page.getByText('رضا کریمی', { exact: true }).last()).toBeInViewport();
});

test('a transfer whose answer is lost is sent once, and the customer is told where to look', async ({ page, bank }) => {
  const sayadId = sayadIdOf(kaveh.nationalCode, 2);
  await openCheques(page, bank, sara);
  await inquire(page, 'انتقال چک', sayadId);
  await button(page, 'تایید و ادامه').click();
  await chooseReceiver(page, 'حقوقی', '10100000009');
  await page.getByTestId('receiverName').fill('شرکت نوپا');
  await expect(page.getByTestId('shahabId')).not.toBeEditable();
  await button(page, /^موضوع پرداخت/).click();
  await inSheet(page, 'خرید خدمات').click();
  await page.getByTestId('description').fill('طراحی');

  bank.steer.cutOff('POST /cheque/transfer');
  await button(page, 'تایید انتقال').click();
  await giveCode(page, bank, sara);
  await expect(page.getByText(`وضعیت چک ${sayadId} را در «استعلام چک» بررسی کنید.`)).toBeVisible();
  expect(bank.steer.requestsTo('POST /cheque/transfer')).toHaveLength(1);
  expect(leafOf(bank, kaveh, 2).chain.at(-1)).toMatchObject({ to: { name: 'شرکت نوپا' }, reason: '2' });
  await button(page, 'متوجه شدم').click();
  await expect(button(page, /^استعلام چک/)).toBeVisible();
});

test('the answer for a cheque whose number has been changed meanwhile opens nothing', async ({ page, bank }) => {
  const [first, second] = [sayadIdOf(kaveh.nationalCode, 1), sayadIdOf(kaveh.nationalCode, 2)];
  await openCheques(page, bank, sara);
  const held = bank.steer.hold('GET /cheque/inquiry');
  await inquire(page, 'انتقال چک', first);
  await held.arrived;
  await page.getByTestId('chequeNumber').fill(second);
  held.release();

  await exactly(page, 'استعلام چک').click();
  await expect(page.getByText(second, { exact: true })).toBeVisible();
  await expect(button(page, 'تایید و ادامه')).toBeVisible();
});

test('a slow list can be left by its arrow, and an answer without a list is an empty one', async ({ page, bank }) => {
  await openCheques(page, bank, sara);
  const slow = bank.steer.hold('GET /cheque/bouncedCheques');
  await button(page, /^چک‌های برگشتی/).click();
  await slow.arrived;
  await expect(page.getByRole('progressbar', { name: 'لطفا صبر کنید' })).toBeVisible();
  await exactly(page, 'بازگشت').click();
  slow.release();

  bank.steer.next('GET /cheque/bouncedCheques', 200, { hasMoreData: false });
  await button(page, /^چک‌های برگشتی/).click();
  await expect(page.getByText('چک برگشتی برای شما وجود ندارد.')).toBeVisible();
});

test('bounced cheques are listed after a failed load, and their numbers copied', async ({ page, bank, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openCheques(page, bank, sara);
  await expect(button(page, /^درخواست دسته‌چک/)).toBeDisabled();
  await expect(button(page, /استعلام صادرکننده/)).toBeHidden();
  bank.steer.next('GET /cheque/bouncedCheques', 500, {});
  await button(page, /^چک‌های برگشتی/).click();
  await button(page, /^تلاش مجدد/).click();
  await expect(button(page, /عدم مطابقت امضا/)).not.toContainText('تاریخ برگشت');
  await expect(button(page, /کسری موجودی/)).toContainText('تاریخ برگشت1404/2/8');
  await button(page, /کسری موجودی/).click();
  await inSheet(page, /کپی شناسه چک/).click();
  await expect(page.getByText('شناسه چک کپی شد.')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('3140519000271184');
});
