/*
 * Stands in for the partners behind some home widgets. It turns seeded figures into daily terminal
 * reports, gives example tokens for the wallet keys a customer has saved, and serves small web
 * pages. The wallet page and the token list share one table: a button on the page posts a key to
 * the app, and the same key later selects the token.
 */
import { DAY_MS } from '../books/clock';
import { Refusal } from '../http/refusal';
import { Download, forAnyone } from '../http/routing';
import { partnersOf } from '../seed/homewidgets';
import { tokenLogo } from '../views/tokenLogo';
import type { Household } from './widgetcatalogue';

const NOT_FOUND = new Refusal(404, 'PAGE_NOT_FOUND', 'صفحه پیدا نشد', 'این صفحه وجود ندارد.');

/**
 * The last entry of days is today. Of seven entries, index 0 is dated six days back and index 6
 * now. The figures are kept in thousands, so 12 becomes 12,000.
 */
export const terminalsOf = ({ books, customer }: Household) =>
  partnersOf(customer).terminals.map(({ days, ...terminal }) => ({
    ...terminal,
    transactions: days.map(([purchases, topUps, bills], index) => ({
      transactionDate: books.clock.now() - (days.length - 1 - index) * DAY_MS,
      totalAmount: purchases * 1000,
      totalChargeAmount: topUps * 1000,
      totalBillAmount: bills * 1000,
    })),
  }));

/**
 * Tokens follow this order but are numbered after the filter. A customer who saved just the second
 * key gets that token with id 0.
 */
const KUKNOS_WALLETS = [
  { key: 'GDPRACTICEWALLETONE', name: 'کیف پول اول', label: 'پیمان', balance: '128.75', color: '#242752' },
  { key: 'GDPRACTICEWALLETTWO', name: 'کیف پول دوم', label: 'زرین', balance: '40', color: '#b9770e' },
];

/** The tokens of the wallets whose keys the customer has saved, one for each wallet. */
export const tokensIn = (keys: readonly unknown[]) =>
  KUKNOS_WALLETS.filter(({ key }) => keys.includes(key)).map(({ label, balance, color }, id) => ({
    id,
    label,
    balance,
    color,
    logo: { data: tokenLogo(color) },
  }));

/**
 * Inside the app's web view the key goes to React Native; in a browser frame it goes to the page
 * around it.
 */
const POST_KEY = `<script>
  function connect(button) {
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(button.value);
    else parent.postMessage(button.value, '*');
    button.textContent += ' ✓';
  }
</script>`;

const connectButtons = KUKNOS_WALLETS.map(
  ({ key, name }) => `<p><button value="${key}" onclick="connect(this)">اتصال ${name}</button></p>`,
);

/** The pages of the partners, by the type of the widget that opens them. */
const PAGES: Record<string, string> = {
  kuknos_wallet: `<h1>کیف پول ققنوس</h1>${connectButtons.join('')}${POST_KEY}`,
  mirvo_card: '<h1>باشگاه میروکارت</h1><p>با هر خرید امتیاز می‌گیرید.</p>',
  ms_terminal: '<h1>گزارش پایانه‌ها</h1><p>فروش هر روز، صبح روز بعد به سپرده شما واریز می‌شود.</p>',
  pos_club: '<h1>باشگاه پذیرندگان</h1><p>هر تراکنش پایانه یک امتیاز دارد.</p>',
};

/**
 * Looks at own keys only, so an inherited name such as toString doesn't count as a page.
 */
export const hasPage = (type: string) => Object.hasOwn(PAGES, type);

/** Example pages in place of the web pages of the bank's partners. */
export const partnerPages = forAnyone({
  'GET /partners/:type': ({ params: { type } }) => {
    // Without this check an unknown type would be served as a page with the word undefined in it.
    if (!hasPage(type)) throw NOT_FOUND;
    const head =
      '<!doctype html><html lang="fa" dir="rtl"><meta name="viewport" content="width=device-width">' +
      '<style>body{margin:24px;font:16px/2 sans-serif}h1{font-size:20px}button{padding:12px 24px;font:inherit}</style>';
    return new Download('text/html; charset=utf-8', Buffer.from(head + PAGES[type]));
  },
});
