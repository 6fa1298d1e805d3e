import type { Page } from '@playwright/test';
import { signaturesOf } from '../../bank/books/signatures';
import { DEPOSITS } from '../../bank/seed/depositaccounts';
import { PRODUCTS, SARAS_SIGNATURE } from '../../bank/seed/depositaccountsOpening';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn, tapNotification } from '../signedIn';
import { expect, test } from '../test';

const OPENING = 'POST /account-opening/open';
const APPROVAL = 'POST /account-opening/approve';
const NO_SIGNATURE = 'لطفا امضای خود را انتخاب یا اضافه کنید';
const OPENED = 'حساب با موفقیت افتتاح شد.';

const button = (page: Page, name: string) => page.getByRole('button', { name });
const goOn = (page: Page) => page.getByRole('button', { name: 'ادامه', exact: true }).click();
const openTab = (page: Page) => page.getByRole('tab', { name: 'کارت و سپرده' }).click();
const accountOf = (bank: Bank, name: string) =>
  bank.steer.books.ledger.accounts.filter(({ accountNumber, title }) => [accountNumber, title].includes(name)).at(-1);

const start = async (page: Page, bank: Bank, person: typeof PEOPLE.sara) => {
  await openApp(page);
  await signIn(page, bank, person);
  await openTab(page);
};
const openProducts = (page: Page) => button(page, 'افتتاح سپرده').first().click();
const choose = async (page: Page, field: string, row: string) => {
  await button(page, field).first().click();
  await page.getByRole('dialog').getByRole('button', { name: row }).first().click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};
const acceptRules = async (page: Page) => {
  await goOn(page);
  await expect(button(page, 'قبول شرایط و ادامه')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, 'قبول شرایط و ادامه').click();
};
const addSignature = async (page: Page, way: string) => {
  await button(page, 'افزودن امضا').click();
  await button(page, way).click();
};
const chooseSignature = async (page: Page, number: number) => {
  await button(page, `امضای ${number}`).click();
  await button(page, 'انتخاب به عنوان پیش فرض').click();
  await expect(button(page, `امضای ${number}، انتخاب شده`)).toBeVisible();
};

test('a long-term deposit is opened once, with what the form showed, and the list agrees with the ledger', async ({
  page,
  bank,
}) => {
  await start(page, bank, PEOPLE.sara);
  const payer = accountOf(bank, 'کارگاه سفال');
  bank.steer.next('GET /account-opening', 500, {});
  await openProducts(page);
  await button(page, 'تلاش مجدد').click();
  await button(page, PRODUCTS.longTerm.description).click();
  await expect(button(page, 'امضای 1، انتخاب شده')).toBeVisible();

  const amount = page.getByRole('textbox', { name: 'مبلغ افتتاحیه' });
  await amount.fill('9999999');
  await goOn(page);
  await expect(page.getByText('مبلغ وارد شده باید بیشتر از مقدار 10٬000٬000 ریال باشد')).toBeVisible();
  await amount.fill('۱۲۰۰۰۰۰۰');
  await goOn(page);
  await expect(page.getByText('الزامی است.')).toHaveCount(3);
  await choose(page, 'بابت مبلغ اولیه', 'کارگاه سفال');
  await choose(page, 'بابت واریز سود', 'خرج خانه');
  await choose(page, 'روز واریز سود', 'پنجم هرماه');

  // The answer for a good code must not approve another code that has been typed since.
  const code = page.getByRole('textbox', { name: 'کد سازمان یا گروه' });
  const check = bank.steer.hold('GET /deposits/groups/validate');
  await code.fill('1405');
  await button(page, 'بررسی').click();
  await check.arrived;
  await code.fill('99');
  check.release();
  await button(page, 'بررسی').click();
  await expect(page.getByText('کد معرف وارد شده درست نیست.')).toBeVisible();
  await code.fill('۱۴۰۵');
  await goOn(page);
  await expect(page.getByText('کد را با دکمه «بررسی» تایید کنید')).toBeInViewport();
  await button(page, 'بررسی').click();
  await expect(button(page, 'کارکنان شرکت آفتاب')).toBeVisible();

  await acceptRules(page);
  await button(page, 'تایید و افتتاح سپرده').dblclick();
  await expect(page.getByText(OPENED)).toBeVisible();
  await expect(page.getByText('250000', { exact: true })).toBeVisible();
  await expect(button(page, 'ایجاد حق برداشت')).toHaveCount(0);
  await page.goBack();
  await button(page, 'بازگشت به خانه').click();

  expect(bank.steer.requestsTo(OPENING).map(({ body }) => body)).toEqual([
    {
      accountOpeningOfferId: PRODUCTS.longTerm.id,
      accountNumberToChargeFees: payer?.accountNumber,
      accountNumberToWithdrawInitialDepositAmount: payer?.accountNumber,
      accountNumberToDepositInterest: accountOf(bank, 'خرج خانه')?.accountNumber,
      initialDepositAmount: 12_000_000,
      interestPayingDayOfMonth: 5,
      signers: [{ signSerial: 1 }],
      depositGroup: '1405',
    },
  ]);
  const count = bank.steer.books.ledger.accountsOf(bank.steer.customer(PEOPLE.sara.nationalCode)).length;
  await expect(button(page, `همه‌ی ${count} سپرده`)).toBeVisible();
  await openTab(page);
  await expect(page.getByText(`مجموع ${count} سپرده فعال`)).toBeVisible();
  await expect(button(page, accountOf(bank, PRODUCTS.longTerm.title)?.accountNumber ?? '?')).toContainText(
    '12٬000٬000',
  );
  await expect(button(page, payer?.accountNumber ?? '?')).toContainText('113٬750٬000');
});

