import type { PrepareFonts, RegisterFonts } from './types';

/** The file of each font family. `viewcapture` embeds these files, and a `FontFace` doesn't reveal them. */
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

// A `FontFace` that has failed to load never tries again. So a copy is loaded, and replaces it only if that succeeds;
// otherwise the first text with this font still loads it.
export const prepareFonts: PrepareFonts = (families) => {
  for (const family of families.filter((name) => faces.get(name)?.status === 'unloaded'))
    faceOf(family)
      .load()
      .then(
        (loaded) => put(family, loaded),
        () => undefined,
      );
};
