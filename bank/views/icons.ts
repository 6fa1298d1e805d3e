/** Line icons for the options that the bank offers to its customers, on a grid of 24 × 24 with a single path. */
const icon = (path: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 24 24" fill="none" stroke="#00913e" ` +
  `stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`;

/**
 * Each icon is one path, so separate strokes are further `M` commands within it. The dots in
 * `list`, `phone` and `coin` are lines of length 0.01, which the round caps widen to dots of 1.6
 * units. Coordinates should stay at least 0.8, half the stroke, away from the edges of the grid,
 * or the line is cut off. The values are complete SVG texts, which `drawn` in the cheque views
 * encodes as Base64.
 */
export const ICONS = {
  card: icon('M5 4.8h14a3 3 0 0 1 3 3v8.4a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3V7.8a3 3 0 0 1 3-3ZM2 9.6h20M6 15h4'),
  safe: icon(
    'M5.8 2.8h12.4a3 3 0 0 1 3 3v11.4a3 3 0 0 1-3 3H5.8a3 3 0 0 1-3-3V5.8a3 3 0 0 1 3-3ZM12 15a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7ZM6.5 20.2v1.3M17.5 20.2v1.3',
  ),
  list: icon('M8.5 6H21M8.5 12H21M8.5 18H21M3.5 6h.01M3.5 12h.01M3.5 18h.01'),
  phone: icon('M8.2 2h7.6a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H8.2a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3ZM10.5 18.6h3'),
  bill: icon('M6 2.2h12v19.6l-3-2-3 2-3-2-3 2V2.2ZM9.5 7.5h5M9.5 11.5h5'),
  people: icon(
    'M9 11a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM2 21c0-4 3-6.5 7-6.5s7 2.5 7 6.5M16 3.4a4 4 0 0 1 0 7.2M18.5 15c2.2 1 3.5 3 3.5 6',
  ),
  chart: icon('M12 2.3a9.7 9.7 0 1 0 9.7 9.7H12V2.3ZM16 2.9A9.7 9.7 0 0 1 21.1 8H16V2.9Z'),
  gift: icon(
    'M4 12v9.2h16V12M2.6 7.5h18.8V12H2.6V7.5ZM12 7.5v13.7M12 7.5C8 7.5 6.5 6 6.5 4.5S9 1.5 12 7.5ZM12 7.5c4 0 5.5-1.5 5.5-3S15 1.5 12 7.5Z',
  ),
  star: icon('M12 2.6l2.9 5.9 6.5 1-4.7 4.6 1.1 6.5-5.8-3.1-5.8 3.1 1.1-6.5L2.6 9.5l6.5-1L12 2.6Z'),
  coin: icon('M12 21.7a9.7 9.7 0 1 0 0-19.4 9.7 9.7 0 0 0 0 19.4ZM8 12.2c1 3.2 7 3.2 8 0M10.6 8.6h.01M13.4 8.6h.01'),
  form: icon('M5.2 2.2h9.6l4 4v15.6H5.2V2.2ZM14.5 2.5v4h4M8.8 11.5h6.4M8.8 15.5h6.4'),
};
