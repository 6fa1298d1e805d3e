export const brand = '#00913e';
export const green = '#14b573';
export const leaf = '#7fcaa0';
export const side = '#007834';
export const darkSide = '#04562a';
export const white = '#ffffff';
export const mist = '#ecf6f0';
export const mint = '#d3ecdd';
export const mintSide = '#8fc7a7';
export const ground = '#def1e6';
export const gold = '#f3af31';
export const goldSide = '#d98f12';

/** The colours of a surface, from the light at the top right to the shade at the lower left. */
export const surface = ['#2cc98a', green, brand];
export const paleSurface = [mist, mint];
export const goldSurface = ['#fbd283', gold, '#e89d20'];
