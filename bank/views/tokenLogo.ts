import { crc32, deflateSync } from 'node:zlib';

const SIZE = 192;

function chunk(type: string, content: Buffer): Buffer {
  const whole = Buffer.concat([Buffer.alloc(4), Buffer.from(type), content, Buffer.alloc(4)]);
  whole.writeUInt32BE(content.length);
  whole.writeUInt32BE(crc32(whole.subarray(4, -4)), whole.length - 4);
  return whole;
}

/** A coin of this colour ("#242752") with a diamond cut out of it, as a PNG in Base64. */
export function tokenLogo(color: string): string {
  const ink = [...Buffer.from(color.slice(1), 'hex')];
  const line = Array.from({ length: SIZE }, (_, place) => Math.abs(place - (SIZE - 1) / 2));
  const opacity = (x: number, y: number) => {
    const insideEdges = Math.min(SIZE / 2 - Math.hypot(x, y), Math.abs(x + y - SIZE / 4) - SIZE / 24);
    return Math.round(255 * Math.min(1, Math.max(0, insideEdges)));
  };
  // Each row begins with its filter: none.
  const rows = line.flatMap((y) => [0, ...line.flatMap((x) => [...ink, opacity(x, y)])]);
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    // Width, height, eight bits for each of red, green, blue and opacity.
    chunk('IHDR', Buffer.from([0, 0, 0, SIZE, 0, 0, 0, SIZE, 8, 6, 0, 0, 0])),
    chunk('IDAT', deflateSync(Buffer.from(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]).toString('base64');
}
