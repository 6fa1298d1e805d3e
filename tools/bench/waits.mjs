// Functions that measure the waits during one visit, by their names in the report.
import { chooseFriend, enterPassword, keptBrowser, NAME, open, openDestinations, signIn, visit } from './customer.mjs';

export const SLOWED_DOWN = 6; // a cheap phone beside a desktop processor
const SLOW_LINE = { offline: false, latency: 400, downloadThroughput: 1.6e6 / 8, uploadThroughput: 0.75e6 / 8 };
const PASSWORD_STEP = 'کلمه عبور';
const BACK = 'بازگشت'; // Home has no such button

export async function emptyApp(browser, url) {
  const { firstText, close } = await open(browser, url, SLOWED_DOWN);
  await close();
  return firstText;
}

/** A customer with every widget on Home signs in, looks at her cards and comes back. */
export async function onCheapPhone(browser, bank) {
  bank.addAllWidgets();
  const phone = await open(browser, bank.url, SLOWED_DOWN);
  const { page, tab, rest, waitFor } = phone;
  const money = await signIn(phone, bank);
  await rest();
  await tab('کارت و سپرده').click();
  await page.getByRole('tab', { name: 'کارت‌ها' }).waitFor();
  await rest();
  const homeAgain = await waitFor('ویرایش چیدمان ویجت‌ها', () => tab(NAME).click());
  await phone.close();
  return { started: phone.firstText, money, homeAgain };
}

const VISITS_BEFORE = 3; // a browser keeps the compiled code after the second or third

/**
 * A customer who has opened the app before. Resolves with a function that opens it again and measures the time until
 * the password can be typed.
 */
export async function returningCustomer(executablePath, bank) {
  const { context, close } = await keptBrowser(executablePath);
  const first = await visit(context, bank.url);
  await signIn(first, bank);
  await first.close();
  // In a new tab, whose process has none of the code in memory yet.
  const comeBack = async () => {
    const phone = await visit(context, bank.url, SLOWED_DOWN);
    const password = await phone.until(PASSWORD_STEP);
    await phone.rest();
    await phone.close();
    return password;
  };
  for (let visits = 1; visits < VISITS_BEFORE; visits += 1) await comeBack();
  return { comeBack, close };
}

/** A customer who is registered on this device, but whose browser cache is empty. */
export async function onSlowLine(browser, bank) {
  const phone = await open(browser, bank.url);
  const { page, session, button, rest } = phone;
  await signIn(phone, bank);
  await page.goto('about:blank');
  await session.send('Network.enable');
  await session.send('Network.clearBrowserCache');
  await session.send('Network.emulateNetworkConditions', SLOW_LINE);

  await page.goto(bank.url, { waitUntil: 'commit' });
  const [password, drawn] = await Promise.all([
    phone.until(PASSWORD_STEP),
    page.evaluate((text) => window.drawn(text), PASSWORD_STEP),
  ]);
  // The version number under the logo is rendered before the password page, and nobody waits for its font.
  await page.evaluate(() => document.fonts.ready.then(() => void window.faceWaits.splice(0)));
  const money = await enterPassword(phone, bank);
  await rest();
  await rest();
  const deposit = await phone.waitFor(BACK, () => button(bank.account().title).click());
  await rest();
  const face = Math.max(0, password - drawn, ...(await page.evaluate(() => window.faceWaits)));
  await phone.close();
  return { password, money, deposit, face };
}

/** Screens that are opened for the first time, at the processor's full speed. */
export async function firstOpenings(browser, bank) {
  const phone = await open(browser, bank.url);
  const { page, tab, button, rest } = phone;
  const opening = async (text, control) => {
    await rest();
    return phone.waitFor(text, () => control.click());
  };
  // Measures screens that open after the bank's answer. A form's button also waits 300 ms for further presses, which
  // isn't counted.
  const afterAnswer = async (text, path, press) => {
    await rest();
    const [shown] = await Promise.all([phone.until(text), press()]);
    const requests = await page.evaluate(() => performance.getEntriesByType('resource').map((entry) => entry.toJSON()));
    return shown - requests.findLast(({ name }) => name.includes(`/api${path}`)).responseEnd;
  };
  await signIn(phone, bank);

  const deposit = await opening(BACK, button(bank.account().title));
  await button(BACK).click();
  const services = await opening('جستجو', tab('سرویس‌ها'));

  await chooseFriend(await openDestinations(phone, bank), bank);
  const amount = await afterAnswer('تایید مبلغ انتقال', '/transfer/amounts', () => button('ادامه').click());
  await page.getByLabel('مبلغ (ریال)').fill('1000000');
  // The app takes a press that comes sooner for an impatient second tap on the button before.
  await rest();
  await button('تایید مبلغ انتقال').click();
  const finalCheck = await opening('تأیید نهایی و انتقال', button(/داخلی.*کارمزد/));

  await rest();
  await button('تأیید نهایی و انتقال').click();
  const code = await bank.steer.code(bank.sara.phoneNumber);
  const receipt = await afterAnswer('تراکنش با موفقیت انجام شد.', '/transfer/normal', () =>
    page.getByLabel('کد تایید', { exact: true }).fill(code),
  );
  await phone.close();
  return { deposit, amount, finalCheck, receipt, services };
}
