/** A row that is dragged nearer than this to the upper or lower edge makes the list scroll. */
const EDGE = 64;
/** The greatest scrolling speed, reached at the very edge, in points per millisecond. */
const TOP_SPEED = 0.6;

export const within = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

export const moved = <Item>(items: readonly Item[], from: number, to: number): Item[] => {
  const result = [...items];
  result.splice(to, 0, ...result.splice(from, 1));
  return result;
};

interface Dragged {
  /** The distance from the upper edge of the scroll view to that of the row. */
  top: number;
  /** The distance from the lower edge of the row to that of the scroll view. */
  bottom: number;
  /** How far the pointer has moved down. */
  distance: number;
}

/** How fast the list scrolls under a dragged row; negative is upwards. Dragging away from an edge doesn't scroll. */
export const edgeSpeed = ({ top, bottom, distance }: Dragged) =>
  Math.sign(distance) * TOP_SPEED * within(1 - (distance < 0 ? top : bottom) / EDGE, 0, 1);
