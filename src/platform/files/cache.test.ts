import { share } from '../share';
import { files } from '.';

const mockDisk = new Set<string>();
jest.mock('expo-sharing', () => ({ shareAsync: async () => undefined }));
jest.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'file:///cache/',
  makeDirectoryAsync: async (folder: string) => void mockDisk.add(`${folder}/`),
  writeAsStringAsync: async (file: string) => {
    if (!mockDisk.has(file.replace(/[^/]+$/, ''))) throw new Error('There is no such folder.');
    mockDisk.add(file);
  },
  deleteAsync: async (folder: string) =>
    mockDisk.forEach((path) => path.startsWith(`${folder}/`) && mockDisk.delete(path)),
}));

test('a shared receipt goes with the leftovers, and the next one can be shared', async () => {
  mockDisk.add('file:///cache/');
  const receipt = { name: 'رسید', content: 'data:application/pdf;base64,JVBERi0=' };
  await share.file(receipt);
  await files.discardLeftovers();
  expect([...mockDisk]).toEqual(['file:///cache/']);
  await expect(share.file(receipt)).resolves.toBe('offered');
});
