import type { ImageManipulatorContext } from 'expo-image-manipulator';
import { IS_IOS } from '@/core/constants/device';
import { uploadOf } from '@/core/util/uploads';
import { files } from '@/platform/files';
import type { Photo } from './types';

export const DOCUMENT_WIDTH = 1080;
export const DOCUMENT_HEIGHT = 1000;

/** Where the document's centre lies in the photo: slightly above the photo's own centre. */
const MIDDLE = 950 / 1920;

/** The part of a photo that is sent to the bank: the largest one with the proportions of a document photo. */
export function documentArea({ width, height }: Pick<Photo, 'width' | 'height'>) {
  const scale = Math.min(width / DOCUMENT_WIDTH, height / DOCUMENT_HEIGHT);
  const area = { width: Math.round(DOCUMENT_WIDTH * scale), height: Math.round(DOCUMENT_HEIGHT * scale) };
  const top = Math.round(height * MIDDLE - area.height / 2);
  return {
    ...area,
    originX: Math.round((width - area.width) / 2),
    originY: Math.min(Math.max(top, 0), height - area.height),
  };
}

/** expo-image-manipulator's types for browsers declare its module as a class, though it is an instance there too. */
type Manipulator = { manipulate(uri: string): ImageManipulatorContext };

/**
 * The photo cropped to the document, in the size that the bank's text recognition expects; the whole photo if it can't
 * be cropped.
 */
export async function cutToDocument(photo: Photo): Promise<string> {
  try {
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    const context = (ImageManipulator as unknown as Manipulator).manipulate(photo.uri);
    context.crop(documentArea(photo));
    context.resize({ width: DOCUMENT_WIDTH, height: DOCUMENT_HEIGHT });
    const image = await context.renderAsync();
    // In a browser expo-image-manipulator makes one more copy of the photo, and never releases it.
    if ('uri' in image && typeof image.uri === 'string') files.discard(image.uri);
    const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
    context.release();
    image.release();
    files.discard(photo.uri);
    return uri;
  } catch {
    return photo.uri;
  }
}

/** The form data that uploads a photo to the bank, and the file in it. */
export const photoUpload = (uri: string) =>
  uploadOf(uri, `nationalCodeImage_${IS_IOS ? 'IOS' : 'Android'}`, 'image/jpeg');
