import { crc32, deflateSync } from 'node:zlib';

const SIGNATURE = Buffer.from('89504e470d0a1a0a', 'hex');

/** The bits of a sample, and the format's number for the samples of a pixel. */
const PIXELS = { blackAndWhite: [1, 0], rgba: [8, 6] };

const word = (value: number) => Buffer.from(value.toString(16).padStart(8, '0'), 'hex');

function chunk(name: string, data: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(name), data]);
  return Buffer.concat([word(data.length), named, word(crc32(named))]);
}

/** A square picture in Base64, from the bytes of its lines. */
export const squarePng = (pixels: keyof typeof PIXELS, lines: number[][]) =>
  Buffer.concat([
    SIGNATURE,
    chunk('IHDR', Buffer.concat([word(lines.length), word(lines.length), Buffer.from([...PIXELS[pixels], 0, 0, 0])])),
    // Each line begins with its filter: none.
    chunk('IDAT', deflateSync(Buffer.concat(lines.map((line) => Buffer.from([0, ...line]))))),
    chunk('IEND', Buffer.alloc(0)),
  ]).toString('base64');
