import { concatRialWithToman, wordifyfa, wordifyRialsInTomans } from './numberWords';

const ONE = '\u200cیک\u200c';

it.each([
  [1234, `${ONE} هزار و دویست و سی و چهار`],
  [1_000_000, `${ONE} میلیون`],
  [1_001_000, `${ONE} میلیون و ${ONE} هزار`],
  [119, 'یکصد و  نوزده'],
  [15_040_007, 'پانزده میلیون و چهل هزار و هفت'],
  [-5, 'منفی پنج'],
  ['۱۲۳', 'یکصد و بیست و سه'],
  ['12,000 ریال', 'دوازده هزار'],
  ['12٬000', 'دوازده هزار'],
  // A JavaScript number would have rounded this to …992.
  [
    '9007199254740993',
    'نه تریلیارد و هفت تریلیون و یکصد و نود و نه میلیارد و دویست و پنجاه و چهار میلیون و هفتصد و چهل هزار و نهصد و نود و سه',
  ],
  ['2000000000000000000', 'دو کادریلیارد'],
  ['1000000000000000000000', ''],
  [0, ''],
  ['ریال', ''],
  [null, ''],
])('says %s as "%s"', (number, words) => {
  expect(wordifyfa(number)).toBe(words);
});

it.each([
  [0, '0 ریال', '0 ریال'],
  [9, '9 ریال', 'نه ریال'],
  [15, `${ONE} تومان`, `${ONE} تومان پنج ریال`],
  ['1,000,000', 'یکصد هزار تومان', 'یکصد هزار تومان'],
  [-25, 'منفی سه تومان', 'منفی دو تومان پنج ریال'],
  ['', '', ''],
])('says %s rials as "%s", exactly "%s"', (rials, tomans, exactly) => {
  expect(wordifyRialsInTomans(rials)).toBe(tomans);
  expect(concatRialWithToman(rials)).toBe(exactly);
});
