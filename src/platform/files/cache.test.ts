/*
 * Checks that `discardLeftovers` removes shared files and the picture picker's copies, inside the
 * cache and outside it. Both file system modules are replaced by mocks that work on one set of
 * paths, where an entry with a slash at its end stands for a folder. The tests fill and read the
 * same set, and it is emptied before each of them.
 */
import { share } from '../share';
import { files } from '.';

const mockDisk = new Set<string>();
/**
 * Jest lifts the `jest.mock` calls above these lines and accepts such outer variables in their
 * factories because the names begin with `mock`.
 */
const mockPhone = { cacheDirectory: 'file:///cache/' };
const mockDelete = (folder: string) =>
  mockDisk.forEach((path) => path.startsWith(`${folder}/`) && mockDisk.delete(path));

jest.mock('expo-sharing', () => ({ shareAsync: async () => undefined }));
jest.mock('expo-file-system', () => ({
  Directory: function (uri: string) {
    return { exists: [...mockDisk].some((path) => path.startsWith(uri)), delete: () => mockDelete(uri) };
  },
}));
jest.mock('expo-file-system/legacy', () => ({
  // A getter, so that the code under test sees the folder that the last tests set after the
  // modules were loaded.
  get cacheDirectory() {
    return mockPhone.cacheDirectory;
  },
  makeDirectoryAsync: async (folder: string) => void mockDisk.add(`${folder}/`),
  writeAsStringAsync: async (file: string) => {
    // For `Documents/a.pdf` the set must hold `Documents/`. So the second `share.file` below works
    // only if the folder is made again after it was deleted.
    if (!mockDisk.has(file.replace(/[^/]+$/, ''))) throw new Error('There is no such folder.');
    mockDisk.add(file);
  },
  deleteAsync: async (folder: string) => mockDelete(folder),
}));

beforeEach(() => mockDisk.clear());

test('a shared receipt goes with the leftovers, and the next one can be shared', async () => {
  mockDisk.add('file:///cache/');
  const receipt = { name: 'رسید', content: 'data:application/pdf;base64,JVBERi0=' };
  await share.file(receipt);
  await files.discardLeftovers();
  // Only the app's folders go; the entry of the cache itself must remain.
  expect([...mockDisk]).toEqual(['file:///cache/']);
  await expect(share.file(receipt)).resolves.toBe('offered');
});

const IPHONE = 'file:///var/mobile/Containers/Data/Application/5F1C';
const OUTSIDE = 'file:///storage/emulated/0/Android/data/ir.tavoro.app';

// The first path has no `/user/` part, so `foldersOutside` puts `tmp/` in place of
// `Library/Caches/`. From the other two it takes user 0 and the app's name, and builds the paths
// on the external storage with them.
test.each([
  [`${IPHONE}/Library/Caches/`, `${IPHONE}/tmp/react-native-image-crop-picker/1.jpg`],
  ['file:///data/user/0/ir.tavoro.app/cache/', `${OUTSIDE}/cache/temp/1.jpg`],
  ['file:///data/user/0/ir.tavoro.app/cache/', `${OUTSIDE}/files/Pictures/1.jpg`],
])('what the picture picker left outside %s goes too: %s', async (cacheDirectory, picture) => {
  Object.assign(mockPhone, { cacheDirectory });
  mockDisk.add(picture);
  await files.discardLeftovers();
  expect([...mockDisk]).toEqual([]);
});
