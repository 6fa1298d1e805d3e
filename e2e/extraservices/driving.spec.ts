import type { Page } from '@playwright/test';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { centreOf, tapTwice } from '../fields';
import { chooseDeposit, customer, deposit, giveCode, inSheet, openService, signInAsSara } from '../payments/paying';
import { expect, test } from '../test';

const { sara } = PEOPLE;
const FEE = 52_000;
const INQUIRY = 'POST /refund/drivingOffenses/inquiry';
const PAYMENT = 'POST /refund/bill/payment';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const inquire = (page: Page) => button(page, 'استعلام').click();

const openHub = async (page: Page, bank: Bank) => {
  await signInAsSara(page, bank);
  await openService(page, 'رانندگی و خودرو');
};

const pay = async (page: Page, bank: Bank, offence: RegExp) => {
  await button(page, offence).click();
  await inSheet(page, /^پرداخت .* ریال/).click();
  await chooseDeposit(page, bank);
};

test('a customer types a plate, pays offences, and finds under the saved plate what is paid and what is in doubt', async ({
  page,
  bank,
}) => {
  const before = deposit(bank).balance;
  await openHub(page, bank);
  await button(page, /^خلافی خودرو/).click();
  await inquire(page);
  for (const label of ['شماره پلاک', 'شماره همراه مالک خودرو', 'سپرده'])
    await expect(page.getByText(`${label} الزامی است.`)).toBeVisible();

  await field(page, 'دو رقم اول پلاک').pressSequentially('x۱2');
  await button(page, 'ب').click();
  await expect(field(page, 'سه رقم پلاک')).toBeFocused();
  await page.keyboard.type('34567');
  await field(page, 'شماره همراه مالک خودرو').fill('+98 912 ۳۴۵ 6789');
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);

  // After a refusal the deposits are loaded again. The chosen one stays.
  bank.steer.next(INQUIRY, 400, { code: 'BUSY', title: 'استعلام انجام نشد', message: 'دوباره' });
  const list = bank.steer.hold('GET /contact/sources/:type');
  await inquire(page);
  await list.arrived;
  await expect(page.getByText('استعلام انجام نشد')).toBeVisible();
  await expect(page.getByTestId('deposit')).toContainText(deposit(bank).accountNumber);
  await expect(page.getByText('سپرده الزامی است.')).toBeHidden();
  list.release();
  await inquire(page);
  await expect(page.getByText('3٬600٬000')).toBeVisible();
  expect(bank.steer.requestsTo(INQUIRY).map(({ body }) => body)).toEqual([
    expect.anything(),
    {
      plateNumber: '120234567',
      phoneNumber: '09123456789',
      nationalCode: sara.nationalCode,
      depositId: deposit(bank).id,
      saveContact: true,
    },
  ]);

  // The second tap takes no deposit from the list that has opened at the button's place.
  await button(page, /توقف ممنوع/).click();
  const toDeposits = inSheet(page, /^پرداخت .* ریال/);
  await toDeposits.click({ trial: true });
  await tapTwice(page, await centreOf(toDeposits), 700);
  await expect(inSheet(page, deposit(bank).title)).toBeVisible();
  await page.goBack();

  // After an SMS that couldn't be sent, the same deposit is still selected.
  bank.steer.next('POST /sms/otp/:type', 400, { code: 'BUSY', title: 'پیامک فرستاده نشد', message: 'دوباره' });
  await pay(page, bank, /توقف ممنوع/);
  await expect(page.getByText('پیامک فرستاده نشد')).toBeVisible();
  await pay(page, bank, /توقف ممنوع/);
  await giveCode(page, bank);
  await expect(page.getByText('خلافی شما با موفقیت پرداخت شد.')).toBeVisible();
  await expect(button(page, /پرداخت شده/)).toContainText('توقف ممنوع');
  await expect(page.getByText('2٬700٬000')).toBeVisible();

  bank.steer.cutOff(PAYMENT);
  await pay(page, bank, /نبستن کمربند/);
  await giveCode(page, bank);
  await button(page, 'متوجه شدم').click();
  await expect(button(page, /نامشخص/)).toContainText('نبستن کمربند');

  await page.goBack();
  await page.getByRole('img', { name: '67 ایران 345 - ب - 12' }).click();
  await expect(button(page, /پرداخت شده/)).toContainText('توقف ممنوع');
  await expect(button(page, /نامشخص/)).toContainText('نبستن کمربند');
  expect(deposit(bank).balance).toBe(before - FEE - 900_000 - 600_000);
});

