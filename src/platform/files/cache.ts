// The legacy `deleteAsync` below can't delete folders outside the cache, so `Directory` is used for those.
import { Directory } from 'expo-file-system';
import { cacheDirectory, deleteAsync, makeDirectoryAsync } from 'expo-file-system/legacy';

const OWN_FOLDER = 'Documents';

/**
 * Folders in the cache: the app's own, and those of the camera, the croppers, the document picker and the recorders.
 * All of them are created again when they are needed.
 */
const FOLDERS = [
  OWN_FOLDER,
  'Camera',
  'ImageManipulator',
  'react-native-image-crop-picker',
  'DocumentPicker',
  'Audio',
  'ExpoAudio',
];

/** The picture picker also writes to the temporary folder on iPhones, and to the external storage on Android. */
const foldersOutside = (cache: string) => {
  const [, user, app] = /\/user\/(\d+)\/([^/]+)\/cache\/$/.exec(cache) ?? [];
  if (!app) return [cache.replace(/Library\/Caches\/.*$/, 'tmp/react-native-image-crop-picker')];
  return ['cache/temp', 'files/Pictures'].map(
    (folder) => `file:///storage/emulated/${user}/Android/data/${app}/${folder}`,
  );
};

const deleteOutside = async (folder: string) => {
  // This file is also type-checked for browsers, where the library declares the class without methods.
  const directory = new Directory(folder) as Directory & { exists: boolean; delete(): void };
  if (directory.exists) directory.delete();
};

/** The path for a file that a phone must store before it can show or share it. `emptyCache` deletes it. */
export const placeInCache = async (name: string) => {
  const folder = `${cacheDirectory}${OWN_FOLDER}`;
  await makeDirectoryAsync(folder, { intermediates: true });
  return `${folder}/${encodeURIComponent(name)}`;
};

export const emptyCache = async () => {
  // What can't be deleted now is tried again at the next start.
  await Promise.allSettled([
    ...FOLDERS.map((folder) => deleteAsync(`${cacheDirectory}${folder}`, { idempotent: true })),
    ...foldersOutside(cacheDirectory ?? '').map(deleteOutside),
  ]);
};
