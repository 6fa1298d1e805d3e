export interface Picture {
  /** The file's address, for an image's `uri` and for `files.forForm`. Give it to `files.discard` in the end. */
  path: string;
  mime: string;
  /** In bytes. */
  size: number;
  filename?: string;
}

export interface Crop {
  title: string;
  /** "square" gives `CROPPED_SIDE` by `CROPPED_SIDE`; "free" any shape that fits into that. */
  shape: 'square' | 'free';
}

export const CROPPED_SIDE = 500;
export const CROP_TEXTS = { choose: 'انتخاب', cancel: 'لغو' };

export type PickOptions =
  | { from: 'library'; crop?: Crop; multiple?: undefined }
  | { from: 'library'; crop?: undefined; multiple: true }
  | { from: 'camera'; crop?: Crop; side?: 'front' | 'back'; /** Of the JPEG, from 0 to 1. */ quality?: number };

export type PickFault = 'libraryRefused' | 'cameraRefused' | 'noCamera' | 'unreadable';

export class PickError extends Error {
  override readonly name = 'PickError';
  constructor(readonly fault: PickFault) {
    super(fault);
  }
}

export interface PicturePicker {
  /**
   * Resolves with an empty list if the customer cancels. A failure rejects with a `PickError`. Browsers allow it only
   * right after a press. A picture that isn't `isWanted` any more once it is chosen needs no cropping.
   */
  pick(options: PickOptions, isWanted: () => boolean): Promise<Picture[]>;
  /** The picture as a PNG in Base64, without a prefix and without line breaks. */
  pngBase64(picture: Picture): Promise<string>;
}
