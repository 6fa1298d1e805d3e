/*
 * Plays the opening of an account in the browser: photos, signature, form, video, confirmation,
 * the expert's decision and a first deposit. Tests either walk the wizard from its start or call
 * `begun`, which writes received parts straight into the bank's books, and then sign in and enter
 * through the card on Home. The short helpers find what is on the page, while `bank.steer` fails,
 * holds or cuts off single routes and gives back the requests that were sent. An answer must be
 * steered before the click that causes its request. The `beforeEach` hook also counts unreleased
 * pictures and videos, which two tests expect to fall to zero.
 */
import type { Page } from '@playwright/test';
import { applicationOf, PARTS, REVIEW_SECONDS } from '../../bank/books/applications';
import { PRODUCTS, SARAS_SIGNATURE } from '../../bank/seed/depositaccountsOpening';
import { PASSWORD, PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { film } from '../film';
import { openApp, passwordField, signIn } from '../signedIn';
import { expect, STILL, test } from '../test';

const { yasaman } = PEOPLE;
/**
 * Builds the route key that `bank.steer` takes, so `at('POST', 'identity/finish')` becomes `POST
 * /customers/v2/define/identity/finish`. `as const` keeps the literal text in the type.
 */
const at = <Method extends 'GET' | 'POST' | 'PATCH'>(method: Method, path: string) =>
  `${method} /customers/v2/define/${path}` as const;
const FINISH = at('POST', 'identity/finish');

/**
 * The name must match exactly because some names contain others: 'تایید' would also find 'تایید
 * اطلاعات'.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Matches the beginning of the name, so a field is still found if its name goes on after the
 * label. The label goes into the pattern unescaped and must hold no special characters of a
 * regular expression.
 */
const field = (page: Page, label: string) => page.getByRole('button', { name: new RegExp(`^${label}`) });
const sheet = (page: Page) => page.getByRole('dialog');
/**
 * Waits until no dialog is left in the page, so that the next click cannot meet a sheet that is
 * still closing.
 */
const closed = (page: Page) => expect(sheet(page)).toHaveCount(0);
const standsAt = (page: Page, step: string) => expect(page.getByRole('heading', { name: step }).first()).toBeVisible();
const openCard = (page: Page, title: string) => page.getByRole('button', { name: title }).click();
/**
 * Looks inside the sheet, since the page behind it can have a button of the same name, as the
 * signature step does.
 */
const confirm = (page: Page) => sheet(page).getByRole('button', { name: 'تایید', exact: true }).click();
const edit = (page: Page, section: string) => page.getByRole('group', { name: section }).getByRole('button').click();
const sent = (bank: Bank, route: ReturnType<typeof at>) => bank.steer.requestsTo(route).map(({ body }) => body);

/**
 * Picks a day of Farvardin 1380, so day '5' is sent as 1380/01/05. The pattern wants a space or
 * the beginning before the day, otherwise '5' would also match 15 and 25. No confirm is pressed:
 * choosing the day has to close the sheet.
 */
const pickDay = async (page: Page, label: string, day: string) => {
  await field(page, label).click();
  await page.getByRole('radio', { name: '1380' }).click();
  await page.getByRole('radio', { name: 'فروردین' }).click();
  await page.getByRole('radio', { name: new RegExp(`(^|\\s)${day} فروردین`) }).click();
  await closed(page);
};
const pick = async (page: Page, label: string, row: string) => {
  await field(page, label).click();
  await sheet(page).getByText(row, { exact: true }).click();
  await closed(page);
};
/**
 * Leaves the sheet open, unlike `pickDay` and `pick`. The caller looks at what the sheet says
 * about the text and then confirms.
 */
const type = async (page: Page, label: string, text: string) => {
  await field(page, label).click();
  await sheet(page).getByRole('textbox').fill(text);
};
const identifyHerself = async (page: Page) => {
  await button(page, 'تایید و شروع احراز هویت').click();
  await button(page, 'قبول شرایط و ادامه').click();
  await page.getByRole('textbox', { name: 'شماره شناسنامه' }).fill('۱۲۳۴');
  await pickDay(page, 'تاریخ تولد', '5');
  await button(page, 'تایید اطلاعات').click();
};
/**
 * Takes a photo and confirms it, without waiting for the outcome. Callers steer the upload's
 * answer beforehand and check afterwards where the wizard stands.
 */
const photograph = async (page: Page) => {
  await button(page, 'گرفتن عکس').click();
  await confirm(page);
};
/**
 * Draws one stroke. The positions count from the pad's own corner, and the move between pressing
 * and releasing is what makes a line. Handing the signature in is left to the caller.
 */
const sign = async (page: Page) => {
  const pad = page.getByRole('img', { name: 'محل امضا' }).last();
  await pad.hover({ position: { x: 60, y: 60 } });
  await page.mouse.down();
  await pad.hover({ position: { x: 200, y: 110 } });
  await page.mouse.up();
};

/** Pictures and videos that the page has made and not yet released. */
const heldFiles = (page: Page) => page.evaluate(() => (Reflect.get(window, 'heldFiles') as Set<string>).size);

/** An application whose first parts have been received. */
const begun = (bank: Bank, parts: number) => {
  const customer = bank.steer.customer(yasaman.nationalCode);
  // The same small picture stands in for each part, the video included.
  const file = { name: 'card.png', type: 'image/png', content: Buffer.from(SARAS_SIGNATURE, 'base64') };
  const application = applicationOf(customer);
  application.stage = 'OPEN';
  // The order of PARTS decides where the wizard goes on: with 3 parts it waits for the form, with
  // 4 for the video, and with all of them for the final confirmation.
  for (const part of PARTS.slice(0, parts)) application.parts[part] = bank.steer.books.files.keep(file, customer);
  return application;
};

test.use(STILL);

test.beforeEach(async ({ page }) => {
  // Installed before the app opens, so that its timers run on the clock that Playwright controls.
  await page.clock.install();
  // An init script runs before the page's own scripts and again on each load, so the app meets the
  // wrapped functions from its start and a reload begins with an empty set.
  await page.addInitScript(() => {
    const held = new Set<string>();
    const { createObjectURL, revokeObjectURL } = URL;
    URL.createObjectURL = (content) => {
      const address = createObjectURL(content);
      // Object URLs of other content are left out of the count.
      if (content instanceof Blob && /^(image|video)/.test(content.type)) held.add(address);
      return address;
    };
    URL.revokeObjectURL = (address) => {
      held.delete(address);
      revokeObjectURL(address);
    };
    Reflect.set(window, 'heldFiles', held);
  });
  await openApp(page);
});

test('a newcomer sends photos and a signature, loses nothing by a failure, and goes on later', async ({
  page,
  bank,
}) => {
  test.slow();
  // The first reading of the application fails, so Home must offer to try again instead of a step.
  bank.steer.next(at('GET', 'inquiry'), 500, {});
  await signIn(page, bank, yasaman);
  await page.getByRole('button', { name: 'تلاش مجدد، وضعیت افتتاح حساب' }).click();
  await openCard(page, 'شروع احراز هویت');
  await identifyHerself(page);
  await standsAt(page, 'تصویر روی کارت ملی');
  // The number was typed in Persian digits and must reach the bank in Latin ones.
  expect(sent(bank, at('POST', 'identity/start'))).toEqual([{ identityNumber: '1234', birthDate: '1380/01/05' }]);

  // After a failure without a message the sheet stays open with the photo, and confirming again
  // sends it without a new shot.
  bank.steer.next(at('POST', 'upload/cardFront'), 502);
  await photograph(page);
  await expect(sheet(page).getByText('ارسال انجام نشد.')).toBeVisible();
  await confirm(page);
  await standsAt(page, 'تصویر پشت کارت ملی');

  // Here the bank explains its refusal. Its message is shown and the sheet closes, so a new photo
  // has to be taken.
  bank.steer.next(at('POST', 'upload/cardBack'), 500, { title: 'عکس خوانا نیست', message: 'دوباره عکس بگیرید.' });
  await photograph(page);
  await expect(page.getByText('دوباره عکس بگیرید.')).toBeVisible();
  await closed(page);
  // A successful answer can still name the same part as awaited. The wizard must then stay at the
  // back of the card and ask again, and the third photo goes through.
  bank.steer.next(at('POST', 'upload/cardBack'), 200, { status: 'WAITING_FOR_CARD_BACK_IMAGE' });
  await photograph(page);
  await expect(page.getByText('واضح نبود')).toBeVisible();
  await photograph(page);
  await standsAt(page, 'تصویر امضاء');
  await closed(page);
  await button(page, 'بستن').first().click();
  // Closing the wizard has to release the photos taken so far. Polling allows for a release that
  // comes a little after the click.
  await expect.poll(() => heldFiles(page)).toBe(0);

  await openCard(page, 'در انتظار تصویر امضا');
  // Nothing has been drawn yet, so this must bring a message instead of the sheet.
  await button(page, 'تایید').click();
  await expect(page.getByText('ابتدا امضای خود را')).toBeVisible();
  await sign(page);
  await button(page, 'تایید').click();
  await confirm(page);
  await standsAt(page, 'اطلاعات متقاضی');
  // This test never typed a serial number; the form has to arrive with it filled in.
  await expect(field(page, 'سریال پشت کارت ملی')).toContainText('1K23456789');
});

test('the form and the video are sent, and a correction from the preview keeps the rest', async ({ page, bank }) => {
  test.slow();
  begun(bank, 3);
  await signIn(page, bank, yasaman);
  await openCard(page, 'در انتظار تکمیل اطلاعات کاربر');
  await button(page, 'تایید اطلاعات').click();
  await expect(page.getByText('الزامی است.')).toHaveCount(6);

  // A national code is no serial number, so the sheet stays open with a complaint and the text can
  // be replaced in place.
  await type(page, 'سریال پشت کارت ملی', yasaman.nationalCode);
  await confirm(page);
  await expect(page.getByText('سریال پشت کارت ملی خود را اشتباه وارد کردید.')).toBeVisible();
  await sheet(page).getByRole('textbox').fill('۲B۱۲۳۴۵۶۷۸');
  await confirm(page);
  await page.getByRole('radio', { name: 'متأهل' }).click();
  await pickDay(page, 'تاریخ تنظیم سند', '20');
  await pick(page, 'استان', 'گیلان');
  await pick(page, 'محل صدور شناسنامه', 'رشت');
  await pick(page, 'شغل', 'کارمند بخش دولتی');
  await type(page, 'کد سازمان یا گروه', '1405');
  await confirm(page);
  // The first confirm does not close the sheet. The code has to be checked with the bank, which
  // shows the group's name, before a second confirm is accepted.
  await expect(sheet(page).getByRole('alert')).toContainText('بررسی');
  await button(page, 'بررسی').click();
  await expect(sheet(page).getByText('کارکنان شرکت آفتاب')).toBeVisible();
  await confirm(page);
  await closed(page);

  // Holds the saving of the form to catch the moment when the customer finishes while a change is
  // still on its way. Until `release`, the button shows progress and no finish request may leave,
  // or the bank could finish without the postal code.
  const patch = bank.steer.hold(at('PATCH', 'identity/edit'));
  await type(page, 'کدپستی', '1234567890');
  await expect(sheet(page).getByText('خیابان بهار کوچه نسترن')).toBeVisible();
  await confirm(page);
  await patch.arrived;
  await button(page, 'تایید اطلاعات').click();
  await expect(page.getByRole('progressbar', { name: 'تایید اطلاعات' })).toBeVisible();
  expect(sent(bank, FINISH)).toEqual([]);
  patch.release();

  await button(page, 'مرحله بعد').click();
  await expect(page.getByText('اینجانب یاسمن بهرامی')).toBeVisible();
  await film(page);
  await confirm(page);

  // Opening a section from the preview and going back must change nothing.
  await edit(page, 'امضاء');
  await button(page, 'بازگشت').click();
  await edit(page, 'اطلاعات تکمیلی');
  // An unchanged group code can be confirmed again without another check.
  await field(page, 'کد سازمان یا گروه').click();
  await confirm(page);
  await closed(page);
  await type(page, 'کدپستی', '1234567811');
  await confirm(page);
  await button(page, 'تایید اطلاعات').click();
  await standsAt(page, 'بررسی و تایید اطلاعات');
  const form = {
    serialNumber: '2B12345678',
    postalCode: '1234567890',
    issueDate: '1380/01/20',
    province: 'گیلان',
    birthLocation: 'رشت',
    occupation: '101',
    married: true,
    depositGroup: '1405',
  };
  // The finish request went out twice, and the second differs in the postal code alone. So the
  // correction kept the other answers, and the video was not asked for again.
  expect(sent(bank, FINISH)).toEqual([form, { ...form, postalCode: '1234567811' }]);

  await button(page, 'تایید اطلاعات').click();
  await standsAt(page, 'رسید');
  await button(page, 'بازگشت به تاورو').click();
  await expect(page.getByRole('button', { name: 'در انتظار تایید کارشناس' })).toBeVisible();
  await expect.poll(() => heldFiles(page)).toBe(0);
});

test('a rejected applicant corrects, is accepted and opens a first deposit', async ({ page, bank }) => {
  test.slow();
  // Hands the application in and then lets the review time run out. It uses `application`,
  // declared below, which works because it is first called after that line.
  const handIn = async () => {
    await button(page, 'تایید اطلاعات').click();
    await standsAt(page, 'رسید');
    // Otherwise the expert could decide before the applicant is waiting on Home.
    application.confirmedAt = Infinity;
    await button(page, 'بازگشت به تاورو').click();
    await expect(page.getByRole('button', { name: 'در انتظار تایید کارشناس' })).toBeVisible();
    // Moves the confirmation back by exactly the review time, in milliseconds, so the refresh on
    // the next line finds the decision due without any waiting.
    application.confirmedAt = bank.steer.clock.now() - REVIEW_SECONDS * 1000;
    await button(page, 'به‌روزرسانی').press('Enter');
  };
  const application = begun(bank, PARTS.length);
  await signIn(page, bank, yasaman);
  await openCard(page, 'در انتظار تایید نهایی');
  await handIn();

  await openCard(page, 'درخواست رد شده');
  // A locator is looked up anew at each use, so the same one checks the objection before and after
  // she identifies herself again.
  const objection = page.getByText('● تصویر پشت کارت ملی خوانا نیست.');
  await expect(objection).toBeVisible();
  await identifyHerself(page);
  await expect(objection).toBeVisible();
  await edit(page, 'عکس پشت کارت ملی، رد شده');
  // With the other parts kept, one new photo leads straight back to the preview.
  await photograph(page);
  await standsAt(page, 'بررسی و تایید اطلاعات');
  await expect(page.getByText('خوانا نیست')).toBeHidden();
  await handIn();

  await openCard(page, 'مشاهده رسید');
  await expect(page.getByText('تایید شده', { exact: true })).toBeVisible();
  // The reload drops the page's state, so what follows is read from the bank after a new sign-in.
  await page.reload();
  await button(page, 'مایلم با رمز عبور وارد شوم').click();
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  await openCard(page, 'افتتاح سپرده افتتاح حساب');
  await expect(page.getByText('نیاز به افتتاح سپرده قرض الحسنه دارید.')).toBeVisible();
  await expect(page.getByText(PRODUCTS.longTerm.title)).toBeHidden();
  await page.getByText(PRODUCTS.interestFree.description).click();
  await button(page, 'ادامه').click();
  await page.getByRole('checkbox').click();
  await button(page, 'قبول شرایط و ادامه').click();
  await button(page, 'تایید و افتتاح سپرده').click();
  await expect(page.getByText('حساب با موفقیت افتتاح شد.')).toBeVisible();
  const customer = bank.steer.customer(yasaman.nationalCode);
  const deposits = bank.steer.books.ledger.accounts.filter(({ owner }) => owner === customer);
  // `toMatchObject` also compares the length of an array, so this proves that exactly one deposit
  // was opened, which makes `deposits[0]` below certain.
  expect(deposits).toMatchObject([{ title: PRODUCTS.interestFree.title }]);

  await button(page, 'بازگشت به خانه').click();
  await expect(page.getByRole('button', { name: new RegExp(deposits[0]!.accountNumber) }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'افتتاح سپرده افتتاح حساب' })).toHaveCount(0);
});

