/*
 * Serves a few fixed pages of HTML and the font files that they need. A page goes out as a style
 * block followed by its markup, and the style points back to the font route on the same host, so
 * showing a page leads to further requests here. Page names and font names are each looked up in a
 * constant table, and a name that isn't in it is answered with the same 404.
 */
import { readFileSync } from 'node:fs';
import { Refusal } from '../http/refusal';
import { Download, forAnyone } from '../http/routing';

const NOT_FOUND = new Refusal(404, 'PAGE_NOT_FOUND', 'صفحه پیدا نشد', 'این صفحه دیگر در دسترس نیست.');

/**
 * The drawing is part of the markup, so the page needs no further request for it. It is hidden
 * from screen readers, and the line of text next to it in the header is what they read.
 */
const MARK =
  '<svg viewBox="0 0 136 60" width="102" height="45" fill="#007834" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path fill="none" stroke="#007834" stroke-width="8" d="M96.2 4.6v27a9 9 0 0 0 9 9h8.5a9 9 0 0 0 9-9v-8.1M81.5 40.6h-9.5a9.5 9.5 0 1 1 9.5-9.5v8c0 9.5-6.6 15.7-16.3 16.3M49.9 24.3v14.8c0 9.5-6 15.7-15.3 16.3M23.3 40.6h-9.5a9.5 9.5 0 1 1 9.5-9.5v8c0 9.5-6.6 15.7-16.3 16.3"/><path d="M110.26 9.16a1.5 1.5 0 0 1 0-2.12l4.18-4.18a1.5 1.5 0 0 1 2.12 0l4.18 4.18a1.5 1.5 0 0 1 0 2.12l-4.18 4.18a1.5 1.5 0 0 1-2.12 0zM124.66 9.16a1.5 1.5 0 0 1 0-2.12l4.18-4.18a1.5 1.5 0 0 1 2.12 0l4.18 4.18a1.5 1.5 0 0 1 0 2.12l-4.18 4.18a1.5 1.5 0 0 1-2.12 0z"/></svg>';

/**
 * The keys are the names that the page route accepts. The texts go into the answer as they are,
 * without escaping, so they must remain fixed markup that takes in nothing from a request. `MARK`
 * is inserted when the module loads and therefore has to be defined above this table.
 */
const PAGES: Record<string, string> = {
  about: `
    <header>${MARK}<p>همراه‌بانک بانک دوراوی</p></header>
    <p>تاورو بانک دوراوی را به گوشی شما می‌آورد: حساب‌ها، کارت‌ها و پرداخت‌های شما در یک جا، در هر ساعت از شبانه‌روز.</p>
    <h2>با تاورو می‌توانید</h2>
    <ul>
      <li>موجودی و گردش سپرده‌ها و کارت‌های خود را ببینید؛</li>
      <li>کارت‌به‌کارت یا با پایا، ساتنا و پل پول بفرستید، همین حالا یا در روزی که می‌خواهید؛</li>
      <li>قبض، شارژ، بسته اینترنت و خلافی خودرو بپردازید؛</li>
      <li>چک صیادی ثبت و تایید کنید و اقساط تسهیلات را بپردازید؛</li>
      <li>بدون مراجعه به شعبه سپرده باز کنید.</li>
    </ul>
    <h2>بانک دوراوی</h2>
    <p>پرسش یا پیشنهادی دارید؟ از «سرویس‌ها»، بخش «نظر شما»، برای ما بنویسید یا به نزدیک‌ترین شعبه بانک بروید.</p>`,
  rules: `
    <h1>قوانین و مقررات</h1>
    <p>استفاده از تاورو به معنی پذیرفتن این شرایط است.</p>
    <h2>۱. حساب کاربری</h2>
    <p>هر مشتری با کد ملی و شماره موبایلی که به نام خود اوست وارد می‌شود. اگر شماره یا گوشی شما عوض شد، آن را در «تنظیمات» به‌روز کنید.</p>
    <h2>۲. رمزها و کدهای پیامکی</h2>
    <p>رمزها و کدهای پیامکی خود را به هیچ‌کس ندهید؛ بانک هرگز آن‌ها را از شما نمی‌پرسد.</p>
    <h2>۳. پرداخت‌ها</h2>
    <p>پیش از تایید هر پرداخت، مبلغ و مقصد را بررسی کنید. پرداخت تاییدشده را بانک به‌تنهایی برنمی‌گرداند. کارمزد و سقف هر پرداخت پیش از تایید نشان داده می‌شود.</p>
    <h2>۴. گم‌شدن گوشی یا کارت</h2>
    <p>کارت را در تاورو مسدود کنید و گوشی گم‌شده را از «دستگاه‌های متصل به من» حذف کنید. اگر به تاورو دسترسی ندارید، به شعبه بروید.</p>
    <h2>۵. اطلاعات شما</h2>
    <p>بانک اطلاعات شما را تنها برای ارائه خدمات بانکی به کار می‌برد و بدون حکم قانون به دیگری نمی‌دهد.</p>`,
};

/**
 * Each key is used in three places: in the address within the style, as the name that the font
 * route accepts, and as a part of the file name. A new weight thus needs only an entry here,
 * provided that the font package has a file of that name.
 */
const FACES = { Light: 300, Bold: 700 };

/**
 * The app shows the page in a separate frame, which has only the system's fonts, so the page loads the app's fonts
 * itself.
 */
const styleFor = (host: string | undefined) => `<style>
  ${Object.entries(FACES)
    .map(
      ([name, weight]) =>
        `@font-face { font-family: Vazir; font-weight: ${weight}; src: url(http://${host}/api/contents/fonts/${name}) }`,
    )
    .join('\n')}
  body { font-family: Vazir, system-ui, sans-serif; font-weight: 300 }
  header { padding: 16px 0 8px; text-align: center; color: #007834 }
  header p { margin: 4px 0 }
  h1, h2 { color: #007834; line-height: 1.6 }
  h1 { margin: 8px 0 }
  h2 { margin: 24px 0 4px; font-size: 1.05em }
  p, ul { margin: 4px 0 }
  ul { padding-inline-start: 20px }
  li::marker { color: #00913e }
</style>`;

export const contents = forAnyone({
  'GET /contents/page/:name': ({ params, headers }) => {
    // `hasOwn` matters because a plain lookup would also find inherited members, such as
    // "constructor", and take them for a page.
    const page = Object.hasOwn(PAGES, params.name) && PAGES[params.name];
    if (!page) throw NOT_FOUND;
    // The host is taken from the request, so the fonts are loaded through the same host and port
    // by which the page was reached. The wrapper sets the direction for the Persian text.
    return { body: `${styleFor(headers.host)}<div dir="rtl">${page}</div>` };
  },

  'GET /contents/fonts/:name': ({ params }) => {
    // The name becomes part of a path below, so it must be one of the known faces before it gets
    // there.
    if (!Object.hasOwn(FACES, params.name)) throw NOT_FOUND;
    // `require.resolve` finds the file wherever the package is installed. It is read anew, and
    // synchronously, for each request that gets this far.
    return new Download(
      'font/woff2',
      readFileSync(require.resolve(`vazir-font/dist/Farsi-Digits/Vazir-${params.name}-FD.woff2`)),
    );
  },
});
