/** What wheel and keys do to a picture. Places are given from its box's middle. */
export interface DesktopZoom {
  scale: (factor: number, about?: { x: number; y: number }) => void;
  move: (x: number, y: number) => void;
}
