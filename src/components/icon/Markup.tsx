import { SvgUri, SvgXml } from 'react-native-svg';
import type { MarkupProps } from './types';

// `SvgXml` calls this while it renders, and `SvgUri` loads anew whenever it changes.
const ignore = () => undefined;

/** An SVG drawing from the bank. One that can't be read draws nothing. */
export const Markup = ({ source, fill, stroke, width, height }: MarkupProps) => {
  const drawn = { width, height, fill, ...(stroke && { stroke }), onError: ignore };
  // Both stay empty after a broken drawing, so the next one gets a new key.
  return source.trimStart().startsWith('<') ? (
    <SvgXml key={source} xml={source} {...drawn} />
  ) : (
    <SvgUri key={source} uri={source} {...drawn} />
  );
};
