import type { Page } from '@playwright/test';

/** Replaces the camera with one that sees black rectangles on white, each given as x, y, width and height. */
export const showToCamera = (page: Page, shapes: number[][]) =>
  page.addInitScript((rectangles) => {
    navigator.mediaDevices.getUserMedia = async () => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 1280, height: 720 });
      const pen = canvas.getContext('2d')!;
      const draw = () => {
        pen.fillStyle = 'white';
        pen.fillRect(0, 0, 1280, 720);
        pen.fillStyle = 'black';
        for (const [x = 0, y = 0, width = 0, height = 0] of rectangles) pen.fillRect(x, y, width, height);
      };
      draw();
      setInterval(draw, 50);
      return canvas.captureStream();
    };
  }, shapes);

/** The bars of a barcode, given the widths of its bars and gaps in turn. */
export const bars = (widths: number[], module: number) => {
  let x = 100;
  return widths.flatMap((width, i) => {
    const start = x;
    x += width * module;
    return i % 2 ? [] : [[start, 260, width * module, 200]];
  });
};

const WIDE = 3;
export const widthsOf = (pattern: string) => [...pattern].map((mark) => (mark === '1' ? WIDE : 1));

const ITF = ['00110', '10001', '01001', '11000', '00101', '10100', '01100', '00011', '10010', '01010'];
export const interleaved = (digits: string) => {
  const pairs = (digits.match(/../g) ?? []).map(([a, b]) => [ITF[Number(a)], ITF[Number(b)]] as const);
  return [
    1,
    1,
    1,
    1,
    ...pairs.flatMap(([a = '', b = '']) => widthsOf([...a].map((mark, i) => `${mark}${b[i]}`).join(''))),
    WIDE,
    1,
    1,
  ];
};
