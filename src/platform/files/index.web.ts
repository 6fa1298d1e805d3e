import type { Files } from './types';

const contentOf = async (uri: string) => (await fetch(uri)).blob();

export const files: Files = {
  // Recorders add the codec to the type: "video/webm;codecs=vp9".
  typeOf: async (uri) => (await contentOf(uri)).type.split(';')[0] || undefined,
  forForm: async ({ uri, name, type }) => Object.assign(new File([await contentOf(uri)], name, { type }), { uri }),
  discard: (uri) => URL.revokeObjectURL(uri),
  // The browser itself frees a page's files when the page is closed.
  discardLeftovers: async () => undefined,
};
