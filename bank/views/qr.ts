import { crc32, deflateSync } from 'node:zlib';
import { create } from 'qrcode';

const PIXELS_PER_MODULE = 8;
/** The white margin that scanners need, in modules. */
const QUIET_ZONE = 4;

const word = (value: number) => Buffer.from(value.toString(16).padStart(8, '0'), 'hex');

function chunk(name: string, data: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(name), data]);
  return Buffer.concat([word(data.length), named, word(crc32(named))]);
}

/**
 * A text as a QR code, in the form in which the app takes pictures. The library's own PNG writer is asynchronous, and
 * receipts aren't.
 */
export function qrPicture(text: string): { mimeType: 'image/png'; data: string } {
  const { modules } = create(text);
  const side = modules.size + 2 * QUIET_ZONE;
  const isInside = (index: number) => index >= 0 && index < modules.size;
  const isDark = (row: number, column: number) => isInside(row) && isInside(column) && modules.get(row, column);

  // At one bit a pixel, a module is one byte of a line. Each line begins with its filter, 0.
  const lines = Array.from({ length: side }, (_, row) => {
    const line = Array.from({ length: side }, (_, column) => (isDark(row - QUIET_ZONE, column - QUIET_ZONE) ? 0 : 255));
    return Array<Buffer>(PIXELS_PER_MODULE).fill(Buffer.from([0, ...line]));
  });
  const pixels = word(side * PIXELS_PER_MODULE);
  const png = Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', Buffer.concat([pixels, pixels, Buffer.from([1, 0, 0, 0, 0])])),
    chunk('IDAT', deflateSync(Buffer.concat(lines.flat()))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
  return { mimeType: 'image/png', data: png.toString('base64') };
}
