import { SvgUri, SvgXml } from 'react-native-svg';
import type { MarkupProps } from './types';

// `SvgXml` calls `onError` while it renders, and `SvgUri` loads again whenever `onError` changes, so this is always the
// same function and does nothing.
const ignore = () => undefined;

/** An SVG from the bank. If it can't be read, nothing is rendered. */
export const Markup = ({ source, fill, stroke, width, height }: MarkupProps) => {
  const drawn = { width, height, fill, ...(stroke && { stroke }), onError: ignore };
  // After an SVG that can't be read both components stay empty, so each source gets its own key.
  return source.trimStart().startsWith('<') ? (
    <SvgXml key={source} xml={source} {...drawn} />
  ) : (
    <SvgUri key={source} uri={source} {...drawn} />
  );
};
