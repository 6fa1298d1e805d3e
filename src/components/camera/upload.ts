/*
 * Names photos after the platform, where anything but iOS counts as Android; videos take their
 * type from the caller.
 */
import { IS_IOS } from '@/core/constants/device';
import { uploadOf } from '@/core/util/uploads';

export const photoUpload = (uri: string) => uploadOf(uri, `nationalCodeImage_${IS_IOS ? 'IOS' : 'Android'}`, 'image/jpeg');

export const videoUpload = (uri: string, type: string) => uploadOf(uri, 'UserVideo', type);
