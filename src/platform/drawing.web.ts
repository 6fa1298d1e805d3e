/** A canvas of whole pixels, and its context. */
export function newCanvas(width: number, height: number) {
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(width));
  canvas.height = Math.max(1, Math.round(height));
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser draws no pictures.');
  return { canvas, context };
}

/** Rejects when there is no picture at the address that this browser can read. */
export async function loadImage(address: string) {
  const image = new Image();
  image.src = address;
  await image.decode();
  return image;
}
