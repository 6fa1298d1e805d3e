// Measures long lists with counts, which don't depend on the machine's speed.
import { chooseFriend, open, openDestinations, signIn } from './customer.mjs';

export const STATEMENT_ROWS = 5000;
export const DESTINATIONS = 500;

const heapOf = async (session) => {
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
};

/**
 * Scrolls to the end. Resolves with the largest number of rows mounted at once, and the memory that each row of the
 * second half added.
 */
export async function longStatement(browser, bank) {
  for (let row = STATEMENT_ROWS; row > 0; row -= 1) bank.payIn(`ردیف ${row}`);
  const phone = await open(browser, bank.url);
  const { page, session } = phone;
  await signIn(phone, bank);
  await phone.button(bank.account().title).click();
  await page.getByText('ردیف 6', { exact: true }).waitFor(); // Home lists the first five too

  const scrollTo = (last) =>
    page.evaluate(async (wanted) => {
      const rows = () => {
        const found = document.evaluate('//*[starts-with(text(), "ردیف ")]', document, null, 7);
        return Array.from({ length: found.snapshotLength }, (_, index) => found.snapshotItem(index));
      };
      const numberOf = (row) => parseInt(row.textContent.slice(5));
      let list = rows().at(-1);
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
      let most = 0;
      for (const end = performance.now() + 180_000; performance.now() < end;) {
        const drawn = rows().filter((row) => list.contains(row));
        most = Math.max(most, drawn.length);
        if (drawn.some((row) => numberOf(row) >= wanted)) return most;
        list.scrollTop += list.clientHeight;
        await new Promise((done) => setTimeout(done, 30));
      }
      throw new Error(`The statement didn't reach row ${wanted}.`);
    }, last);

  const firstHalf = await scrollTo(STATEMENT_ROWS / 2);
  const before = await heapOf(session);
  const mounted = Math.max(firstHalf, await scrollTo(STATEMENT_ROWS));
  const bytesPerRow = ((await heapOf(session)) - before) / (STATEMENT_ROWS / 2);
  await phone.close();
  return { mounted, bytesPerRow };
}

/** How many of these rows are rendered again after a key press, although they look the same. */
async function redrawnBy(phone, rows, press) {
  await phone.rest();
  const elements = await rows.elementHandles();
  if (elements.length === 0) throw new Error(`There are no rows to watch: ${rows}`);
  // React keeps an element's newest props on the element, and every render creates new ones.
  const redrawn = await phone.page.evaluateHandle((all) => {
    const propsOf = (row) => row[Object.keys(row).find((key) => key.startsWith('__reactProps'))];
    const before = all.map((row) => ({ row, props: propsOf(row), html: row.outerHTML }));
    return () =>
      before.filter(({ row, props, html }) => row.isConnected && row.outerHTML === html && propsOf(row) !== props)
        .length;
  }, elements);
  await press();
  await phone.rest();
  return redrawn.evaluate((count) => count());
}

export async function typing(browser, bank) {
  for (let number = 1; number <= DESTINATIONS; number += 1) bank.saveDestination(`همکار ${number}`, number);
  const phone = await open(browser, bank.url);
  const { page, button } = phone;
  await signIn(phone, bank);

  const destinations = await openDestinations(phone, bank);
  const field = destinations.getByRole('textbox');
  await field.fill('همکا');
  const colleagues = destinations.getByText(/همکار/);
  const search = await redrawnBy(phone, colleagues, () => page.keyboard.insertText('ر'));

  await chooseFriend(destinations, bank);
  await button('ادامه').click();
  await page.getByLabel('مبلغ (ریال)').fill('100000');
  const parties = page.getByText(new RegExp(`${bank.friend.name}|${bank.account().title}`)).filter({ visible: true });
  const amount = await redrawnBy(phone, parties, () => page.keyboard.press('0'));
  await phone.close();
  return { search, amount };
}
