import type { Page } from '@playwright/test';
import { requestsOf } from '../../bank/seed/loanrequestsFiled';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn, tapNotification } from '../signedIn';
import { expect, test } from '../test';

const { kaveh, sara } = PEOPLE;
const SAVE = 'POST /bpms/services/:service/step/:step';
const UPLOAD = 'POST /files/upload';
const PHOTO = 'bank/seed/catalogue/Loan.png';
const pdf = (name: string, size = 100) => ({ name, mimeType: 'application/pdf', buffer: Buffer.alloc(size) });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const reach = (page: Page, name: string) => expect(page.getByRole('heading', { name }).first()).toBeVisible();
const goOn = (page: Page) => button(page, 'ادامه').click();
const noSheet = (page: Page) => expect(page.getByRole('dialog')).toHaveCount(0);
const filed = (bank: Bank, { nationalCode } = kaveh) =>
  requestsOf(bank.steer.customer(nationalCode), bank.steer.clock.now());
const typeCode = async (page: Page, bank: Bank) =>
  page.getByLabel('کد تایید', { exact: true }).fill(await bank.steer.code(kaveh.phoneNumber));

const chooseDeposit = async (page: Page) => {
  await page.getByTestId('deposit').click();
  await page.getByRole('dialog').getByRole('button', { name: /\d{5}/ }).first().click();
  await noSheet(page);
};

const pick = async (page: Page, opener: string, files: string | ReturnType<typeof pdf>[]) => {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('dialog').getByRole('button', { name: opener }).click();
  await (await chooser).setFiles(files);
};

/** Opens Kaveh's request from Home, after setting it to this step. */
const openRequest = async (page: Page, bank: Bank, stepId?: number) => {
  for (const request of filed(bank)) {
    request.step = request.service.steps.find(({ id }) => id === stepId) ?? request.step;
    // The staff make no decision, however long the sign-in takes.
    request.since = Infinity;
  }
  await openApp(page);
  await signIn(page, bank, kaveh);
  await button(page, 'تسهیلات کسب‌وکار - 1024').click();
};

const send = async (page: Page, bank: Bank) => {
  await expect(button(page, 'ارسال درخواست')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, 'ارسال درخواست').click();
  await button(page, 'ذخیره').click();
  await typeCode(page, bank);
  await reach(page, 'بررسی مدارک');
};

const comeBackLater = async (page: Page, bank: Bank, step: string) => {
  bank.steer.clock.advance({ seconds: 20 });
  await button(page, 'بازگشت').click();
  await button(page, new RegExp(`خرید کالا.*${step}`)).click();
};

