/** From this speed on a drag is a flick, in points per millisecond. */
const FLICK = 0.3;

interface Drag {
  /** How far the finger has moved to the right. */
  dx: number;
  /** Its speed to the right when it was lifted. */
  vx: number;
}

/**
 * Which page a sideways drag turns to: 1 for the one at the left, -1 for the one at the right, 0 for none. It turns if the
 * finger has moved further than `enough`, or ends with a flick. A flick back keeps the present page, however far the
 * finger had moved.
 */
export const turnOf = ({ dx, vx }: Drag, enough: number) => {
  const isTurned = Math.abs(vx) > FLICK ? vx * dx > 0 : Math.abs(dx) > enough;
  if (!isTurned) return 0;
  return dx > 0 ? 1 : -1;
};
