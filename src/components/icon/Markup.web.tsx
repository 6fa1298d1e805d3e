import { Image } from 'react-native';
import type { MarkupProps } from './types';

/** As a picture, so that nothing in it can run; the colour goes where it is handed down from. */
const pictureOf = (markup: string, fill?: string) => {
  const coloured = fill ? markup.replace(/<svg\b([^>]*)/, (_, rest: string) => `<svg${rest.replace(/\sfill="[^"]*"/, '')} fill="${fill}"`) : markup;
  // With "utf8" in its place the library would encode the drawing once more.
  return `data:image/svg+xml;charset=utf-8,${encodeURIComponent(coloured)}`;
};

export const Markup = ({ source, fill, width, height }: MarkupProps) => (
  <Image
    source={{ uri: source.trimStart().startsWith('<') ? pictureOf(source, fill) : source }}
    resizeMode="contain"
    style={{ width, height }}
  />
);
