import { useState } from 'react';
import { SvgUri, SvgXml } from 'react-native-svg';
import type { MarkupProps } from './types';

/** An SVG drawing from the bank. One that can't be read draws nothing. */
export const Markup = ({ source, fill, stroke, width, height }: MarkupProps) => {
  const [broken, setBroken] = useState<string>();
  if (broken === source) return null;
  const drawn = { width, height, fill, ...(stroke && { stroke }), onError: () => setBroken(source) };
  return source.trimStart().startsWith('<') ? <SvgXml xml={source} {...drawn} /> : <SvgUri uri={source} {...drawn} />;
};