test('a loan is asked for, sent back by the staff, mended and signed', async ({ page, bank, context }) => {
  test.slow();
  await context.grantPermissions(['camera']);
  await openRequest(page, bank);
  await reach(page, 'بررسی مدارک');
  await button(page, 'بازگشت').click();
  await button(page, 'ثبت درخواست').click();
  await reach(page, 'هدف تسهیلات');
  await expect(button(page, 'گفتگو')).toBeHidden();
  bank.steer.next(SAVE, 400, { code: 'NOT_SAVED', title: 'ذخیره نشد' });
  await button(page, 'ابزار کار').click();
  await expect(page.getByText('ذخیره نشد')).toBeVisible();
  await button(page, 'ابزار کار').click();

  await expect(page.getByText('9٬145٬833 ریال')).toBeVisible();
  await page.getByRole('slider').press('End');
  await goOn(page);
  await expect(page.getByText('الزامی است.').first()).toBeVisible();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await page.getByRole('radio', { name: '۳۶ ماهه' }).click();
  await expect(page.getByText('17٬743٬055 ریال')).toBeVisible();
  await goOn(page);

  await button(page, 'نوع شغل').click();
  await button(page, 'کارمند').click();
  await button(page, 'تاریخ تولد').click();
  await button(page, 'انتخاب سال').click();
  const choice = (name: string | RegExp) => page.getByRole('dialog').getByRole('radio', { name });
  while (!(await choice('1365').count())) await button(page, 'های قبل').click();
  for (const name of ['1365', 'مهر 1365', / 7 مهر/]) await choice(name).click();
  await button(page, 'درآمدهای دیگر').click();
  await page.getByRole('dialog').getByText('اجاره').click();
  await page.getByRole('dialog').getByText('سهام').click();
  await page.getByTestId('modal-close-button').click();
  await noSheet(page);
  await chooseDeposit(page);
  await field(page, 'محل کار').fill('کارگاه نور');
  await field(page, 'درآمد ماهانه').fill('۲۵۰۰۰۰۰۰۰');
  await field(page, 'شماره موبایل').fill('+98 912 345 6789');
  await field(page, 'کد پستی').fill('1234567890');
  await field(page, 'کد ملی ضامن').fill('0012345678');
  await goOn(page);
  await expect(page.getByRole('group').getByText('کدملی نادرست است')).toBeVisible();
  await field(page, 'کد ملی ضامن').fill(sara.nationalCode);
  await goOn(page);

  await button(page, 'تصویر کارت ملی').click();
  await page.getByRole('dialog').getByRole('button', { name: 'تصویر کارت ملی' }).click();
  await pick(page, 'آپلود فایل', PHOTO);
  await page.getByRole('dialog').getByRole('button', { name: 'تصویر کارت ملی' }).click();
  await button(page, 'گرفتن عکس با دوربین').click();
  await button(page, /^گرفتن عکس$/).click();
  await expect(page.getByRole('button', { name: /^حذف/ })).toHaveCount(2);
  await button(page, 'ذخیره').click();
  await noSheet(page);
  await button(page, 'گواهی درآمد').click();
  await pick(page, 'گواهی درآمد', [pdf('payslip.pdf')]);
  await button(page, 'ذخیره').click();
  await noSheet(page);
  await goOn(page);

  await reach(page, 'مرور و ارسال');
  await button(page, 'کارت ملی 2').click();
  await expect(page.getByRole('dialog', { name: 'پیش‌نمایش فایل' })).toBeVisible();
  await page.getByTestId('modal-close-button').click();
  await page.getByRole('checkbox').click();
  await button(page, 'ویرایش اطلاعات متقاضی').click();
  await expect(button(page, 'نوع شغل، کارمند')).toBeVisible();
  await field(page, 'محل کار').fill('کارگاه مهر');
  await goOn(page);
  await reach(page, 'مدارک');
  await goOn(page);
  await send(page, bank);

  await comeBackLater(page, bank, 'مدارک');
  await expect(page.getByText('تصویر کارت ملی خوانا نیست.')).toBeVisible();
  await goOn(page);
  await send(page, bank);

  await comeBackLater(page, bank, 'پیشنهاد بانک');
  await button(page, 'پانزدهم هر ماه').click();
  await goOn(page);
  await button(page, 'امضا با برنامه امضایار').click();
  await expect(page.getByText('اپلیکشن امضایار را نصب کنید.')).toBeVisible();
  await page.getByRole('checkbox').click();
  await button(page, /^امضا$/).click();
  await typeCode(page, bank);
  await button(page, 'تایید هویت').click();
  await reach(page, 'تایید شده');

  expect(filed(bank)).toHaveLength(2);
  expect(filed(bank)[1]).toMatchObject({
    product: { id: 11 },
    answers: {
      amount: 500_000_000,
      months: 36,
      income: '250,000,000',
      employer: 'کارگاه مهر',
      mobile: '09123456789',
      birthDate: '1365/07/07',
      otherIncome: [{ code: 'RENT' }, { code: 'SHARES' }],
    },
  });
});

test('each file is posted once, whatever is picked, removed or lost meanwhile', async ({ page, bank }) => {
  await openRequest(page, bank, 104);
  await button(page, 'گواهی درآمد').click();
  bank.steer.next(UPLOAD, 500, {});
  await pick(page, 'گواهی درآمد', [pdf('lost.pdf'), pdf('large.pdf', 2_000_001)]);
  await expect(page.getByText('فایل بارگذاری نشد.')).toBeVisible();
  await expect(page.getByText('حجم فایل بیشتر از اندازه‌ی تعیین شده است.')).toBeVisible();

  const held = bank.steer.hold(UPLOAD);
  await button(page, 'تلاش مجدد').click();
  await held.arrived;
  await pick(page, 'گواهی درآمد', [pdf('later.pdf')]);
  await button(page, 'حذف large.pdf').click();
  await expect(button(page, 'ذخیره')).toBeDisabled();
  held.release();
  await expect(page.getByRole('button', { name: /^حذف/ })).toHaveCount(2);
  await button(page, 'ذخیره').click();
  await expect(button(page, 'گواهی درآمد، 2 فایل')).toBeVisible();
  expect(bank.steer.requestsTo(UPLOAD)).toHaveLength(3);
});

