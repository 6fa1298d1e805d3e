import { Refusal } from '../http/refusal';
import { Download, forAnyone } from '../http/routing';

const NOT_FOUND = new Refusal(404, 'FILE_NOT_FOUND', 'تصویر پیدا نشد', 'این تصویر وجود ندارد.');

const PICTURES: Record<string, string> = {
  'club.svg':
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 170 170"><rect width="170" height="170" fill="#14b573"/>' +
    '<circle cx="85" cy="78" r="40" fill="#f3af31"/><path d="M65 82c4 18 36 18 40 0" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round"/></svg>',
};

/** The product's static pictures, open to everybody. */
export const pictures = forAnyone({
  'GET /pictures/:name': ({ params }) => {
    const picture = Object.hasOwn(PICTURES, params.name) && PICTURES[params.name];
    if (!picture) throw NOT_FOUND;
    return new Download('image/svg+xml', Buffer.from(picture));
  },
});
