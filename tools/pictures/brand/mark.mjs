// The brand's symbol: ت as a bowl under two rounded diamonds, which also looks like a smile. It is 850 wide and 757
// high, centred at 0,0.

const softDiamond = (x, y) =>
  `<rect x="${x - 90}" y="${y - 90}" width="180" height="180" rx="34" transform="rotate(45 ${x} ${y})"/>`;

export const mark = (color) => `
  <g fill="${color}">
    ${softDiamond(-152, -265)}
    ${softDiamond(152, -265)}
    <path d="M-346 -8C-322 178 -186 299 0 299S322 178 346 -8" fill="none" stroke="${color}" stroke-width="158" stroke-linecap="round"/>
  </g>`;
