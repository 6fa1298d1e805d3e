import { Image } from 'react-native';
import type { MarkupProps } from './types';

/**
 * The SVG as the address of an image: in an image no script of the SVG can run. The colours are set on its root
 * element, from which the others inherit them.
 */
const pictureOf = (markup: string, colours: Pick<MarkupProps, 'fill' | 'stroke'>) => {
  const given = Object.entries(colours).filter(([, colour]) => colour);
  const coloured = markup.replace(/<svg\b[^>]*/, (svg) =>
    given.reduce(
      (tag, [name, colour]) => `${tag.replace(new RegExp(`\\s${name}="[^"]*"`), '')} ${name}="${colour}"`,
      svg,
    ),
  );
  // If the address said just "utf8", React Native Web would encode the SVG a second time.
  return `data:image/svg+xml;charset=utf-8,${encodeURIComponent(coloured)}`;
};

export const Markup = ({ source, fill, stroke, width, height }: MarkupProps) => (
  <Image
    source={{ uri: source.trimStart().startsWith('<') ? pictureOf(source, { fill, stroke }) : source }}
    resizeMode="contain"
    style={{ width, height }}
  />
);
