/*
 * Takes or chooses pictures with the phone's own camera, library and cropper. `pick` hands its
 * options to `open`, turns the images into the app's `Picture` and translates the library's error
 * codes into a `PickError`. The pictures are files, which the caller discards in the end; extra
 * files that arise on the way are discarded here.
 */
import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import { Platform } from 'react-native';
import ImagePicker, { type Image, type PickerErrorCode } from 'react-native-image-crop-picker';
import { files } from '../files';
import {
  CROP_TEXTS,
  CROPPED_SIDE,
  PickError,
  type Crop,
  type PickFault,
  type PickOptions,
  type Picture,
  type PicturePicker,
} from './types';

/**
 * Codes that are missing here become 'unreadable', except for a cancelled picker, which `pick`
 * handles first.
 */
const FAULTS: Partial<Record<PickerErrorCode, PickFault>> = {
  E_NO_LIBRARY_PERMISSION: 'libraryRefused',
  E_NO_CAMERA_PERMISSION: 'cameraRefused',
  E_CAMERA_IS_NOT_AVAILABLE: 'noCamera',
  E_CANNOT_LAUNCH_CAMERA: 'noCamera',
  E_FAILED_TO_OPEN_CAMERA: 'noCamera',
  E_PICKER_CANNOT_RUN_CAMERA_ON_SIMULATOR: 'noCamera',
};

const cropping = ({ title, shape }: Crop) => ({
  cropping: true,
  freeStyleCropEnabled: shape === 'free',
  cropperToolbarTitle: title,
  cropperChooseText: CROP_TEXTS.choose,
  cropperCancelText: CROP_TEXTS.cancel,
  // Android stretches every crop to `width` and `height`; iOS fits it into them.
  ...(shape === 'free' && Platform.OS === 'android'
    ? { compressImageMaxWidth: CROPPED_SIDE, compressImageMaxHeight: CROPPED_SIDE }
    : { width: CROPPED_SIDE, height: CROPPED_SIDE }),
});

/** On Android the original photo stays in the folder of the compressed one; `filename` is its name. */
const discardOriginal = ({ path, filename }: Image) => {
  // For example, "/a/b/small.jpg" with the name "IMG_1.jpg" gives "/a/b/IMG_1.jpg".
  const original = path.slice(0, path.lastIndexOf('/') + 1) + filename;
  // With equal paths the discard would delete the picture that is about to be returned.
  if (filename && original !== path) files.discard(original);
};

async function open(options: PickOptions): Promise<Image[]> {
  // Without `forceJpg` an iPhone returns HEIC, which few servers read.
  const photo = { mediaType: 'photo', forceJpg: true, ...(options.crop && cropping(options.crop)) } as const;
  if (options.from === 'camera') {
    const { side, quality = 0.8 } = options;
    const taken = await ImagePicker.openCamera({
      ...photo,
      useFrontCamera: side === 'front',
      compressImageQuality: quality,
    });
    if (Platform.OS === 'android') discardOriginal(taken);
    return [taken];
  }
  // With `multiple` the picker resolves with an array, otherwise with one image, which is wrapped
  // to match.
  return options.multiple
    ? ImagePicker.openPicker({ ...photo, multiple: true })
    : [await ImagePicker.openPicker(photo)];
}

const pictureOf = ({ path, mime, size, filename }: Image): Picture => ({
  // iOS gives a path without "file://".
  path: path.startsWith('/') ? `file://${path}` : path,
  mime,
  size,
  filename: filename ?? undefined,
});

export const picturePicker: PicturePicker = {
  pick: async (options) => {
    try {
      // The `await` has to stay inside the `try`, or a rejection would pass by the `catch`.
      return (await open(options)).map(pictureOf);
    } catch (error) {
      const { code } = error as { code?: PickerErrorCode };
      // Cancelling is no failure: callers get an empty list.
      if (code === 'E_PICKER_CANCELLED') return [];
      throw new PickError((code && FAULTS[code]) ?? 'unreadable');
    }
  },
  pngBase64: async ({ path }) => {
    // The empty list of actions leaves the picture as it is; only the format changes.
    const { uri, base64 } = await manipulateAsync(path, [], { format: SaveFormat.PNG, base64: true });
    // The PNG is also written to a file, but only its Base64 text is needed.
    files.discard(uri);
    if (!base64) throw new PickError('unreadable');
    return base64.replace(/\s/g, '');
  },
};
