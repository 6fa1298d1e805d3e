import type { Picture } from '@/core/types/common';
import type { IconName } from '@/theme/icons';

export interface MarkupProps {
  /** SVG markup, or where it lies. */
  source: string;
  /** For the parts that have no colour of their own. */
  fill?: string;
  stroke?: string;
  width: number;
  height: number;
}

/** Everything that may stand where an icon stands: a name of the set, a picture record, SVG markup, an address. */
export type IconValue = IconName | Picture | (string & {}) | null | undefined;
