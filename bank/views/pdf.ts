import { deflateSync } from 'node:zlib';
import type Sharp from 'sharp';

const FONT = require.resolve('vazirmatn/fonts/ttf/Vazirmatn-Regular.ttf');
const DPI = 200;
const MARGIN = 80;

function pageOf(text: string) {
  // `sharp` is loaded for the first receipt, so that it doesn't slow down every start of the bank.
  const sharp = require('sharp') as typeof Sharp;
  return sharp({ text: { text: escape(text), font: 'Vazirmatn', fontfile: FONT, dpi: DPI, spacing: 24 } })
    .extend({ top: MARGIN, bottom: MARGIN, left: MARGIN, right: MARGIN, background: '#000' })
    .greyscale()
    .negate(); // `sharp` returns white text on black.
}

/** A page of Persian text as a picture, like a scanned one. */
export const pngOf = (text: string): Promise<Buffer> => pageOf(text).png().toBuffer();

/** A PDF with one page of Persian text. The text is a picture, so that it looks the same in every reader. */
export async function pdfOf(text: string): Promise<Buffer> {
  const { data, info } = await pageOf(text).raw().toBuffer({ resolveWithObject: true });

  const [width, height] = [info.width, info.height].map((pixels) => Math.round((pixels * 72) / DPI));
  const image = `/Type /XObject /Subtype /Image /Width ${info.width} /Height ${info.height} /ColorSpace /DeviceGray /BitsPerComponent 8 /Filter /FlateDecode`;
  return document([
    ['/Type /Catalog /Pages 2 0 R'],
    ['/Type /Pages /Kids [3 0 R] /Count 1'],
    [
      `/Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Contents 4 0 R /Resources << /XObject << /Text 5 0 R >> >>`,
    ],
    ['', Buffer.from(`${width} 0 0 ${height} 0 0 cm /Text Do`)],
    [image, deflateSync(data)],
  ]);
}

/** `sharp` reads the text as markup, so these characters must be escaped. */
const escape = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** Writes the objects one after the other, then the table that says where each begins. */
function document(objects: [entries: string, stream?: Buffer][]): Buffer {
  const parts: Buffer[] = [Buffer.from('%PDF-1.4\n')];
  const length = () => parts.reduce((sum, part) => sum + part.length, 0);
  const starts = objects.map(([entries, stream], index) => {
    const start = length();
    parts.push(Buffer.from(`${index + 1} 0 obj\n<< ${entries}${stream ? ` /Length ${stream.length}` : ''} >>\n`));
    if (stream) parts.push(Buffer.from('stream\n'), stream, Buffer.from('\nendstream\n'));
    parts.push(Buffer.from('endobj\n'));
    return start;
  });
  const table = length();
  const rows = starts.map((start) => `${String(start).padStart(10, '0')} 00000 n \n`).join('');
  const size = objects.length + 1;
  parts.push(
    Buffer.from(
      `xref\n0 ${size}\n0000000000 65535 f \n${rows}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`,
    ),
  );
  return Buffer.concat(parts);
}
