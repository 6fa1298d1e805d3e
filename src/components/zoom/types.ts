/** What the mouse wheel and the keyboard do to a picture. Positions are measured from the centre of the box. */
export interface DesktopZoom {
  scale: (factor: number, about?: { x: number; y: number }) => void;
  move: (x: number, y: number) => void;
}
