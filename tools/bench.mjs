// How long a customer waits, as a multiple of what an empty app built with the same tools takes on the same machine.
import './install.mjs';
import { chromium } from '@playwright/test';
import { tsImport } from 'tsx/esm/api';
import { findChromium } from './chromium.mjs';
import { giveUp } from './steps.mjs';
import { buildWeb } from './web.mjs';

const ROUNDS = Number(process.env.ROUNDS ?? 15);
const SLOWED_DOWN = 6; // a cheap phone beside a desktop processor

const WAITS = [
  { name: 'the first text after opening the app', until: 'تاورو' },
  { name: "the first screen with the bank's answer", until: 'ارتباط با بانک برقرار است.' },
];

/** Runs in the page: notes the frame after each text has appeared, drawn texts such as our name included. */
function watch(texts) {
  window.seen = {};
  const look = () => {
    const drawn = [...document.querySelectorAll('[role=img]')].map((picture) => picture.ariaLabel);
    const shown = [document.body?.innerText, ...drawn].join();
    for (const text of texts) if (!(text in window.seen) && shown.includes(text)) window.seen[text] = performance.now();
    if (texts.some((text) => !(text in window.seen))) requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

async function open(browser, url, texts) {
  const context = await browser.newContext({ viewport: { width: 360, height: 740 }, locale: 'fa-IR' });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_DOWN });
  await page.addInitScript(watch, texts);
  await page.goto(url);
  await page.waitForFunction((count) => Object.keys(window.seen).length === count, texts.length);
  const seen = await page.evaluate(() => window.seen);
  await context.close();
  return seen;
}

const quantile = (sorted, part) => sorted[Math.round((sorted.length - 1) * part)].toFixed(2);

async function main() {
  const { serve } = await tsImport('../bank/serve.ts', import.meta.url);
  const released = { ENV: 'PRODUCTION' };
  const ours = await serve(await buildWeb({ folder: 'dist/bench/app', env: released }));
  const empty = await serve(await buildWeb({ folder: 'dist/bench/empty', env: { ...released, OTHER_APP: 'bench/Empty.tsx' } }));
  const browser = await chromium.launch({ executablePath: await findChromium() });

  console.log(`${ROUNDS} rounds on a processor slowed down ${SLOWED_DOWN} times …`);
  const texts = WAITS.map(({ until }) => until);
  const ratios = WAITS.map(() => []);
  for (let round = 0; round < ROUNDS; round += 1) {
    const measure = [() => open(browser, empty.url, ['تاورو']), () => open(browser, ours.url, texts)];
    const [nothing, app] = round % 2 ? [await measure[0](), await measure[1]()] : [await measure[1](), await measure[0]()].reverse();
    WAITS.forEach(({ until }, index) => ratios[index].push(app[until] / nothing['تاورو']));
  }

  await Promise.all([browser.close(), ours.close(), empty.close()]);
  console.log('Times an empty app takes for its one text: median (middle half)');
  WAITS.forEach(({ name }, index) => {
    const sorted = ratios[index].sort((a, b) => a - b);
    console.log(`  ${quantile(sorted, 0.5)} (${quantile(sorted, 0.25)}–${quantile(sorted, 0.75)})  ${name}`);
  });
}

main().catch((error) => giveUp(error.message));
