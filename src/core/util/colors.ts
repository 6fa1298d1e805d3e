type Channels = [red: number, green: number, blue: number];

/** Reads "#0074c1", "#fff" or "rgba(0, 116, 193, 0.5)"; each channel is from 0 to 1. */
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
  // To keep the saturation, the channels' distance from the lightness changes in proportion to its largest value.
  const room = (lightness: number) => 1 - Math.abs(2 * lightness - 1);
  const spread = room(before) ? room(after) / room(before) : 0;
  const hex = (channel: number) => {
    const value = Math.round((after + (channel - before) * spread) * 255);
    return Math.min(255, Math.max(0, value)).toString(16).padStart(2, '0');
  };
  return `#${channels.map(hex).join('')}`;
}

export const darkenColor = (color: string, ratio: number) =>
  withLightness(color, (lightness) => lightness * (1 - ratio));

export const lightenColor = (color: string, ratio: number) =>
  withLightness(color, (lightness) => lightness * (1 + ratio));

/** A pale background for contents in this colour. Dark and bright colours give equally pale ones. */
export const paleColor = (color: string) => withLightness(color, (lightness) => Math.max(lightness, 0.94));

/** The relative luminance, as the Web Content Accessibility Guidelines define it. */
function luminance(color: string): number {
  const light = (channel: number) => (channel <= 0.04 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4);
  const [red, green, blue] = parse(color) ?? [0, 0, 0];
  return 0.2126 * light(red) + 0.7152 * light(green) + 0.0722 * light(blue);
}

/** Whether a colour is so pale that text on it should be dark. */
export const isPale = (color: string) => luminance(color) > 0.4;

/** The colour itself, or the nearest darker one with enough contrast for text on this pale background. */
export function readableOn(ground: string, color: string): string {
  let shown = color;
  for (let ratio = 0.04; ratio < 1 && (luminance(ground) + 0.05) / (luminance(shown) + 0.05) < 4.5; ratio += 0.04)
    shown = darkenColor(color, ratio);
  return shown;
}
