/** How the bank writes numbers and dates to its customers. */
export const persianDigits = (text: string) =>
  text.replace(/\d/g, (digit) => String.fromCharCode(0x06f0 + Number(digit)));

/**
 * The lookahead finds places followed by whole groups of three digits, and `\B` keeps a separator
 * from the very start. Grouping has to come before `persianDigits`, because `\d` doesn't match
 * Persian digits.
 */
export const money = (amount: number) => persianDigits(String(amount).replace(/\B(?=(\d{3})+$)/g, '٬'));

/**
 * The empty first entry makes the index equal to the number, and a zero becomes '', which
 * `filter(Boolean)` drops.
 */
const words = (text: string) => ['', ...text.split(' ')];
const ONES = words('یک دو سه چهار پنج شش هفت هشت نه ده یازده دوازده سیزده چهارده پانزده شانزده هفده هجده نوزده');
const TENS = words('ده بیست سی چهل پنجاه شصت هفتاد هشتاد نود');
const HUNDREDS = words('صد دویست سیصد چهارصد پانصد ششصد هفتصد هشتصد نهصد');
const GROUPS = ['', ' هزار', ' میلیون', ' میلیارد', ' تریلیون'];

/**
 * Takes 0 to 999. Numbers below 20 have a single word; 257 is put together from `HUNDREDS[2]`,
 * `TENS[5]` and `ONES[7]`.
 */
function groupInWords(group: number): string {
  const rest = group % 100;
  const parts = rest < 20 ? [ONES[rest]] : [TENS[Math.floor(rest / 10)], ONES[rest % 10]];
  return [HUNDREDS[Math.floor(group / 100)], ...parts].filter(Boolean).join(' و ');
}

export function inWords(number: number): string {
  const groups: string[] = [];
  // Groups come off from the right, so each is put in front: 1,250,000 gives 0, which is skipped,
  // then 250, then 1.
  for (let rest = number, index = 0; rest > 0; rest = Math.floor(rest / 1000), index++) {
    const group = rest % 1000;
    const isThousand = index === 1 && group === 1; // One thousand is "هزار", without "یک".
    if (group) groups.unshift(isThousand ? 'هزار' : groupInWords(group) + (GROUPS[index] ?? ''));
  }
  return groups.join(' و ') || 'صفر';
}

/** An amount of rials in tomans, and the rials that are left over. */
export function rialsInWords(amount: number): string {
  // 12,345 rials are 1,234 tomans and 5 rials. A part that is 0 is left out.
  const [tomans, rials] = [Math.floor(amount / 10), amount % 10];
  return [tomans && `${inWords(tomans)} تومان`, rials && `${inWords(rials)} ریال`].filter(Boolean).join(' و ');
}

const formatter = (locale: string, options: Intl.DateTimeFormatOptions) => {
  // `format` can be taken off the object because `Intl` returns it bound. The fixed time zone
  // keeps dates independent of the server's own.
  const { format } = new Intl.DateTimeFormat(locale, { timeZone: 'Asia/Tehran', ...options });
  return (time: number) => format(time);
};

const weekday = formatter('fa-IR', { weekday: 'long' });
const day = formatter('fa-IR-u-ca-persian', { day: 'numeric' });
const year = formatter('fa-IR-u-ca-persian', { year: 'numeric' });
export const monthName = formatter('fa-IR-u-ca-persian', { month: 'long' });
const clockTime = formatter('fa-IR', { hour: '2-digit', minute: '2-digit' });

/** "شنبه ۵ دی ۱۴۰۵ - ۱۱:۱۷" */
export const longDate = (time: number) =>
  `${weekday(time)} ${day(time)} ${monthName(time)} ${year(time)} - ${clockTime(time)}`;

const latinDate = formatter('en-u-ca-persian-nu-latn', { year: 'numeric', month: '2-digit', day: '2-digit' });

/** Year, month and day of the Persian calendar: ["1405", "10", "05"]. */
export function persianDate(time: number): [year: string, month: string, day: string] {
  // The English format puts the month first, then the day and the year. Matching only digits drops
  // the separators and the era.
  const [month = '', date = '', ofYear = ''] = latinDate(time).match(/\d+/g) ?? [];
  return [ofYear, month, date];
}
