export interface Point {
  x: number;
  y: number;
}

/** The points of one line, from touching the pad to lifting the finger. */
export type Stroke = readonly Point[];

export const PEN_WIDTH = 3;

const place = ({ x, y }: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
const between = (a: Point, b: Point): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });

/** A stroke as an SVG path, with curves in place of corners. If the finger didn't move, it is a dot. */
export function strokePath(stroke: Stroke): string {
  const [first, ...others] = stroke;
  if (!first) return '';
  const last = others.at(-1);
  if (!last) return `M${place(first)}h0.01`;
  const bends = others
    .slice(0, -1)
    .map((point, i) => `Q${place(point)} ${place(between(point, others[i + 1] ?? point))}`);
  return `M${place(first)}${bends.join('')}L${place(last)}`;
}
