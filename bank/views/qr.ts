import { create } from 'qrcode';
import { squarePng } from './png';

const PIXELS_PER_MODULE = 8;
/** The white margin that scanners need, measured in modules, the squares of a QR code. */
const QUIET_ZONE = 4;

/**
 * A text as a QR code, in the format that the app expects for pictures. The PNG writer of the `qrcode` library can't be
 * used, because it is asynchronous and the receipts aren't.
 */
export function qrPicture(text: string): { mimeType: 'image/png'; data: string } {
  const { modules } = create(text);
  const side = modules.size + 2 * QUIET_ZONE;
  const isInside = (index: number) => index >= 0 && index < modules.size;
  const isDark = (row: number, column: number) => isInside(row) && isInside(column) && modules.get(row, column);

  // With one bit for each pixel, a module is one byte wide.
  const lines = Array.from({ length: side }, (_, row) => {
    const line = Array.from({ length: side }, (_, column) => (isDark(row - QUIET_ZONE, column - QUIET_ZONE) ? 0 : 255));
    return Array<number[]>(PIXELS_PER_MODULE).fill(line);
  });
  return { mimeType: 'image/png', data: squarePng('blackAndWhite', lines.flat()) };
}