test('a step whose answer was lost leads on, and no step is shown that may be over', async ({ page, bank }) => {
  bank.steer.next('GET /bpms/services/:service/request/:id', 500, {});
  await openRequest(page, bank, 102);
  await expect(page.getByText('لطفا دقایقی بعد مجددا تلاش کنید.').first()).toBeVisible();
  await button(page, 'تلاش مجدد').click();
  await reach(page, 'مبلغ و مدت');
  bank.steer.cutOff(SAVE);
  bank.steer.next('GET /bpms/services/:service/request/:id', 500, {});
  await goOn(page);
  await expect(page.getByRole('slider')).toHaveCount(0);
  await button(page, 'تلاش مجدد').click();
  await expect(field(page, 'محل کار')).toBeVisible();
  expect(filed(bank)[0]?.step.id).toBe(103);
  expect(bank.steer.requestsTo(SAVE)).toHaveLength(1);
});

test('a step that an earlier save has ended leads on without a message', async ({ page, bank }) => {
  await openRequest(page, bank, 102);
  await reach(page, 'مبلغ و مدت');
  const [request] = filed(bank);
  Object.assign(request!, { step: request!.service.steps.find(({ id }) => id === 103) });
  await goOn(page);
  await expect(field(page, 'محل کار')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a step is reopened though the answer was lost, and Home does not show the old one', async ({ page, bank }) => {
  await openRequest(page, bank, 105);
  await reach(page, 'مرور و ارسال');
  bank.steer.cutOff('POST /bpms/service-request/:id/step/:step');
  await button(page, 'ویرایش اطلاعات متقاضی').click();
  await expect(field(page, 'محل کار')).toBeVisible();

  await page.route('**/widgets/data/**', (route) => route.fulfill({ status: 500, json: {} }));
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'تاورو' })).toBeVisible();
  await expect(page.getByText('مرور و ارسال')).toHaveCount(0);
});

test('a message whose answer is lost arrives once', async ({ page, bank }) => {
  await openRequest(page, bank);
  await button(page, 'گفتگو').click();
  const write = async (text: string) => {
    await field(page, 'پیام شما').fill(text);
    await button(page, 'ارسال').click();
  };
  await write('سلام');
  await expect(page.getByRole('log')).toContainText('سلام');

  // The connection stays broken, so the app can't find out either whether the message has arrived.
  await page.route('**/bpms/comments*', async (route) => {
    if (route.request().method() === 'POST') await route.fetch();
    await route.abort();
  });
  await write('سلام');
  await expect(page.getByText('مشکل در برقراری ارتباط با سرور')).toBeVisible();
  await expect(button(page, 'ارسال')).toBeEnabled();
  await page.unroute('**/bpms/comments*');
  await button(page, 'ارسال').click();
  await expect(field(page, 'پیام شما')).toHaveValue('');
  expect(bank.steer.requestsTo('POST /bpms/comments')).toHaveLength(2);
});

test('an earlier message with the same text is not taken for one that never arrived', async ({ page, bank }) => {
  await openRequest(page, bank);
  filed(bank)[0]?.comments.push({ id: 1, message: 'سلام', createdDate: 0, isStaffs: false });
  bank.steer.next('GET /bpms/comments', 500, {});
  await button(page, 'گفتگو').click();
  await expect(page.getByText('متن گفتگو دریافت نشد.')).toBeVisible();
  await page.route('**/bpms/comments', (route) => route.abort());
  await field(page, 'پیام شما').fill('سلام');
  await button(page, 'ارسال').click();
  await expect(page.getByText('مشکل در برقراری ارتباط با سرور')).toBeVisible();
  await expect(button(page, 'ارسال')).toBeEnabled();
  await expect(field(page, 'پیام شما')).toHaveValue('سلام');
});

test('a message can be sent though the conversation can’t be read', async ({ page, bank }) => {
  await openRequest(page, bank);
  await page.route('**/bpms/comments?*', (route) => route.fulfill({ status: 500, json: {} }));
  await button(page, 'گفتگو').click();
  await expect(page.getByText('متن گفتگو دریافت نشد.')).toBeVisible();
  await field(page, 'پیام شما').fill('سلام');
  await button(page, 'ارسال').click();
  await expect(field(page, 'پیام شما')).toHaveValue('');
  expect(filed(bank)[0]?.comments[0]?.message).toBe('سلام');
});