test('Home shows a confirmation that the bank has taken after the wizard was closed', async ({ page, bank }) => {
  begun(bank, PARTS.length);
  await signIn(page, bank, yasaman);
  await openCard(page, 'در انتظار تایید نهایی');
  const confirmation = bank.steer.hold(at('POST', 'confirm'));
  // Home reads the application while the confirmation is held, and gets the old status. It must
  // correct itself once the held answer arrives, without a click.
  bank.steer.next(at('GET', 'inquiry'), 200, [{ status: 'WAITING_FOR_USER_CONFIRM' }]);
  await button(page, 'تایید اطلاعات').click();
  await confirmation.arrived;
  await page.goBack();
  await expect(page.getByRole('button', { name: 'در انتظار تایید نهایی' })).toBeVisible();
  confirmation.release();
  await expect(page.getByRole('button', { name: 'در انتظار تایید کارشناس' })).toBeVisible();
});

test('a confirmation whose answer was lost is not offered again before the request has been read', async ({
  page,
  bank,
}) => {
  begun(bank, PARTS.length);
  await signIn(page, bank, yasaman);
  await openCard(page, 'در انتظار تایید نهایی');
  // The bank takes the confirmation but its answer is lost, and the reading after it fails too.
  // Home cannot know the state, so it must offer a retry and not the confirmation, which could be
  // sent twice.
  bank.steer.cutOff(at('POST', 'confirm'));
  bank.steer.next(at('GET', 'inquiry'), 500, {});
  await button(page, 'تایید اطلاعات').click();
  await page.getByRole('button', { name: 'تلاش مجدد، وضعیت افتتاح حساب' }).click();
  await expect(page.getByRole('button', { name: 'در انتظار تایید کارشناس' })).toBeVisible();
});

