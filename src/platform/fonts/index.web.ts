import type { PrepareFonts, RegisterFonts } from './types';

/** The file of each family: a `FontFace` doesn't tell, and a captured view must carry its fonts. */
export const fontAddresses = new Map<string, string>();

const faces = new Map<string, FontFace>();

const faceOf = (family: string) => new FontFace(family, `url(${fontAddresses.get(family)})`, { display: 'block' });

const put = (family: string, face: FontFace) => {
  const before = faces.get(family);
  if (before) document.fonts.delete(before);
  document.fonts.add(face);
  faces.set(family, face);
};

export const registerFonts: RegisterFonts = (fonts) => {
  for (const [family, file] of Object.entries(fonts)) {
    fontAddresses.set(family, String(file));
    put(family, faceOf(family));
  }
  return undefined;
};

// A face that has failed stays failed. So a copy is loaded and takes its place; if that fails, the first text tries anew.
export const prepareFonts: PrepareFonts = (families) => {
  for (const family of families.filter((name) => faces.get(name)?.status === 'unloaded'))
    faceOf(family)
      .load()
      .then(
        (loaded) => put(family, loaded),
        () => undefined,
      );
};
