/** SVG paths: a `line` is stroked with round ends, an `area` is filled. */
export type Shape = ({ line: string; width?: number } | { area: string }) & {
  /**
   * A fixed colour, or "fill" or "stroke" for the colour that the caller has given under that name. Without it, the
   * shape takes the caller's stroke or, if there is none, the fill.
   */
  colour?: string;
};

export interface Drawing {
  /** Natural width and height, 24 × 24 if missing. */
  size?: readonly [width: number, height: number];
  /** Rendered without a view box: a larger size doesn't enlarge its shapes. */
  loose?: boolean;
  shapes: readonly Shape[];
}
