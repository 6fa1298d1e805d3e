import { Refusal } from '../http/refusal';
import { Download, forAnyone } from '../http/routing';
import { CARD_PICTURES } from '../views/carddesigns';

const NOT_FOUND = new Refusal(404, 'FILE_NOT_FOUND', 'تصویر پیدا نشد', 'این تصویر وجود ندارد.');

const DRAWINGS: Record<string, string> = {
  ...CARD_PICTURES,
  'club.png':
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 170 170"><linearGradient id="g" x1="1" x2="0" y2="1">' +
    '<stop stop-color="#2cc98a"/><stop offset="1" stop-color="#007834"/></linearGradient>' +
    '<rect width="170" height="170" fill="url(#g)"/><circle cx="81" cy="88" r="42" fill="#d98f12"/>' +
    '<circle cx="87" cy="84" r="42" fill="#f3af31"/><g stroke="#fff" stroke-linecap="round" stroke-linejoin="round">' +
    '<path d="M66 87c4 22 38 22 42 0" fill="none" stroke-width="7"/>' +
    '<path d="M79 68l5 5-5 5-5-5zM95 68l5 5-5 5-5-5zM138 34l3 3-3 3-3-3zM31 126l2 2-2 2-2-2z" fill="#fff" stroke-width="3"/></g></svg>',
};

const WIDTH = 896;
const painted = new Map<string, Promise<Buffer>>();

/**
 * Makes a PNG, because phones can't show SVG as an image. `sharp` is loaded only when it is needed, because it would
 * slow down every start of the bank.
 */
const paint = async (svg: string) => {
  const { default: sharp } = await import('sharp');
  return sharp(Buffer.from(svg)).resize(WIDTH).png().toBuffer();
};

/** The product's static pictures, open to everybody. */
export const pictures = forAnyone({
  'GET /pictures/:name': async ({ params: { name } }) => {
    const drawing = Object.hasOwn(DRAWINGS, name) && DRAWINGS[name];
    if (!drawing) throw NOT_FOUND;
    const picture = painted.get(name) ?? paint(drawing);
    painted.set(name, picture);
    return new Download('image/png', await picture);
  },
});
