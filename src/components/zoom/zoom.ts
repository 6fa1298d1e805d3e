export interface Zoom {
  scale: number;
  /** The distance between the centres of the picture and the box. */
  x: number;
  y: number;
}

interface Place {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };
export const LARGEST = 5;

const limit = (value: number, most: number) => Math.min(Math.max(value, 0 - most), most);

/** Keeps the box filled with the picture. */
function inside({ scale, x, y }: Zoom, { width, height }: Size): Zoom {
  return { scale, x: limit(x, ((scale - 1) * width) / 2), y: limit(y, ((scale - 1) * height) / 2) };
}

export const moved = (zoom: Zoom, by: Place, box: Size) => inside({ ...zoom, x: zoom.x + by.x, y: zoom.y + by.y }, box);

/** Zooms in or out around a point, measured from the centre of the box. The picture doesn't move at that point. */
export function scaled(zoom: Zoom, factor: number, about: Place, box: Size): Zoom {
  const scale = Math.min(Math.max(zoom.scale * factor, 1), LARGEST);
  const change = scale / zoom.scale;
  return inside({ scale, x: about.x - (about.x - zoom.x) * change, y: about.y - (about.y - zoom.y) * change }, box);
}
