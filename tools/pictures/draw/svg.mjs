/*
 * Turns a drawing, nested to any depth from strings, arrays and part objects, into the text of one
 * SVG picture. Markup comes out in drawing order, so later parts cover earlier ones. Clip paths
 * and blur filters met on the way collect in a list, which is why the walk has to finish before
 * the final string places them in the defs beside the shared gradients.
 */
import { gradients, paint } from './paints.mjs';
import { sweep } from './shapes.mjs';

const short = (number) => Number(number.toFixed(2));
const outline = (rings, end = 'Z') =>
  rings.map((ring) => `M${ring.map(([x, y]) => `${short(x)} ${short(y)}`).join('L')}${end}`).join('');

function stroke({ shape, color, width, opacity, side, depth }) {
  const path = (stroked, [dx, dy]) =>
    `<path d="${outline(shape, '')}" fill="none" stroke="${stroked}" stroke-width="${short(width)}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}" transform="translate(${short(dx)} ${short(dy)})"/>`;
  // Closely spaced copies give the line its thickness: with a depth of [-2.6, 3], copy 6 of 0 to
  // 12 is moved by -1.3 and 1.5. A `side` therefore needs a `depth`.
  const steps = side ? Array.from({ length: 13 }, (_, i) => path(side, depth.map((part) => (part * i) / 12))) : [];
  return [...steps, path(paint(color), [0, 0])].join('');
}

export function svg(width, height, drawing, view = [0, 0, width, height]) {
  const defs = [];
  const define = (make) => {
    const id = `d${defs.length}`;
    defs.push(make(id));
    return id;
  };
  const draw = (part) => {
    // Lets props write `content && part`.
    if (!part) return '';
    if (typeof part === 'string') return part;
    if (Array.isArray(part)) return part.map(draw).join('');
    const { shape, drawings, color, side, depth, opacity = 1, blur } = part;
    if (drawings) {
      const id = define((name) => `<clipPath id="${name}"><path d="${outline(shape)}" clip-rule="evenodd"/></clipPath>`);
      return `<g clip-path="url(#${id})">${draw(drawings)}</g>`;
    }
    if (part.width) return stroke(part);
    const filter = blur
      ? ` filter="url(#${define((name) => `<filter id="${name}" x="-50%" y="-300%" width="200%" height="700%"><feGaussianBlur stdDeviation="${short(blur)}"/></filter>`)})"`
      : '';
    const thickness = side ? `<path d="${outline(sweep(shape, depth))}" fill="${side}"/>` : '';
    return `${thickness}<path d="${outline(shape)}" fill="${paint(color)}" fill-rule="evenodd" opacity="${opacity}"${filter}/>`;
  };
  const body = draw(drawing);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view.join(' ')}"><defs>${gradients}${defs.join('')}</defs>${body}</svg>`;
}
