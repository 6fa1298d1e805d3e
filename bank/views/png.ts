import { crc32, deflateSync } from 'node:zlib';

const SIGNATURE = Buffer.from('89504e470d0a1a0a', 'hex');

/** The bits for each sample, and the format's number for the kind of pixel. */
const PIXELS = { blackAndWhite: [1, 0], rgba: [8, 6] };

const word = (value: number) => Buffer.from(value.toString(16).padStart(8, '0'), 'hex');

function chunk(name: string, data: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(name), data]);
  return Buffer.concat([word(data.length), named, word(crc32(named))]);
}

/** A square picture as a PNG in Base64, made from the bytes of its rows. */
export const squarePng = (pixels: keyof typeof PIXELS, lines: number[][]) =>
  Buffer.concat([
    SIGNATURE,
    chunk('IHDR', Buffer.concat([word(lines.length), word(lines.length), Buffer.from([...PIXELS[pixels], 0, 0, 0])])),
    // Each row begins with the number of its filter; 0 is none.
    chunk('IDAT', deflateSync(Buffer.concat(lines.map((line) => Buffer.from([0, ...line]))))),
    chunk('IEND', Buffer.alloc(0)),
  ]).toString('base64');
