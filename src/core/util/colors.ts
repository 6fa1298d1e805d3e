type Channels = [red: number, green: number, blue: number];

/** "#0074c1", "#fff" or "rgba(0, 116, 193, 0.5)" as parts of 1. */
function parse(color: string): Channels | undefined {
  const short = /^#([0-9a-f])([0-9a-f])([0-9a-f])$/i.exec(color);
  const long = /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})(?:[0-9a-f]{2})?$/i.exec(color);
  const decimal = /^rgba?\((\d+)[,\s]+(\d+)[,\s]+(\d+)/i.exec(color);
  const [, red = '', green = '', blue = ''] = short ?? long ?? decimal ?? [];
  if (!red) return undefined;
  const value = (part: string) => (decimal ? Number(part) : parseInt(short ? part + part : part, 16)) / 255;
  return [value(red), value(green), value(blue)];
}

/** Same hue and saturation, other lightness. */
function withLightness(color: string, change: (lightness: number) => number): string {
  const channels = parse(color);
  if (!channels) return color;
  const [top, bottom] = [Math.max(...channels), Math.min(...channels)];
  const before = (top + bottom) / 2;
  const after = Math.min(1, Math.max(0, change(before)));
  // How far the channels lie from the lightness grows and shrinks with the room there is on both sides.
  const room = (lightness: number) => 1 - Math.abs(2 * lightness - 1);
  const spread = room(before) ? room(after) / room(before) : 0;
  const hex = (channel: number) => {
    const value = Math.round((after + (channel - before) * spread) * 255);
    return Math.min(255, Math.max(0, value)).toString(16).padStart(2, '0');
  };
  return `#${channels.map(hex).join('')}`;
}

export const darkenColor = (color: string, ratio: number) => withLightness(color, (lightness) => lightness * (1 - ratio));

export const lightenColor = (color: string, ratio: number) => withLightness(color, (lightness) => lightness * (1 + ratio));
