/*
 * Runs the phone version of `discard` with the platform fixed to Android and a fake `File` whose
 * `delete` records the address it was made with. So the tests can count deletions without a real
 * file system.
 */
import { files } from '.';

/**
 * Jest moves the mock factories above this line, so they may only read it later, when `delete` is
 * called.
 */
const mockDeleted = jest.fn();
jest.mock('../os', () => ({ os: 'android' }));
jest.mock('expo-application', () => ({ applicationId: 'ir.tavoro.app' }));
jest.mock('expo-file-system', () => ({
  File: function (uri: string) {
    return { delete: () => mockDeleted(uri) };
  },
}));

beforeEach(() => mockDeleted.mockReset());

test.each([
  ['file:///data/user/0/ir.tavoro.app/cache/Camera/1.jpg', 1],
  ['file:///storage/emulated/0/Android/data/ir.tavoro.app/files/Pictures/1.jpg', 1],
  ['file:///storage/emulated/0/DCIM/Camera/1.jpg', 0],
])("Android deletes the app's own files and never a photo of the customer's: %s", (uri, times) => {
  files.discard(uri);
  expect(mockDeleted).toHaveBeenCalledTimes(times);
});

test('a file that is gone already is no failure', () => {
  mockDeleted.mockImplementation(() => {
    throw new Error('It does not exist.');
  });
  expect(() => files.discard('file:///data/user/0/ir.tavoro.app/cache/1.jpg')).not.toThrow();
});
