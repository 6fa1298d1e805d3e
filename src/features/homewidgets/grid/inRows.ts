import type { WidgetSize } from '@/core/constants/widgets';

const isNarrow = (size: WidgetSize | undefined) => size === 'S' || size === 'M';

/**
 * Arranges widgets in rows, and returns their positions in the list. Small and medium widgets stand in pairs; a medium
 * one without a neighbour is as wide as a large one, and so is one whose size the app doesn't know.
 */
export const inRows = (sizes: readonly WidgetSize[]) => {
  const rows: (number | number[])[] = [];
  for (let place = 0; place < sizes.length; place++) {
    const [size, next] = sizes.slice(place);
    if (isNarrow(size) && isNarrow(next)) rows.push([place, ++place]);
    else rows.push(size === 'S' ? [place] : place);
  }
  return rows;
};
