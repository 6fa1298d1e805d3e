import type { States } from './types';

interface Modules {
  (file: string): { states: States };
  keys(): string[];
}

declare const require: { context(folder: string, deep: boolean, files: RegExp): Modules };

const own = require.context('.', false, /\.gallery\.tsx$/);
const components = require.context('../src', true, /\.gallery\.tsx$/);

/** The pages of the gallery: "Button" for button/Button.gallery.tsx. */
export const pages = [own, components].flatMap((modules) =>
  modules.keys().map((file) => ({
    name: file.replace(/^.*\//, '').replace('.gallery.tsx', ''),
    read: () => modules(file).states,
  })),
);