test('a message survives a failed send and gets its answer', async ({ page, bank }) => {
  await openRequest(page, bank);
  await button(page, 'راهنما').click();
  await expect(page.getByText('هر مرحله ذخیره می‌شود')).toBeVisible();
  await page.goBack();
  await button(page, 'گفتگو').click();
  await expect(button(page, 'ارسال')).toBeDisabled();
  bank.steer.next('POST /bpms/comments', 500, { title: 'فرستاده نشد' });
  await field(page, 'پیام شما').fill(' کی نتیجه می‌آید؟ ');
  await button(page, 'ارسال').click();
  await expect(page.getByText('فرستاده نشد')).toBeVisible();
  const held = bank.steer.hold('POST /bpms/comments');
  await button(page, 'ارسال').click();
  await held.arrived;
  await field(page, 'پیام شما').fill('سپاس');
  held.release();
  await expect(page.getByRole('log')).toContainText('کی نتیجه می‌آید؟');
  await expect(field(page, 'پیام شما')).toHaveValue('سپاس');
  expect(filed(bank)[0]?.comments[0]?.message).toBe('کی نتیجه می‌آید؟');

  bank.steer.clock.advance({ seconds: 20 });
  await page.goBack();
  await button(page, 'گفتگو').click();
  await expect(page.getByRole('log')).toContainText(/کی نتیجه می‌آید؟.*نگار صالحی/);
});

test('one tap files a request for the product that was in sight', async ({ page, bank }) => {
  await openRequest(page, bank);
  await button(page, 'بازگشت').click();
  await button(page, 'صفحه 2 از 3').click();
  await expect(page.getByRole('heading', { name: 'تسهیلات کسب‌وکار' })).toBeInViewport({ ratio: 1 });
  await button(page, 'ثبت درخواست').click();
  await button(page, 'لوازم خانه').click();
  await reach(page, 'مبلغ و مدت');
  expect(filed(bank)[1]?.product?.id).toBe(12);
});

test('a first step whose answer was lost is not filed again without a warning', async ({ page, bank }) => {
  await openRequest(page, bank);
  await button(page, 'بازگشت').click();
  await button(page, 'ثبت درخواست').click();
  bank.steer.cutOff(SAVE);
  await button(page, 'لوازم خانه').click();
  await expect(page.getByText('ممکن است درخواست شما ثبت شده باشد.')).toBeVisible();
  await button(page, 'لوازم خانه').click();
  await expect(page.getByRole('dialog')).toContainText('ممکن است دو درخواست داشته باشید.');
  await button(page, 'بازگشت').click();
  await noSheet(page);
  await button(page, 'مشاهده درخواست‌ها').click();
  await button(page, /خرید کالا.*مبلغ و مدت/).click();
  await reach(page, 'مبلغ و مدت');
  expect(filed(bank)).toHaveLength(2);
});

test('a first step that is still on its way is not filed again without a warning', async ({ page, bank }) => {
  await openRequest(page, bank);
  await button(page, 'بازگشت').click();
  await button(page, 'ثبت درخواست').click();
  let arrive = () => {};
  const isSlow = new Promise<void>((done) => (arrive = done));
  await page.route('**/bpms/services/*/step/*', (route) => isSlow.then(() => route.continue()));
  await button(page, 'لوازم خانه').click();
  await button(page, 'بازگشت').click();
  await expect(button(page, 'تسهیلات کسب‌وکار - 1024')).toBeVisible();
  await button(page, 'ثبت درخواست').click();
  await expect(page.getByText('ممکن است درخواست شما ثبت شده باشد.')).toBeVisible();
  await button(page, 'لوازم خانه').click();
  await expect(page.getByRole('dialog')).toContainText('ممکن است دو درخواست داشته باشید.');
  await button(page, 'بازگشت').click();
  await noSheet(page);

  arrive();
  await expect.poll(() => filed(bank).length).toBe(2);
  await button(page, 'مشاهده درخواست‌ها').click();
  await expect(button(page, /خرید کالا.*مبلغ و مدت/)).toBeVisible();
  await button(page, 'ثبت درخواست').click();
  await expect(button(page, 'لوازم خانه')).toBeVisible();
  await expect(page.getByText('ممکن است درخواست شما ثبت شده باشد.')).toHaveCount(0);
});

test('a credit card is asked for from the cards, behind the biometric prompt alone', async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, sara);
  await page.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await page.getByRole('tab', { name: 'کارت‌ها' }).click();
  await button(page, 'درخواست‌ها').click();
  await expect(page.getByText('درخواست فعالی وجود ندارد.')).toBeVisible();
  await button(page, 'ثبت درخواست').click();
  await button(page, '۱۰۰ میلیون').click();
  await chooseDeposit(page);
  // The prompt comes also after another request has been open over this one.
  await tapNotification(page, { internalPage: 'bpms' });
  await button(page, 'ثبت درخواست').click();
  await expect(button(page, 'لوازم خانه')).toBeVisible();
  await page.goBack();
  await goOn(page);
  await button(page, 'تایید هویت').click();
  await reach(page, 'بررسی مدارک');
  expect(filed(bank, sara).at(-1)).toMatchObject({ service: { key: 'creditCard' }, answers: { limit: '100000000' } });
});
