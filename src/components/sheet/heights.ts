/** The heights of the snap points in points, from low to high. The keyboard raises them; `room` is their limit. */
export const restingHeights = (
  snapPoints: readonly (string | number)[],
  screen: number,
  room: number,
  keyboard: number,
) =>
  snapPoints.map((point) => {
    const height = typeof point === 'number' ? point : (parseFloat(point) / 100) * screen;
    return Math.min(height + keyboard, room);
  });

interface Release {
  /** The visible height of the sheet when the finger was lifted. */
  height: number;
  /** Downwards, in points per millisecond. */
  speed: number;
  heights: readonly number[];
  canClose: boolean;
}

export const CLOSED = -1;

/** From this speed on a drag is a flick, in points per millisecond. */
const FLICK = 0.5;

/**
 * Where a sheet moves when it is released: after a flick to the next snap point, otherwise to the nearest. It can also
 * close.
 */
export const whereToRest = ({ height, speed, heights, canClose }: Release) => {
  const stops = [...(canClose ? [{ index: CLOSED, stop: 0 }] : []), ...heights.map((stop, index) => ({ index, stop }))];
  const next =
    speed > FLICK
      ? stops.filter(({ stop }) => stop < height).at(-1)
      : speed < -FLICK && stops.find(({ stop }) => stop > height);
  const nearest = stops.reduce((best, other) =>
    Math.abs(other.stop - height) < Math.abs(best.stop - height) ? other : best,
  );
  return (next || nearest).index;
};
