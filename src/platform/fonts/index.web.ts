import type { RegisterFonts } from './types';

/** The file of each family: a `FontFace` doesn't tell, and a captured view must carry its fonts. */
export const fontAddresses = new Map<string, string>();

export const registerFonts: RegisterFonts = (fonts) => {
  for (const [family, file] of Object.entries(fonts)) {
    fontAddresses.set(family, String(file));
    document.fonts.add(new FontFace(family, `url(${file})`, { display: 'block' }));
  }
  return undefined;
};
