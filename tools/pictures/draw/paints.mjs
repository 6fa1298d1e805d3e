// The colours of a surface, from the light at the top right to the shade at the lower left.

const surfaces = {
  green: ['#2cc98a', '#14b573 55%', '#00913e'],
  deep: ['#12b06e', '#007834'],
  dark: ['#0a8742', '#007834 40%', '#007834'],
  pale: ['#ecf6f0', '#d3ecdd'],
  rim: ['#d3ecdd', '#b9e3cc'],
  mint: ['#a5dcbd', '#7fcaa0 60%', '#6dbd91'],
  white: ['#ffffff', '#ffffff 50%', '#e6efe9'],
  gold: ['#fbd584', '#f3af31 55%', '#e79c1c'],
  red: ['#ef6c60', '#d93025 60%', '#c3271d'],
};

export const sides = {
  green: '#007834',
  deep: '#04562a',
  dark: '#04562a',
  pale: '#8fc7a7',
  rim: '#8fc7a7',
  mint: '#4f9f74',
  white: '#a9d3bb',
  gold: '#d98f12',
  red: '#981a12',
};

export const paint = (name) => (name in surfaces ? `url(#${name})` : name);

export const gradients = Object.entries(surfaces).map(([name, stops]) => {
  const all = stops.map((stop, i) => {
    const [color, offset = i ? '100%' : '0%'] = stop.split(' ');
    return `<stop offset="${offset}" stop-color="${color}"/>`;
  });
  return `<linearGradient id="${name}" x1="1" y1="0" x2="0" y2="1">${all.join('')}</linearGradient>`;
}).join('');

/** The same drawing in grey and a little lighter, for something inactive. */
export const inGreys = (svg) => svg.replace(/#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})/g, (_, ...rgb) => {
  const [r, g, b] = rgb.map((part) => parseInt(part, 16));
  const light = 0.3 * r + 0.59 * g + 0.11 * b;
  const grey = Math.round(70 + light * (185 / 255)).toString(16).padStart(2, '0');
  return `#${grey}${grey}${grey}`;
});