test('a saved plate shows the deposit that pays its fee, and an open payment isn’t called paid', async ({
  page,
  bank,
}) => {
  const before = deposit(bank).balance;
  await openHub(page, bank);
  await page.setViewportSize({ width: 320, height: 568 });
  // An unexpected answer isn't a stored inquiry. It must not start a new one, which costs a fee.
  bank.steer.next('POST /refund/drivingOffenses/cache/inquiry', 200, { totalAmount: 0 });
  await button(page, /^ماشین خودم/).click();
  await expect(page.getByText(/هزینه استعلام خلافی 5٬200 تومان/)).toBeInViewport({ ratio: 1 });
  await expect(field(page, 'سه رقم پلاک')).toHaveValue('862');
  await expect(page.getByTestId('deposit')).toContainText(deposit(bank).title);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(deposit(bank).balance).toBe(before);

  await page.getByRole('switch').click();
  await inquire(page);
  bank.steer.next(PAYMENT, 200, { status: 'SUSPENDED', pureType: 'BILL', originKey: '502400000777' });
  await pay(page, bank, /سرعت غیرمجاز/);
  await giveCode(page, bank);
  await expect(button(page, 'بازگشت به خانه')).toBeVisible();
  await expect(page.getByText('پرداخت شده')).toHaveCount(0);
  expect(bank.steer.requestsTo(INQUIRY)[0]?.body).toMatchObject({ plateNumber: '471586222', saveContact: false });
  expect(deposit(bank).balance).toBe(before - FEE);
});

test('a driver who may not inquire offences reads a clean licence and a risk score', async ({ page, bank }) => {
  const before = deposit(bank).balance;
  customer(bank).withheld = ['inquiry_driving_offenses'];
  await openHub(page, bank);
  await expect(button(page, /^ریسک رانندگی/)).toBeVisible();
  await expect(button(page, /^خلافی خودرو|^ماشین خودم/)).toHaveCount(0);

  await button(page, /^استعلام نمره منفی/).click();
  await field(page, 'شماره گواهینامه').fill('۹۸۰۰۱۲۳۴۵۰');
  await button(page, 'شماره خودم').click();
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);
  await inquire(page);
  await expect(page.getByTestId('negativeScore').getByText('0', { exact: true })).toBeVisible();
  expect(bank.steer.requestsTo('POST /refund/drivingNegativeScore/inquiry')[0]?.body).toMatchObject({
    depositId: deposit(bank).accountNumber,
  });
  await inSheet(page, 'بستن').last().click();
  await inquire(page);
  await expect(page.getByText('سپرده الزامی است.')).toBeVisible();
  await button(page, 'بازگشت').click();

  await button(page, /^ریسک رانندگی/).click();
  await field(page, 'کد ملی').fill('0012345678');
  await inquire(page);
  await expect(page.getByText('کد ملی اشتباه است.')).toBeVisible();
  await field(page, 'کد ملی').fill(sara.nationalCode);
  // While the score is on its way, the form must go on naming the driver whose score it is.
  const score = bank.steer.hold('POST /refund/riskScore/inquiry');
  await inquire(page);
  await score.arrived;
  await expect(field(page, 'کد ملی')).not.toBeEditable();
  score.release();
  const marker = page.getByTestId('riskMarker');
  await expect(marker).toContainText('9');
  // The smiling face is on the right.
  expect((await marker.boundingBox())?.x).toBeGreaterThan(page.viewportSize()!.width / 2);
  expect(deposit(bank).balance).toBe(before - FEE);
});
