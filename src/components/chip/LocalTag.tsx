import { TAG_STATUS_COLORS } from '@/core/constants/tagColors';
import { Chip, type ChipLook } from './Chip';

interface Props extends ChipLook {
  /** The name of a colour. An unknown name gives grey. */
  color?: string;
}

const isColor = (name: string): name is keyof typeof TAG_STATUS_COLORS => Object.hasOwn(TAG_STATUS_COLORS, name);

/** Shows a status as a word, in a colour that the bank names. */
export const LocalTag = ({ color = 'GRAY', ...look }: Props) => (
  <Chip {...TAG_STATUS_COLORS[isColor(color) ? color : 'GRAY']} {...look} />
);
