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

/** The address for a file that a phone needs on its disk, to show or to share it. `emptyCache` deletes it. */
export const placeInCache = async (name: string) => {
  const folder = `${cacheDirectory}${OWN_FOLDER}`;
  await makeDirectoryAsync(folder, { intermediates: true });
  return `${folder}/${encodeURIComponent(name)}`;
};

export const emptyCache = async () => {
  // What can't be deleted now is tried again at the next start.
  await Promise.allSettled(FOLDERS.map((folder) => deleteAsync(`${cacheDirectory}${folder}`, { idempotent: true })));
};
