import { Image } from 'react-native';
import type { MarkupProps } from './types';

/** As a picture, so that nothing in it can run; the colours go where they are handed down from. */
const pictureOf = (markup: string, colours: Pick<MarkupProps, 'fill' | 'stroke'>) => {
  const given = Object.entries(colours).filter(([, colour]) => colour);
  const coloured = markup.replace(/<svg\b[^>]*/, (svg) =>
    given.reduce(
      (tag, [name, colour]) => `${tag.replace(new RegExp(`\\s${name}="[^"]*"`), '')} ${name}="${colour}"`,
      svg,
    ),
  );
  // With "utf8" in its place the library would encode the drawing once more.
  return `data:image/svg+xml;charset=utf-8,${encodeURIComponent(coloured)}`;
};

export const Markup = ({ source, fill, stroke, width, height }: MarkupProps) => (
  <Image
    source={{ uri: source.trimStart().startsWith('<') ? pictureOf(source, { fill, stroke }) : source }}
    resizeMode="contain"
    style={{ width, height }}
  />
);
