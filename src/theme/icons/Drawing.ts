/** A line follows the round pen; an area is filled. */
export type Shape = ({ line: string; width?: number } | { area: string }) & {
  /** A fixed colour, or the one of the caller's colours that the shape follows. Without it either will do. */
  colour?: string;
};

export interface Drawing {
  /** Natural width and height, 24 × 24 if missing. */
  size?: readonly [width: number, height: number];
  /** Has no view box: a larger canvas doesn't enlarge it. */
  loose?: boolean;
  shapes: readonly Shape[];
}
