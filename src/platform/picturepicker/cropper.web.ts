import { newCanvas } from '../drawing.web';
import { element } from '../openOverlay.web';
import { largestFrame, moved, resized, type Corner, type Frame } from './frame';
import { openStage } from './stage.web';
import { CROP_TEXTS, CROPPED_SIDE, type Crop } from './types';

// Pictures look the same from right to left, so the frame over a picture is placed by `left` and `top`.
const LOOK = `
  .crop { position: relative; direction: ltr; touch-action: none; -webkit-user-select: none; user-select: none; }
  .crop > :is(img, canvas) { position: absolute; width: 100%; height: 100%; background: #fff; pointer-events: none; }
  .crop > div { position: absolute; box-sizing: border-box; border: 1px solid #fff; box-shadow: 0 0 0 100vmax rgba(5, 5, 5, 0.6); cursor: move; }
  .crop span { position: absolute; width: 44px; height: 44px; margin: -22px; background: radial-gradient(circle, #00913e 6px, #fff 7px 9px, transparent 10px); }
  .stage :is(h2, footer) { z-index: 1; }`;

const CORNERS: readonly Corner[] = [
  { x: -1, y: -1 },
  { x: 1, y: -1 },
  { x: -1, y: 1 },
  { x: 1, y: 1 },
];
const BOTTOM_RIGHT: Corner = { x: 1, y: 1 };
const ARROWS: Partial<Record<string, readonly [number, number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};
/** How far one press of an arrow key moves the frame, as a part of the picture's width. */
const KEY_STEP = 0.02;

const percent = (part: number, whole: number) => `${(100 * part) / whole}%`;

/** Lets the customer choose a part of a picture. Resolves with undefined if they cancel. */
export async function cropPicture(source: HTMLImageElement | HTMLCanvasElement, { title, shape }: Crop) {
  // An image tells its own size only while it is not on the page.
  const picture = { width: source.width, height: source.height };
  const square = shape === 'square';
  let frame = largestFrame(picture, square);

  const box = Object.assign(element('div'), {
    tabIndex: 0,
    role: 'application',
    ariaLabel: 'کادر برش: جابه‌جایی با کلیدهای جهت، تغییر اندازه همراه با Shift',
  });
  const area = Object.assign(element('div', source, box), { className: 'crop' });
  /** Makes the picture as large as the page allows. */
  const fit = () => {
    const { clientWidth = 0, clientHeight = 0 } = area.parentElement ?? {};
    const scale = Math.min(clientWidth / picture.width, clientHeight / picture.height);
    area.style.width = `${picture.width * scale}px`;
    area.style.height = `${picture.height * scale}px`;
  };

  const show = (next: Frame) => {
    frame = next;
    box.style.left = percent(frame.x, picture.width);
    box.style.top = percent(frame.y, picture.height);
    box.style.width = percent(frame.width, picture.width);
    box.style.height = percent(frame.height, picture.height);
  };
  const changed = (from: Frame, dx: number, dy: number, corner?: Corner) =>
    corner ? resized(from, corner, dx, dy, picture, square) : moved(from, dx, dy, picture);

  const dragBy = (handle: HTMLElement, corner?: Corner) => {
    handle.onpointerdown = (down) => {
      down.stopPropagation();
      if (!down.isPrimary) return;
      const from = frame;
      const scale = picture.width / area.clientWidth;
      handle.setPointerCapture(down.pointerId);
      handle.onpointermove = ({ isPrimary, clientX, clientY }) => {
        if (isPrimary) show(changed(from, (clientX - down.clientX) * scale, (clientY - down.clientY) * scale, corner));
      };
      handle.onlostpointercapture = () => (handle.onpointermove = null);
    };
  };
  dragBy(box);
  for (const corner of CORNERS) {
    const handle = box.appendChild(element('span'));
    handle.style.left = corner.x > 0 ? '100%' : '0';
    handle.style.top = corner.y > 0 ? '100%' : '0';
    handle.style.cursor = corner.x === corner.y ? 'nwse-resize' : 'nesw-resize';
    dragBy(handle, corner);
  }
  box.onkeydown = (event) => {
    const arrow = ARROWS[event.key];
    if (!arrow) return;
    event.preventDefault();
    const step = KEY_STEP * picture.width;
    show(changed(frame, arrow[0] * step, arrow[1] * step, event.shiftKey ? BOTTOM_RIGHT : undefined));
  };
  show(frame);

  const { confirmed } = openStage(title, CROP_TEXTS.choose, element('style', LOOK), area);
  if (area.parentElement) new ResizeObserver(fit).observe(area.parentElement);
  if (!(await confirmed)) return undefined;

  const largest = CROPPED_SIDE / Math.max(frame.width, frame.height);
  const scale = square ? largest : Math.min(largest, 1);
  const { canvas, context } = newCanvas(frame.width * scale, frame.height * scale);
  // A JPEG turns transparent parts black, which would hide a signature in black ink.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(source, frame.x, frame.y, frame.width, frame.height, 0, 0, canvas.width, canvas.height);
  return canvas;
}
