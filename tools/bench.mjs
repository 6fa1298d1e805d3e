// Measures what a customer waits for on a cheap phone with a slow connection. Run it on a machine that does nothing
// else: it fails if a figure exceeds its limit. Arguments choose sections: npm run bench -- size line
import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { openBank } from './bench/bank.mjs';
import { DESTINATIONS, longStatement, STATEMENT_ROWS, typing } from './bench/lists.mjs';
import { emptyApp, firstOpenings, onCheapPhone, onSlowLine, returningCustomer, SLOWED_DOWN } from './bench/waits.mjs';
import { findChromium } from './chromium.mjs';
import { giveUp } from './steps.mjs';
import { buildWeb } from './web.mjs';

const ROUNDS = Number(process.env.ROUNDS ?? 9);
const RELEASE = { ENV: 'PRODUCTION' };

const quantile = (values, part) => values.toSorted((a, b) => a - b)[Math.floor(values.length * part)];

/** How long the empty app took for each of its starts. On a quiet machine most take nearly the same. */
const emptyStarts = [];

const each = (record, change) => Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

/**
 * `measure` gives one round's figures; `lines` has a text and a limit for each. `wasBusy` tells after the rounds whether
 * other programs have disturbed them: a figure over its limit then says nothing about the app.
 */
const SECTIONS = {
  size: {
    title: 'Kilobytes, with gzip',
    rounds: 1,
    digits: 1,
    lines: { scripts: ['the scripts of the first load', 235] },
    measure({ site }) {
      const scripts = [...readFileSync(join(site, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)"/g)];
      return { scripts: scripts.reduce((sum, [, path]) => sum + statSync(join(site, `${path}.gz`)).size / 1000, 0) };
    },
  },
  phone: {
    title: `Times what an empty app takes for its one text, on a processor slowed down ${SLOWED_DOWN} times`,
    rounds: ROUNDS,
    digits: 2,
    lines: {
      started: ['until the app has started', 2.4],
      password: ['until a customer who comes back is asked for the password', 2.5],
      money: ['from the password to her money, with all widgets on Home', 2.2],
      homeAgain: ['until Home is back from another tab', 0.5],
    },
    async measure({ browser, bank, empty, returning }) {
      const before = await emptyApp(browser, empty.url);
      const waits = { ...(await onCheapPhone(browser, bank)), password: await returning.comeBack() };
      const after = await emptyApp(browser, empty.url);
      emptyStarts.push(before, after);
      return each(waits, (wait) => (2 * wait) / (before + after));
    },
    wasBusy: () => quantile(emptyStarts, 0.75) > 1.25 * Math.min(...emptyStarts),
  },
  line: {
    title: 'Seconds on a slow line (400 ms round trip, 1.6 Mbit/s), for a known customer with an empty cache',
    rounds: Math.ceil(ROUNDS / 3),
    digits: 2,
    lines: {
      password: ['until she can read that the password is asked for', 3.3],
      money: ['from the password until she can read her money', 1.5],
      deposit: ["until a deposit's page stands", 0.1],
      face: ['the longest that a text waits for its face', 0.15],
    },
    measure: async ({ browser, bank }) => each(await onSlowLine(browser, bank), (wait) => wait / 1000),
  },
  openings: {
    title: "Milliseconds until a screen stands that is opened for the first time, at the processor's full speed",
    rounds: Math.ceil(ROUNDS / 3),
    lines: {
      deposit: ["a deposit's details", 100],
      amount: ["the amount, from the bank's answer", 100],
      finalCheck: ['the final check', 100],
      receipt: ["the receipt, from the bank's answer", 100],
      services: ['the services', 100],
    },
    measure: ({ browser, bank }) => firstOpenings(browser, bank),
  },
  statement: {
    title: `A statement of ${STATEMENT_ROWS} rows, scrolled to its end`,
    rounds: 1,
    lines: {
      mounted: ['rows drawn at once', 100],
      // The records stay in memory, so that the customer can scroll back. A row that stayed mounted would take far
      // more.
      bytesPerRow: ['bytes of memory for each further row', 2000],
    },
    measure: ({ browser, bank }) => longStatement(browser, bank),
  },
  typing: {
    title: "Rows that a key redraws though they don't change",
    rounds: 1,
    lines: { search: [`in the search of ${DESTINATIONS} destinations`, 0], amount: ['in the amount', 0] },
    measure: ({ browser, bank }) => typing(browser, bank),
  },
};

/**
 * Prints the median, the middle half and the limit of each line in a section. Resolves with the number of lines over
 * their limit.
 */
async function report({ title, rounds, digits = 0, lines, measure, wasBusy }, setting) {
  console.log(title);
  const measured = [];
  for (let round = 0; round < rounds; round += 1) {
    setting.bank.steer.reset();
    measured.push(await measure(setting));
  }
  const isDoubtful = wasBusy?.() ?? false;
  let over = 0;
  for (const [name, [text, limit]] of Object.entries(lines)) {
    const values = measured.map((figures) => figures[name]);
    const [low, median, high] = [0.25, 0.5, 0.75].map((part) => quantile(values, part).toFixed(digits));
    const holds = Number(median) <= limit;
    if (!holds && !isDoubtful) over += 1;
    console.log(
      `  ${holds ? '✓' : isDoubtful ? '?' : '✗'} ${median}${rounds > 1 ? ` (${low}–${high})` : ''}, at most ${limit}: ${text}`,
    );
  }
  if (isDoubtful) console.log('  The machine was busy: the empty app was slow now and then. Measure again.');
  return over;
}

async function main() {
  const chosen = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(SECTIONS);
  if (!chosen.every((name) => name in SECTIONS)) giveUp(`The sections are: ${Object.keys(SECTIONS).join(', ')}.`);

  const site = await buildWeb({ folder: 'dist/bench/app', env: RELEASE });
  const bank = await openBank(site);
  const empty =
    chosen.includes('phone') &&
    (await openBank(await buildWeb({ folder: 'dist/bench/empty', env: { ...RELEASE, OTHER_APP: 'bench/Empty.tsx' } })));
  const executablePath = await findChromium();
  const browser = await chromium.launch({ executablePath });
  const returning = empty && (await returningCustomer(executablePath, bank));

  let over = 0;
  for (const name of chosen) over += await report(SECTIONS[name], { site, browser, bank, empty, returning });
  await Promise.all([browser, bank, empty, returning].map((opened) => opened && opened.close()));
  if (over > 0) giveUp(`Figures over their limits: ${over}.`);
}

main().catch((error) => giveUp(error.message));
