export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Size {
  width: number;
  height: number;
}

/** The space between an element and its tooltip, which the tooltip's pointer fills. */
const GAP = 10;
/** The space between the tooltip and the edges of the screen. */
export const MARGIN = 16;

export const isSameBox = (one: Box, other: Box) =>
  one.x === other.x && one.y === other.y && one.width === other.width && one.height === other.height;

export const isInSight = ({ x, y, width, height }: Box, screen: Size) =>
  width > 0 && height > 0 && x < screen.width && x + width > 0 && y < screen.height && y + height > 0;

/** The smallest box that contains all the others; undefined if there are none. */
export const around = (boxes: readonly Box[]): Box | undefined => {
  const drawn = boxes.filter(({ width, height }) => width > 0 && height > 0);
  if (!drawn.length) return undefined;
  const x = Math.min(...drawn.map((box) => box.x));
  const y = Math.min(...drawn.map((box) => box.y));
  return {
    x,
    y,
    width: Math.max(...drawn.map((box) => box.x + box.width)) - x,
    height: Math.max(...drawn.map((box) => box.y + box.height)) - y,
  };
};

export const widened = ({ x, y, width, height }: Box, by: number): Box => ({
  x: x - by,
  y: y - by,
  width: width + 2 * by,
  height: height + 2 * by,
});

/** A box between two others. `share` is 0 at the first and 1 at the second. */
export const between = (from: Box, to: Box, share: number): Box => {
  const at = (side: keyof Box) => from[side] + (to[side] - from[side]) * share;
  return { x: at('x'), y: at('y'), width: at('width'), height: at('height') };
};

interface Place {
  top: number;
  /** The side of the tooltip on which the element is; undefined if the tooltip lies over the element. */
  pointer?: 'up' | 'down';
}

/**
 * The position of a tooltip: below its element, above it if there isn't enough space, otherwise over its lower part.
 */
export const placeOf = (
  element: Box,
  height: number,
  { top, bottom }: { top: number; bottom: number },
  offset = 0,
): Place => {
  const gap = GAP + offset;
  const below = element.y + element.height + gap;
  if (below + height + MARGIN <= bottom) return { top: below, pointer: 'up' };
  const above = element.y - gap - height;
  if (above >= top + MARGIN) return { top: above, pointer: 'down' };
  return { top: bottom - MARGIN - height };
};

/** The SVG path of a layer as large as the screen, with a rounded hole. */
export const layerWithHole = (screen: Size, { x, y, width, height }: Box, radius: number) => {
  const r = Math.min(radius, width / 2, height / 2);
  const [across, down] = [width - 2 * r, height - 2 * r];
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  const sides = [
    `h${across}`,
    corner(r, r),
    `v${down}`,
    corner(-r, r),
    `h${-across}`,
    corner(-r, -r),
    `v${-down}`,
    corner(r, -r),
  ];
  return `M0 0H${screen.width}V${screen.height}H0ZM${x + r} ${y}${sides.join('')}Z`;
};

/**
 * The SVG path of the pointer from the tooltip to its element. It points at the element's middle, as far as the
 * tooltip's rounded corners allow.
 */
export const pointerPath = (element: Box, { top, pointer }: Place, height: number, screen: Size) => {
  if (!pointer) return '';
  const inset = MARGIN + 24;
  const tip = Math.max(inset, Math.min(element.x + element.width / 2, screen.width - inset));
  const [foot, rise] = pointer === 'up' ? [top + 1, -8] : [top + height - 1, 8];
  return `M${tip - 9} ${foot}L${tip} ${foot + rise}L${tip + 9} ${foot}Z`;
};
