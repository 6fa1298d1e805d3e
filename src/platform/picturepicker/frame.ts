export interface Size {
  width: number;
  height: number;
}

/** The part of a picture that the cropper keeps, in the picture's pixels from its top left corner. */
export interface Frame extends Size {
  x: number;
  y: number;
}

/** The direction of a corner from the frame's centre. */
export interface Corner {
  x: 1 | -1;
  y: 1 | -1;
}

/** The frame's smallest width and height, as a part of the picture's shorter side. */
const SMALLEST = 0.15;

const between = (least: number, value: number, most: number) => Math.min(Math.max(value, least), most);

export function largestFrame(picture: Size, square: boolean): Frame {
  const side = Math.min(picture.width, picture.height);
  const { width, height } = square ? { width: side, height: side } : picture;
  return { x: (picture.width - width) / 2, y: (picture.height - height) / 2, width, height };
}

export const moved = (frame: Frame, dx: number, dy: number, picture: Size): Frame => ({
  ...frame,
  x: between(0, frame.x + dx, picture.width - frame.width),
  y: between(0, frame.y + dy, picture.height - frame.height),
});

/** One corner follows the finger; the opposite one stays. */
export function resized(frame: Frame, corner: Corner, dx: number, dy: number, picture: Size, square: boolean): Frame {
  const least = SMALLEST * Math.min(picture.width, picture.height);
  const roomX = corner.x > 0 ? picture.width - frame.x : frame.x + frame.width;
  const roomY = corner.y > 0 ? picture.height - frame.y : frame.y + frame.height;
  const [growX, growY] = [dx * corner.x, dy * corner.y];
  const side = between(least, frame.width + (growX + growY) / 2, Math.min(roomX, roomY));
  const width = square ? side : between(least, frame.width + growX, roomX);
  const height = square ? side : between(least, frame.height + growY, roomY);
  return {
    x: corner.x > 0 ? frame.x : frame.x + frame.width - width,
    y: corner.y > 0 ? frame.y : frame.y + frame.height - height,
    width,
    height,
  };
}
