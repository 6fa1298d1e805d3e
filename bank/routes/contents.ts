import { Refusal } from '../http/refusal';
import { forAnyone } from '../http/routing';

const NOT_FOUND = new Refusal(404, 'PAGE_NOT_FOUND', 'صفحه پیدا نشد', 'این صفحه دیگر در دسترس نیست.');

const PAGES: Record<string, string> = {
  about: '<h2>درباره تاورو</h2><p>تاورو همراه‌بانک بانک دوراوی است: حساب‌ها، کارت‌ها و پرداخت‌های شما در یک جا.</p>',
  rules:
    '<h2>قوانین و مقررات</h2><p>رمزها و کدهای پیامکی خود را به هیچ‌کس ندهید؛ بانک هرگز آن‌ها را از شما نمی‌پرسد.</p>',
};

export const contents = forAnyone({
  'GET /contents/page/:name': ({ params }) => {
    const page = Object.hasOwn(PAGES, params.name) && PAGES[params.name];
    if (!page) throw NOT_FOUND;
    return { body: `<div dir="rtl">${page}</div>` };
  },
});
