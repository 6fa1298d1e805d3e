import { loadImage, newCanvas } from '../drawing.web';
import { fontAddresses } from '../fonts/index.web';
import type { ViewCapture } from './types';

const SHARPNESS = 2;
const FILE_WAIT_MS = 10_000;
const IS_WEBKIT = navigator.vendor === 'Apple Computer, Inc.';

async function load(address: string) {
  const wait = new AbortController();
  const timer = setTimeout(() => wait.abort(), FILE_WAIT_MS);
  try {
    const answer = await fetch(address, { signal: wait.signal });
    if (!answer.ok) throw new Error(`A file of the picture was refused with ${answer.status}.`);
    return await answer.blob();
  } finally {
    clearTimeout(timer);
  }
}

/** An SVG that is shown as an image can't load files, so fonts and pictures must be embedded in it. */
async function asDataUri(address: string) {
  if (address.startsWith('data:')) return address;
  const content = await load(address);
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}

/** A picture that can't be read (another host's, without CORS headers) leaves its place empty. */
const embedded = (address: string) => asDataUri(address).catch(() => 'data:,');

type Styled = HTMLElement | SVGElement;

/** Copies the styles synchronously, before the page can change. The promise waits for the element's picture. */
async function copyLook(from: Styled, to: Styled, families: Set<string>) {
  const look = getComputedStyle(from);
  // Computed styles refer to a gradient, clip or mask by an address on the page, which is wrong in the copy. The copied
  // attributes are enough.
  const isShape = from instanceof SVGElement && from.ownerSVGElement !== null;
  if (!isShape) to.style.cssText = [...look].map((name) => `${name}:${look.getPropertyValue(name)}`).join(';');
  for (const family of look.fontFamily.split(',')) families.add(family.replace(/["']/g, '').trim());

  const background = /^url\("(.+)"\)$/.exec(look.backgroundImage)?.[1];
  if (background && !background.startsWith('data:')) to.style.backgroundImage = `url("${await embedded(background)}")`;
  if (from instanceof HTMLImageElement) to.setAttribute('src', await embedded(from.src));
  if (from instanceof SVGImageElement) to.setAttribute('href', await embedded(from.href.baseVal));
}

const withDescendants = (root: HTMLElement) => [root, ...root.querySelectorAll<Styled>('*')];

async function selfContained(view: HTMLElement) {
  const copy = view.cloneNode(true) as HTMLElement;
  const copies = withDescendants(copy);
  const families = new Set<string>();
  await Promise.all(withDescendants(view).map((from, index) => copyLook(from, copies[index] as Styled, families)));
  Object.assign(copy.style, { margin: '0', position: 'relative', inset: '0', transform: 'none' });

  const faces = [...fontAddresses]
    .filter(([family]) => families.has(family))
    .map(async ([family, file]) => `@font-face{font-family:"${family}";src:url("${await asDataUri(file)}")}`);
  const fonts = document.createElement('style');
  fonts.textContent = (await Promise.all(faces)).join('');
  copy.append(fonts);
  return new XMLSerializer().serializeToString(copy);
}

// The browser itself renders a copy of the view inside an SVG, so Persian letters are joined as on the page.
export const viewCapture: ViewCapture = {
  picture: async (view) => {
    const element = view as unknown as HTMLElement;
    await document.fonts.ready;
    const { offsetWidth: width, offsetHeight: height } = element;
    if (!width || !height) throw new Error('The view is not on the page.');
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><foreignObject width="100%" height="100%">${await selfContained(element)}</foreignObject></svg>`;
    const image = await loadImage(`data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`);

    const { canvas, context } = newCanvas(width * SHARPNESS, height * SHARPNESS);
    const draw = () => {
      context.clearRect(0, 0, canvas.width, canvas.height);
      context.drawImage(image, 0, 0, canvas.width, canvas.height);
    };
    draw();
    // WebKit decodes the fonts and pictures inside an SVG only after it has been drawn once.
    if (IS_WEBKIT) await new Promise((resume) => setTimeout(resume, 300)).then(draw);
    return canvas.toDataURL('image/png');
  },
};
