import type { ValueOf } from './valueOf';

/** The bank names the colour of a tag with one of these. */
export const KEY_COLORS = {
  gray: 'GRAY',
  green: 'GREEN',
  blue: 'BLUE',
  red: 'RED',
  orange: 'ORANGE',
  yellow: 'YELLOW',
  purple: 'PURPLE',
  cyan: 'CYAN',
} as const;

export type TagColor = ValueOf<typeof KEY_COLORS>;

const { gray, green, orange, purple, red, blue } = KEY_COLORS;
export const COLORS_TAG_KEYS = { gray, green, orange, purple, red, blue } as const;

export const TAG_STATUS_COLORS: Readonly<Record<TagColor, { background: string; border: string; text: string }>> = {
  GRAY: { background: '#f5f5f5', border: '#d9d9d9', text: '#65676a' },
  GREEN: { background: '#f5feed', border: '#b7eb8f', text: '#389e0d' },
  BLUE: { background: '#e6f4ff', border: '#91caff', text: '#1677ff' },
  RED: { background: '#fff2f0', border: '#ffccc7', text: '#ff4d4f' },
  ORANGE: { background: '#fff7e6', border: '#ffd591', text: '#d46b08' },
  YELLOW: { background: '#fffbe6', border: '#ffe58f', text: '#faad14' },
  PURPLE: { background: '#f9f0ff', border: '#d3adf7', text: '#531dab' },
  CYAN: { background: '#e6fffb', border: '#87e8de', text: '#08979c' },
};
