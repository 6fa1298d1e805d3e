/** How near to the upper or lower edge a dragged row makes the list scroll. */
const EDGE = 64;
/** In points a millisecond, reached at the very edge. */
const TOP_SPEED = 0.6;

export const within = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

export const moved = <Item>(items: readonly Item[], from: number, to: number): Item[] => {
  const result = [...items];
  result.splice(to, 0, ...result.splice(from, 1));
  return result;
};

interface Dragged {
  /** From the upper edge of the scroll view to the row's. */
  top: number;
  /** From the row's lower edge to the scroll view's. */
  bottom: number;
  /** How far the pointer has moved, downwards. */
  distance: number;
}

/** How fast the list scrolls under a dragged row; negative is upwards. Dragging away from an edge doesn't scroll. */
export const edgeSpeed = ({ top, bottom, distance }: Dragged) =>
  Math.sign(distance) * TOP_SPEED * within(1 - (distance < 0 ? top : bottom) / EDGE, 0, 1);
