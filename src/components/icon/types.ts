import type { Picture } from '@/core/types/common';
import type { IconName } from '@/theme/icons';

export interface MarkupProps {
  /** SVG markup, or its address. */
  source: string;
  /** For the parts that don't set their own colour. */
  fill?: string;
  stroke?: string;
  width: number;
  height: number;
}

/**
 * Everything that can be given as an icon: the name of one of the app's icons, a picture record, SVG markup, an
 * address.
 */
export type IconValue = IconName | Picture | (string & {}) | null | undefined;
