// The legacy `deleteAsync` refuses what lies outside the cache.
import { Directory } from 'expo-file-system';
import { cacheDirectory, deleteAsync, makeDirectoryAsync } from 'expo-file-system/legacy';

const OWN_FOLDER = 'Documents';

/** Where we, the camera, the cutters, the document picker and the recorders write. Each makes its folder anew. */
const FOLDERS = [
  OWN_FOLDER,
  'Camera',
  'ImageManipulator',
  'react-native-image-crop-picker',
  'DocumentPicker',
  'Audio',
  'ExpoAudio',
];

/** The picture picker also writes to the iPhone's folder for passing files, and to Android's outer storage. */
const foldersOutside = (cache: string) => {
  const [, user, app] = /\/user\/(\d+)\/([^/]+)\/cache\/$/.exec(cache) ?? [];
  if (!app) return [cache.replace(/Library\/Caches\/.*$/, 'tmp/react-native-image-crop-picker')];
  return ['cache/temp', 'files/Pictures'].map(
    (folder) => `file:///storage/emulated/${user}/Android/data/${app}/${folder}`,
  );
};

const deleteOutside = async (folder: string) => {
  // The browser's type check reads this file too, against classes without methods.
  const directory = new Directory(folder) as Directory & { exists: boolean; delete(): void };
  if (directory.exists) directory.delete();
};

/** The address for a file that a phone needs on its disk, to show or to share it. `emptyCache` deletes it. */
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
