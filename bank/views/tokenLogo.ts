import { squarePng } from './png';

const SIZE = 192;

/** A coin of this colour ("#242752") with a diamond cut out of it, as a PNG in Base64. */
export function tokenLogo(color: string): string {
  const ink = [...Buffer.from(color.slice(1), 'hex')];
  const line = Array.from({ length: SIZE }, (_, place) => Math.abs(place - (SIZE - 1) / 2));
  const opacity = (x: number, y: number) => {
    const insideEdges = Math.min(SIZE / 2 - Math.hypot(x, y), Math.abs(x + y - SIZE / 4) - SIZE / 24);
    return Math.round(255 * Math.min(1, Math.max(0, insideEdges)));
  };
  const lines = line.map((y) => line.flatMap((x) => [...ink, opacity(x, y)]));
  return squarePng('rgba', lines);
}
