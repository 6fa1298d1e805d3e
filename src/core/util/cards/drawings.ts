/** The design of a bank's cards. It was made for this app, because the banks own their real logos. */
interface Design {
  /** SVG shapes in a box of 224 × 144, which fills the card's front. */
  pattern: string;
  /** SVG shapes of the logo beside the bank's name, in a box of 24 × 24. */
  mark: string;
}

const line = (path: string, width: number) => `<path d="${path}" fill="none" stroke-width="${width}"/>`;
const ring = (x: number, y: number, radius: number, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke-width="${width}"/>`;
const diamond = (x: number, y: number, side: number) =>
  `<rect x="${x - side / 2}" y="${y - side / 2}" width="${side}" height="${side}" rx="${side / 4.5}" stroke="none" transform="rotate(45 ${x} ${y})"/>`;
const petal = (x: number, y: number, length: number, angle: number) => {
  const [near, far, belly] = [length * 0.25, length * 0.75, length * 0.24];
  const path = `M0 0C${near} ${-belly} ${far} ${-belly} ${length} 0C${far} ${belly} ${near} ${belly} 0 0z`;
  return `<path d="${path}" stroke="none" transform="translate(${x} ${y}) rotate(${angle})"/>`;
};
/** Transparent shapes, one over the other. */
const layers = (shapes: string[], opacity = 0.09) =>
  shapes.map((shape) => `<g opacity="${opacity}">${shape}</g>`).join('');

const DESIGNS = {
  smile: {
    pattern: layers([diamond(72, 10, 32) + diamond(126, 10, 32) + ring(103.5, 41, 130.5, 22)]),
    mark: `${line('M20.4 12A8.4 8.4 0 1 1 17.2 5.4', 3.4)}<circle cx="12" cy="12" r="2.3" stroke="none"/>`,
  },
  rings: {
    pattern: layers([ring(19, 150, 121, 16) + ring(19, 150, 83, 16) + ring(19, 150, 45, 16)]),
    mark: line('M3.5 17a8.5 8.5 0 0 1 17 0M9 17a3 3 0 0 1 6 0', 3.2),
  },
  waves: {
    // The waves overlap beneath the card's title, which must stay readable.
    pattern: layers(
      [
        '<path d="M0 70c38-24 74-24 112 0s74 24 112 0v74H0z" stroke="none"/>',
        '<path d="M0 104c38 20 74 20 112 0s74-20 112 0v40H0z" stroke="none"/>',
      ],
      0.05,
    ),
    mark: line('M3.5 9c2.8-3.4 5.7-3.4 8.5 0s5.7 3.4 8.5 0M3.5 16c2.8-3.4 5.7-3.4 8.5 0s5.7 3.4 8.5 0', 3),
  },
  petals: {
    // The petals meet beneath the expiry date, which must stay readable.
    pattern: layers(
      [-82, -55, -28, -1].map((angle) => petal(2, 142, 138, angle)),
      0.05,
    ),
    mark: [45, 135, 225, 315].map((angle) => petal(12, 12, 11, angle)).join(''),
  },
  tiles: {
    pattern: layers([
      [0, 1, 2, 3, 4]
        .flatMap((column) =>
          [0, 1, 2].map((row) => diamond(14 + column * 46, 136 - row * 46, 30 - column * 4 - row * 3)),
        )
        .join(''),
    ]),
    mark: diamond(8, 12, 10) + diamond(18.8, 12, 5.8),
  },
  ribbons: {
    pattern: layers([line('M-10 92L92-10', 26), line('M4 150L128 26', 26), line('M76 150L132 94', 26)]),
    mark: line('M5 14.5L14.5 5M9.5 19L19 9.5', 3.6),
  },
} satisfies Record<string, Design>;

export type DesignName = keyof typeof DESIGNS;

const svg = (size: string, ink: string, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size}" preserveAspectRatio="xMidYMid slice" fill="${ink}" stroke="${ink}" stroke-linecap="round" stroke-linejoin="round">${shapes}</svg>`;

export const cardPattern = (design: DesignName, ink: string) => svg('224 144', ink, DESIGNS[design].pattern);
export const bankMark = (design: DesignName, ink: string) => svg('24 24', ink, DESIGNS[design].mark);