test('a first signature is drawn, opens a short-term deposit and grants its withdrawal right', async ({
  page,
  bank,
}) => {
  await start(page, bank, PEOPLE.parisa);
  await openProducts(page);
  bank.steer.next('GET /signature', 500, {});
  await button(page, PRODUCTS.shortTerm.description).click();
  await expect(button(page, 'تلاش مجدد، فهرست امضاها')).toBeVisible();
  await choose(page, 'روز واریز سود', 'یکم هرماه');

  await addSignature(page, 'امضا روی تلفن همراه');
  await button(page, 'تایید').click();
  await expect(page.getByText('امضا نمی تواند خالی باشد.')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await addSignature(page, 'امضا روی تلفن همراه');
  const pad = page.getByRole('img', { name: 'محل امضا' });
  await pad.click({ position: { x: 60, y: 60 } });
  await page.mouse.down();
  await pad.hover({ position: { x: 200, y: 150 } });
  await page.mouse.up();
  bank.steer.next('POST /signature', 400, { code: 'NO', title: 'امضا ثبت نشد', message: 'دوباره تلاش کنید.' });
  await button(page, 'تایید').click();
  await expect(page.getByText('امضا ثبت نشد')).toBeVisible();
  await button(page, 'تایید').click();

  // Looking at a signature doesn't choose it.
  await button(page, 'امضای 1').click();
  await expect(button(page, 'انتخاب به عنوان پیش فرض')).toBeVisible();
  await page.keyboard.press('Escape');
  await goOn(page);
  await expect(page.getByText(NO_SIGNATURE)).toBeVisible();
  await chooseSignature(page, 1);

  await acceptRules(page);
  await button(page, 'تایید و افتتاح سپرده').click();
  await button(page, 'ایجاد حق برداشت').click();
  const opened = accountOf(bank, PRODUCTS.shortTerm.title);
  expect(opened?.withdrawalNeeds).toBe('SIGNATURE');
  await expect(button(page, 'امضای 1، انتخاب شده')).toBeVisible();
  await goOn(page);
  await expect(button(page, opened?.accountNumber ?? '?')).toBeVisible();
  expect(opened?.withdrawalNeeds).toBeUndefined();
});

test('an interest-free deposit takes only its fee; closed rules and a deleted group code count for nothing', async ({
  page,
  bank,
}) => {
  await start(page, bank, PEOPLE.sara);
  await openProducts(page);
  await button(page, PRODUCTS.interestFree.description).click();
  await choose(page, 'بابت مبلغ کارمزد', 'کارگاه سفال');
  await page.getByRole('textbox', { name: 'کد سازمان یا گروه' }).fill('1405');
  await button(page, 'بررسی').click();
  await button(page, 'کارکنان شرکت آفتاب').click();

  const approval = bank.steer.hold(APPROVAL);
  await acceptRules(page);
  await approval.arrived;
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await goOn(page);
  await expect(page.getByRole('checkbox')).not.toBeChecked();
  approval.release();
  await expect(button(page, 'قبول شرایط و ادامه')).toContainText('قبول');
  await page.getByRole('checkbox').click();
  await button(page, 'قبول شرایط و ادامه').click();

  // The receipt must not need another script file, because that couldn't be loaded if the connection broke.
  await button(page, 'تایید و افتتاح سپرده').click({ trial: true });
  await page.route('**/*.js', (route) => route.abort());
  await button(page, 'تایید و افتتاح سپرده').click();
  await expect(page.getByText(OPENED)).toBeVisible();
  expect(bank.steer.requestsTo(APPROVAL)).toHaveLength(2);
  expect(bank.steer.requestsTo(OPENING)[0]?.body).not.toHaveProperty('depositGroup');
  expect(accountOf(bank, 'کارگاه سفال')?.balance).toBe(125_750_000);
  expect(accountOf(bank, PRODUCTS.interestFree.title)?.balance).toBe(0);
});

test('Home counts a new deposit whose answer was lost, and leaves the cards alone', async ({ page, bank }) => {
  const totals = page.getByText(/^همه‌ی \d+ سپرده$/);
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await expect(totals).toHaveText('همه‌ی 4 سپرده');
  await tapNotification(page, { internalPage: 'depositTypes' });
  await button(page, PRODUCTS.interestFree.description).click();
  await choose(page, 'بابت مبلغ کارمزد', 'کارگاه سفال');
  await acceptRules(page);
  bank.steer.cutOff(OPENING);
  await button(page, 'تایید و افتتاح سپرده').click();
  await button(page, 'متوجه شدم').click();

  await expect(totals).toHaveText('همه‌ی 5 سپرده');
  expect(bank.steer.requestsTo('GET /deposits')).toHaveLength(1);
  expect(bank.steer.requestsTo('GET /cards')).toEqual([]);
});

test('the withdrawal right is granted with the signature that was chosen, though both answers were lost', async ({
  page,
  bank,
}) => {
  await start(page, bank, PEOPLE.parisa);
  await button(page, DEPOSITS.needsSignature).click();
  await button(page, 'ایجاد حق برداشت').click();
  await goOn(page);
  await expect(page.getByText(NO_SIGNATURE)).toBeVisible();

  const picture = { name: 'scan.png', mimeType: 'image/png', buffer: Buffer.from(SARAS_SIGNATURE, 'base64') };
  const crop = page.getByRole('button', { name: 'انتخاب', exact: true });
  const chooser = page.waitForEvent('filechooser');
  await addSignature(page, 'انتخاب از گالری');
  await (await chooser).setFiles(picture);
  await crop.click();
  await chooseSignature(page, 1);
  await addSignature(page, 'گرفتن عکس با دوربین');
  await page.getByRole('button', { name: 'گرفتن عکس', exact: true }).click();
  bank.steer.cutOff('POST /signature');
  await crop.click();
  await chooseSignature(page, 2);
  bank.steer.cutOff('POST /accountConditions/update');
  await goOn(page);

  const [, photographed] = signaturesOf(bank.steer.customer(PEOPLE.parisa.nationalCode));
  const granted = () => bank.steer.requestsTo('POST /accountConditions/update').map(({ body }) => body);
  await expect
    .poll(granted)
    .toEqual([{ account: DEPOSITS.needsSignature, signers: [{ signSerial: photographed?.signSerial }] }]);
  await button(page, 'بازگشت').click();
  await expect(button(page, 'موجودی کل')).toBeVisible();
  await expect(button(page, 'ایجاد حق برداشت')).toHaveCount(0);
});
