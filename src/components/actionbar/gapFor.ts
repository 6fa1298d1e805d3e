/** How much of an item must be visible, and how much hidden, for the customer to notice that it is cut off. */
const CUT = 12;

/**
 * The space between the items of a row that scrolls. It is chosen so that the edge of the screen cuts through an item,
 * which shows that more follow; with a fixed space an item could end exactly at the edge.
 */
export function gapFor(widths: readonly number[], padding: number, room: number) {
  let start = 0;
  let gap = 0;
  widths.forEach((width, index) => {
    const end = start + width - padding;
    if (index > 0 && start + padding + CUT <= room) gap = Math.max(0, room + CUT - end) / index;
    start += width;
  });
  return start - padding <= room ? 0 : gap;
}
