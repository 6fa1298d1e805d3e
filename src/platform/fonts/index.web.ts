import type { RegisterFonts } from './types';

export const registerFonts: RegisterFonts = (fonts) => {
  for (const [family, file] of Object.entries(fonts)) {
    document.fonts.add(new FontFace(family, `url(${file})`, { display: 'block' }));
  }
  return undefined;
};
