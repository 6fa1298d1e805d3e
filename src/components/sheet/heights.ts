/** The snap points in points, from low to high, raised by the keyboard and capped at `room`. */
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
  /** How much of the sheet could be seen when the finger left it. */
  height: number;
  /** Downwards, in points a millisecond. */
  speed: number;
  heights: readonly number[];
  canClose: boolean;
}

export const CLOSED = -1;

/** Points a millisecond from which a drag is a flick. */
const FLICK = 0.5;

/** Where a sheet comes to rest: a flick takes it to the next of its heights, else it goes to the nearest; or it closes. */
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