test('a part whose answer was lost is not asked for again once the wizard was closed', async ({ page, bank }) => {
  begun(bank, 4);
  await signIn(page, bank, yasaman);
  await openCard(page, 'در انتظار ضبط ویدئو');
  await button(page, 'مرحله بعد').click();
  bank.steer.cutOff(at('POST', 'upload/video'));
  await film(page);
  await confirm(page);
  await expect(sheet(page).getByText('ارسال انجام نشد.')).toBeVisible();
  await page.goBack();
  await closed(page);
  // Back at the guide the app still takes the video for unsent. Closing the wizard makes Home show
  // the bank's view, in which the video has been received.
  await button(page, 'بازگشت').last().click();
  await standsAt(page, 'راهنمای ضبط ویدئو');
  await button(page, 'بستن').first().click();
  await expect(page.getByRole('button', { name: 'در انتظار تایید نهایی' })).toBeVisible();
});

test('a missing camera and a refused microphone are told, and the wizard goes on once they are there', async ({
  page,
  bank,
}) => {
  const application = begun(bank, 0);
  await signIn(page, bank, yasaman);
  // Puts an own property over the method of the prototype. Deleting it further down brings the
  // real camera back, without a reload.
  await page.evaluate(() => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotFoundError'));
  });
  await openCard(page, 'در انتظار آپلود تصویر');
  await expect(page.getByText('دوربینی روی این دستگاه پیدا نشد.')).toBeVisible();
  await page.evaluate(() => Reflect.deleteProperty(navigator.mediaDevices, 'getUserMedia'));
  await button(page, 'تلاش مجدد').click();
  // The other parts have already been received.
  for (const part of PARTS.slice(1, -1)) application.parts[part] = true;
  // One photo completes the application up to the video, because the parts between were just
  // marked as received.
  await photograph(page);
  await standsAt(page, 'راهنمای ضبط ویدئو');

  await page.evaluate(() => {
    const { permissions, mediaDevices } = navigator;
    permissions.query = async ({ name }) =>
      ({ state: name === 'microphone' ? 'denied' : 'granted' }) as PermissionStatus;
    // Bound, because the browser's method throws when it is called without its object.
    const open = mediaDevices.getUserMedia.bind(mediaDevices);
    // Refuses a request that includes sound and lets others through, so the camera works while the
    // microphone does not.
    mediaDevices.getUserMedia = (wanted) =>
      wanted?.audio ? Promise.reject(new DOMException('Permission denied', 'NotAllowedError')) : open(wanted);
  });
  await button(page, 'مرحله بعد').click();
  await expect(page.getByText('دسترسی دوربین و میکروفون را فعال کنید.')).toBeVisible();
  await expect(page.getByText('روی نماد کنار آدرس صفحه')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.evaluate(() => {
    Reflect.deleteProperty(navigator.permissions, 'query');
    Reflect.deleteProperty(navigator.mediaDevices, 'getUserMedia');
  });
  await button(page, 'مرحله بعد').click();
  await expect(button(page, 'شروع ضبط')).toBeEnabled();
});
