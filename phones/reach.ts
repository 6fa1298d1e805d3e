import { report } from './faults';
import { isScroller, type Box } from './layout';
import { INSETS, WINDOW } from './standins/sizes';

type Span = readonly [from: number, to: number];

/** The area that the customer can see, if necessary after scrolling. It is relative to a view's upper left corner. */
interface Reach {
  across: Span;
  down: Span;
}

/** How many points something may lie outside the area because of rounding. */
const TOLERANCE = 1;

const isWithin = ([from, to]: Span, start: number, length = 0) =>
  start >= from - TOLERANCE && start + length <= to + TOLERANCE;

/** The part of the parent's visible range that lies inside a view of this length, relative to the view. */
const cut = ([from, to]: Span, start: number, length: number): Span => [
  Math.max(from - start, 0),
  Math.min(to - start, length),
];

/** If the contents are longer than their scroll view, scrolling brings all of them into the visible range. */
const scroll = ([from, to]: Span, room: number, start: number, length: number): Span =>
  length > room ? [from + start, to + start + length - room] : [from, to];

/** A box with its transform applied, for instance that of an open sheet. */
const moved = (box: Box): Box => {
  const moves = [box.style.transform ?? []].flat() as { translateX?: number; translateY?: number }[];
  return moves.reduce(
    (place, { translateX = 0, translateY = 0 }) => ({ ...place, x: place.x + translateX, y: place.y + translateY }),
    box,
  );
};

const reachIn = ({ host, style, x, y, width, height, inner }: Box, { across, down }: Reach): Reach => {
  const contents = isScroller(host) ? inner.at(-1) : undefined;
  if (!contents && style.overflow !== 'hidden')
    return { across: [across[0] - x, across[1] - x], down: [down[0] - y, down[1] - y] };
  const seen = { across: cut(across, x, width), down: cut(down, y, height) };
  return contents
    ? {
        across: scroll(seen.across, width, contents.x, contents.width),
        down: scroll(seen.down, height, contents.y, contents.height),
      }
    : seen;
};

/** Whether the end of a page or list stays above the phone's navigation bar when it has more contents. */
const endsInReach = ({ host, y, height, inner }: Box, { down }: Reach) => {
  const { paddingBottom, paddingVertical, padding, borderBottomWidth = 0 } = inner.at(-1)?.style ?? {};
  const air = Number(paddingBottom ?? paddingVertical ?? padding ?? 0) + Number(borderBottomWidth);
  return Boolean(host.props.horizontal) || y + height - air <= down[1] + TOLERANCE;
};

const wordsIn = ({ text, inner }: Box): string => text ?? inner.map(wordsIn).filter(Boolean).join(' ');

const inspectBox = (drawn: Box, reach: Reach, isScreen: boolean) => {
  const box = moved(drawn);
  const { host, style, text, x, y, width, height, inner } = box;
  const { 'aria-hidden': isAside, onClick, accessibilityLabel } = host.props;
  if (isAside === true || style.display === 'none' || style.opacity === 0) return;
  // Elements as small as this are for screen readers only.
  if (width <= 1 && height <= 1) return;

  if (text && !(isWithin(reach.across, x, width) && isWithin(reach.down, y, height)))
    report(`No scrolling brings all of the text "${text}" into sight.`);
  // A button with a text was checked above, by its text: some of these buttons are as large as a page.
  const isMute = onClick && !wordsIn(box);
  if (isMute && !(isWithin(reach.across, x + width / 2) && isWithin(reach.down, y + height / 2)))
    report(`No scrolling brings the button "${String(accessibilityLabel)}" into sight.`);

  if (isScreen && isScroller(host) && !endsInReach(box, reach))
    report(`Something that scrolls ends beneath the phone's bar: "${wordsIn(box).slice(0, 80)}…"`);

  const within = reachIn(box, reach);
  for (const view of inner) inspectBox(view, within, isScreen);
};

/**
 * Reports texts and buttons that the customer can't reach, however far he scrolls. The phone's navigation bar covers
 * the lower end of the page. A whole screen must stay clear of it even if its contents are short now; a single
 * component in the gallery needn't.
 */
export const inspectReach = (page: Box, { isScreen = false } = {}) =>
  inspectBox(page, { across: [0, WINDOW.width], down: [0, WINDOW.height - INSETS.bottom] }, isScreen);
