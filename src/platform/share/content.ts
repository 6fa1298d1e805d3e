import type { SharedFile, SharedText } from './types';

/** For targets that accept only a single text. */
export const oneText = ({ message, url }: SharedText) => (url ? `${message}\n${url}` : message);

export const readFile = ({ name, content }: SharedFile) => {
  const [, type, ending, base64] = content.match(/^data:(\w+\/(\w+))[^,]*;base64,(.*)$/s) ?? [];
  if (!type || !ending || !base64) throw new Error('The content to share is no data address.');
  return { name: `${name}.${ending}`, type, base64 };
};
