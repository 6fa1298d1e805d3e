// How long a customer waits, as a multiple of what an empty app built with the same tools takes on the same machine.
import './install.mjs';
import { chromium } from '@playwright/test';
import { tsImport } from 'tsx/esm/api';
import { findChromium } from './chromium.mjs';
import { giveUp } from './steps.mjs';
import { buildWeb } from './web.mjs';

const ROUNDS = Number(process.env.ROUNDS ?? 15);
const SLOWED_DOWN = 6; // a cheap phone beside a desktop processor
const NAME = 'تاورو';
const FIRST_OPENING_LIMIT_MS = 100;
const REST = 1000; // customers look at what they have opened

/** Runs in the page: tells when the customer pressed last, and when a text or a picture's name was drawn. */
function watch(name) {
  localStorage.setItem('@VIEW_SLIDER _PRODUCTION', '{"viewedSlider":true}');
  for (const press of ['keydown', 'click'])
    addEventListener(press, ({ timeStamp }) => (window.pressed = timeStamp), true);
  const isDrawn = (text) =>
    document
      .evaluate(
        `//body//*[text()="${text}" or @aria-label="${text}"]`,
        document,
        null,
        XPathResult.FIRST_ORDERED_NODE_TYPE,
      )
      .singleNodeValue?.checkVisibility({ visibilityProperty: true });
  window.drawn = (text) =>
    new Promise((resolve) => {
      const look = () => requestAnimationFrame(() => (isDrawn(text) ? requestAnimationFrame(resolve) : look()));
      look();
    });
  window.opened = window.drawn(name);
}

async function open(browser, url) {
  const context = await browser.newContext({ viewport: { width: 360, height: 740 }, locale: 'fa-IR' });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_DOWN });
  await page.addInitScript(watch, NAME);
  await page.goto(url);
  return { page, context, session, firstText: await page.evaluate(() => window.opened) };
}

async function openEmpty(browser, url) {
  const { context, firstText } = await open(browser, url);
  await context.close();
  return firstText;
}

/** A customer signs in, looks at her cards, comes back, opens a screen, and opens the app again later. */
async function visit(browser, { url, steer }, { nationalCode, phoneNumber }, password) {
  steer.reset();
  const { page, context, session, firstText } = await open(browser, url);
  const tab = (name) => page.getByRole('tab', { name, exact: true });
  const waitFor = async (text, press) => {
    const drawn = page.evaluate((wanted) => window.drawn(wanted).then((now) => now - window.pressed), text);
    await press();
    return drawn;
  };

  await page.getByTestId('nationalCode').fill(nationalCode);
  await page.getByTestId('submit').click();
  await page.getByLabel('کد تایید').fill(await steer.code(phoneNumber));
  const field = page.getByTestId('passwordInput').first();
  await field.fill(password);
  const [account] = steer.books.ledger.accountsOf(steer.customer(nationalCode));
  const home = await waitFor(account.title, () => field.press('Enter'));

  await page.waitForTimeout(REST);
  await tab('کارت و سپرده').click();
  await page.getByRole('tab', { name: 'کارت‌ها' }).waitFor();
  await page.waitForTimeout(REST);
  const homeAgain = await waitFor(account.title, () => tab(NAME).click());

  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.waitForTimeout(REST);
  const arrange = page.getByRole('button', { name: 'ویرایش چیدمان ویجت‌ها' });
  const firstOpening = await waitFor('چینش صفحه اصلی', () => arrange.click());
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_DOWN });

  await page.reload();
  const asked = await page.evaluate(() => window.drawn('کلمه عبور'));
  await context.close();
  const waits = {
    'until the app has started': firstText,
    'until a known customer is asked for the password': asked,
    'from the password to her money': home,
    'until Home is back from another tab': homeAgain,
  };
  return { waits, firstOpening };
}

const quantile = (values, part) => values.toSorted((a, b) => a - b)[Math.round((values.length - 1) * part)];

function spread(values, digits) {
  const [low, median, high] = [0.25, 0.5, 0.75].map((part) => quantile(values, part).toFixed(digits));
  return `${median} (${low}–${high})`;
}

async function main() {
  const { serve } = await tsImport('../bank/serve.ts', import.meta.url);
  const { PEOPLE, PASSWORD } = await tsImport('../bank/seed/people.ts', import.meta.url);
  const released = { ENV: 'PRODUCTION' };
  const ours = await serve(await buildWeb({ folder: 'dist/bench/app', env: released }));
  const empty = await serve(
    await buildWeb({ folder: 'dist/bench/empty', env: { ...released, OTHER_APP: 'bench/Empty.tsx' } }),
  );
  const browser = await chromium.launch({ executablePath: await findChromium() });

  console.log(`${ROUNDS} rounds on a processor slowed down ${SLOWED_DOWN} times …`);
  const ratios = {};
  const firstOpenings = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const before = round % 2 ? await openEmpty(browser, empty.url) : undefined;
    const { waits, firstOpening } = await visit(browser, ours, PEOPLE.sara, PASSWORD);
    firstOpenings.push(firstOpening);
    const nothing = before ?? (await openEmpty(browser, empty.url));
    for (const [name, wait] of Object.entries(waits)) (ratios[name] ??= []).push(wait / nothing);
  }

  await Promise.all([browser.close(), ours.close(), empty.close()]);
  console.log('Times an empty app takes for its one text: median (middle half)');
  for (const [name, found] of Object.entries(ratios)) console.log(`  ${spread(found, 2)}  ${name}`);
  console.log(`Milliseconds at the processor's full speed, at most ${FIRST_OPENING_LIMIT_MS}:`);
  console.log(`  ${spread(firstOpenings, 0)}  until a screen has opened for the first time`);
  if (quantile(firstOpenings, 0.5) > FIRST_OPENING_LIMIT_MS) giveUp('A first opening takes too long.');
}

main().catch((error) => giveUp(error.message));
