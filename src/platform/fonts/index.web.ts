import type { RegisterFonts } from './types';

export const registerFonts: RegisterFonts = async (fonts) => {
  for (const [family, file] of Object.entries(fonts)) {
    document.fonts.add(new FontFace(family, `url(${file})`, { display: 'block' }));
  }
};
