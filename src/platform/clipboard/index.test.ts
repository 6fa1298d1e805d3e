import type { Clipboard } from './types';

// Loaded without `import`: tests are type-checked for phones too, where this file's browser types are missing.
const { clipboard } = jest.requireActual<{ clipboard: Clipboard }>('./index.web');

test('a browser that would halt the page with a question at every reading is not asked for the clipboard', async () => {
  const readText = jest.fn();
  const query = () => Promise.reject(new TypeError("'clipboard-read' is not a permission."));
  Object.assign(globalThis, { navigator: { clipboard: { readText }, permissions: { query } } });
  await expect(clipboard.read()).rejects.toThrow(TypeError);
  expect(readText).not.toHaveBeenCalled();
});
