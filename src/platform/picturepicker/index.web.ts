/*
 * Offers the same picker in a browser, with a file chooser and the camera and cropper that the app
 * draws itself. Photos and cropped pictures pass through a canvas and come out as JPEG; files
 * chosen without a crop are returned unchanged. The paths are object URLs, which keep their
 * content in memory until they are revoked.
 */
import { chooseFiles } from '../chooseFiles.web';
import { loadImage, newCanvas } from '../drawing.web';
import { takePhoto } from './camera.web';
import { cropPicture } from './cropper.web';
import { PickError, type Picture, type PicturePicker } from './types';

const QUALITY = 0.8;

const pictureOf = (content: Blob, filename?: string): Picture => ({
  path: URL.createObjectURL(content),
  mime: content.type,
  size: content.size,
  filename,
});

async function asJpeg(canvas: HTMLCanvasElement | undefined, quality = QUALITY) {
  // No canvas means that the customer has cancelled the camera or the cropper.
  if (!canvas) return [];
  // `toBlob` gives null when the canvas can't be encoded, for instance when it has no width.
  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!content) throw new PickError('unreadable');
  return [pictureOf(content)];
}

const read = (address: string) =>
  loadImage(address).catch(() => {
    throw new PickError('unreadable');
  });

export const picturePicker: PicturePicker = {
  pick: async (options, isWanted) => {
    const { crop } = options;
    if (options.from === 'camera') {
      const photo = await takePhoto(options.side ?? 'back');
      return asJpeg(photo && crop ? await cropPicture(photo, crop) : photo, options.quality);
    }

    const chosen = await chooseFiles({ accept: 'image/*', multiple: options.multiple });
    // `accept` is a hint: the customer can still choose any file.
    if (chosen.some(({ type }) => !type.startsWith('image/'))) throw new PickError('unreadable');
    if (!crop || !chosen[0] || !isWanted()) return chosen.map((file) => pictureOf(file, file.name));
    const address = URL.createObjectURL(chosen[0]);
    try {
      // Without this `await`, `finally` would revoke the address before the picture has loaded.
      return await asJpeg(await cropPicture(await read(address), crop));
    } finally {
      URL.revokeObjectURL(address);
    }
  },
  pngBase64: async ({ path }) => {
    const image = await read(path);
    const { canvas, context } = newCanvas(image.width, image.height);
    context.drawImage(image, 0, 0);
    // Cuts "data:image/png;base64," and leaves the bare Base64 text.
    return canvas.toDataURL('image/png').replace(/^.*,/, '');
  },
};
