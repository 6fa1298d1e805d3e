// A customer with a browser of a phone's size, and the script in the page that measures when she sees something.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';

export const NAME = 'تاورو';
const REST_MS = 2000; // customers take time to look at what they have opened

/** Runs in the page. A text counts once it can be read: it is visible, and its font has been loaded. */
function watch(name) {
  if (location.protocol === 'about:') return;
  localStorage.setItem('@VIEW_SLIDER _PRODUCTION', '{"viewedSlider":true}');
  for (const press of ['keydown', 'click'])
    addEventListener(press, ({ timeStamp }) => (window.pressed = timeStamp), true);

  const isDrawn = (element) => element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
  const isReadable = (element) =>
    isDrawn(element) && document.fonts.check(`1em ${getComputedStyle(element).fontFamily}`);
  const elementsWith = (text) => {
    const path = `//body//*[text()="${text}" or @aria-label="${text}" or @placeholder="${text}"]`;
    const found = document.evaluate(path, document, null, XPathResult.ORDERED_NODE_SNAPSHOT_TYPE);
    return Array.from({ length: found.snapshotLength }, (_, index) => found.snapshotItem(index));
  };
  const waitUntil = (counts) => (text) =>
    new Promise((resolve, reject) => {
      let found = [];
      // Elements that were found before are checked first: searching a large page takes time that would be counted as
      // the app's.
      const isThere = () => found.some(counts) || (found = elementsWith(text)).some(counts);
      const look = () => requestAnimationFrame(() => (isThere() ? requestAnimationFrame(resolve) : look()));
      look();
      setTimeout(() => reject(new Error(`"${text}" never came.`)), 60_000);
    });
  window.drawn = waitUntil(isDrawn);
  window.readable = waitUntil(isReadable);
  window.opened = window.readable(name);

  window.faceWaits = [];
  let since;
  document.fonts.addEventListener('loading', () => (since = performance.now()));
  document.fonts.addEventListener('loadingdone', () => window.faceWaits.push(performance.now() - since));
}

const PHONE = { viewport: { width: 360, height: 740 }, locale: 'fa-IR' };

/** Opens a site with an empty cache. `slowedDown` is how many times slower than this machine's its processor is. */
export async function open(browser, url, slowedDown = 1) {
  const context = await browser.newContext(PHONE);
  return { ...(await visit(context, url, slowedDown)), close: () => context.close() };
}

/** A browser that keeps the app's files and its compiled code on the disk, as a customer's does. */
export async function keptBrowser(executablePath) {
  const folder = mkdtempSync(join(tmpdir(), 'tavoro-bench-'));
  const context = await chromium.launchPersistentContext(folder, { executablePath, ...PHONE });
  const close = async () => {
    await context.close();
    rmSync(folder, { recursive: true, force: true });
  };
  return { context, close };
}

/** Opens a site in a tab of its own. */
export async function visit(context, url, slowedDown = 1) {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowedDown });
  await page.addInitScript(watch, NAME);
  await page.goto(url);
  return {
    page,
    session,
    firstText: await page.evaluate(() => window.opened),
    close: () => page.close(),
    rest: () => page.waitForTimeout(REST_MS),
    tab: (name) => page.getByRole('tab', { name, exact: true }),
    button: (name) => page.getByRole('button', { name }).first(),
    /** Milliseconds from the page's first request until the text can be read. */
    until: (text) => page.evaluate((wanted) => window.readable(wanted), text),
    /** Milliseconds from the press until the text can be read. */
    async waitFor(text, press) {
      const read = page.evaluate((wanted) => window.readable(wanted).then((now) => now - window.pressed), text);
      return (await Promise.all([read, press()]))[0];
    },
  };
}

/** Sara types her password. Resolves with the time until she sees her first balance. */
export async function enterPassword({ page, waitFor, rest }, bank) {
  const field = page.getByTestId('passwordInput').first();
  await field.fill(bank.password.slice(0, 1));
  await rest();
  await field.fill(bank.password);
  return waitFor(bank.balance(), () => field.press('Enter'));
}

/** Signs in, from the national code to Home. Resolves like `enterPassword`. */
export async function signIn(phone, bank) {
  const { page } = phone;
  await page.getByTestId('nationalCode').fill(bank.sara.nationalCode);
  await page.getByTestId('submit').click();
  await page.getByLabel('کد تایید').fill(await bank.steer.code(bank.sara.phoneNumber));
  return enterPassword(phone, bank);
}

/** On the Transfer tab, chooses her first deposit and opens the list of destinations. */
export async function openDestinations({ page, tab }, bank) {
  await tab('انتقال وجه').click();
  await page.getByTestId('transfer-source').click();
  const sources = page.getByRole('dialog', { name: 'انتخاب مبدأ' });
  await sources.getByRole('tab', { name: /سپرده/ }).click();
  await sources.getByText(bank.account().title).click();
  await page.getByTestId('transfer-destination').click();
  return page.getByRole('dialog', { name: 'مقصد انتقال وجه' });
}

export async function chooseFriend(destinations, { friend }) {
  await destinations.getByRole('textbox').fill(friend.number);
  await destinations.getByRole('button', { name: friend.name }).first().click();
}
