/*
 * Turns the parsed blocks of a page into native views. `Blocks` picks a component by each block's
 * type. List items and table cells hold blocks of their own, so `Items` and `Rows` call `Blocks`
 * again, with `isInner` set. The same `look` is handed down through all levels; headings and marks
 * then change it for their own words.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { SidewaysScroll } from '@/components/sideways/SidewaysScroll';
import { CustomText } from '@/components/text/CustomText';
import { Phrase } from '@/components/text/Phrase';
import { openOutside } from '@/core/openOutside';
import { Colors } from '@/theme/colors';
import { VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { PersianListCounter } from './PersianListCounter';
import { Picture } from './Picture';
import type { Block, List, Mark, Paragraph, Run, Table } from './types';

interface Look {
  fontFamily: string;
  fontSize: number;
}

/** The size of each heading, from the first to the sixth, as a multiple of the text's. */
const HEADINGS = [1.6, 1.4, 1.2, 1, 0.9, 0.9];

/** A table with more columns than this is wider than a phone, and scrolls sideways. */
const MOST_COLUMNS = 3;
/**
 * The width that a wide table reckons for each column: five columns make it 5 * 110 = 550 wide,
 * whatever the screen's width.
 */
const COLUMN = 110;

/**
 * Holds only what the mark sets, so that no undefined value gets in the way of the text's own
 * style. The order matters: the link's colour comes last and replaces a colour given by the page.
 */
const markStyle = ({ face, isSlanted, line, color, link }: Mark) => ({
  ...(face && { fontFamily: VazirFont[face] }),
  // The app has no italic fonts. Android would replace them with the system's font.
  ...(isSlanted && Platform.OS !== 'android' && { fontStyle: 'italic' as const }),
  ...(line && { textDecorationLine: line }),
  ...(color && { color }),
  ...(link && { color: Colors.secondary }),
});

/**
 * Passed straight to `map`, which gives the index as second argument; it serves as the key. Only a
 * run with a link gets a press handler.
 */
const words = ({ text, mark }: Run, position: number) => {
  const { link } = mark;
  return (
    <Phrase key={position} onPress={link ? () => void openOutside(link) : undefined} style={markStyle(mark)}>
      {text}
    </Phrase>
  );
};

/**
 * A heading of level 2 in a text of size 20 gets 20 * 1.4 = 28. A plain paragraph has no level, so
 * it gets no heading role and keeps the size as it is.
 */
const Words = ({ paragraph: { level, isSpaced, isCentred, runs }, look }: { paragraph: Paragraph; look: Look }) => (
  <CustomText
    {...(level && { role: 'heading', 'aria-level': level })}
    fontFamily={level ? VazirFont.medium : look.fontFamily}
    fontSize={look.fontSize * (level ? (HEADINGS[level - 1] ?? 1) : 1)}
    textStyle={isCentred && styles.centred}
    style={isSpaced && styles.spaced}
  >
    {runs.map(words)}
  </CustomText>
);

/**
 * A list with `first` 3 numbers its second item 3 + 1 = 4. An inner list has its space above, to
 * part it from the words of its item; an outer one has it below.
 */
const Items = ({ list: { first, items }, look, isInner }: { list: List; look: Look; isInner: boolean }) => (
  <View role="list" style={[styles.list, isInner ? styles.inner : styles.spaced]}>
    {items.map((blocks, position) => (
      <View key={position} role="listitem" style={styles.item}>
        <CustomText
          {...look}
          textMessage={first === undefined ? '•' : `${PersianListCounter(first + position)}.`}
          style={styles.counter}
        />
        <View style={styles.rest}>
          <Blocks blocks={blocks} look={look} isInner />
        </View>
      </View>
    ))}
  </View>
);

const Rows = ({ table: { rows }, look }: { table: Table; look: Look }) => {
  // The row with the largest sum of widths sets the number of columns: cells of width 1 and 2 make
  // three. A shorter row leaves its end empty.
  const columns = rows.reduce(
    (most, cells) =>
      Math.max(
        most,
        cells.reduce((sum, { width }) => sum + width, 0),
      ),
    0,
  );
  // Without a single cell, only an empty border would be drawn.
  if (!columns) return null;
  const isWide = columns > MOST_COLUMNS;
  // Widths are shares of the whole: in three columns a cell that spans two gets 200 / 3, about
  // 66.7%. Up to three columns share the width of the text; four make the table 4 * 110 = 440
  // wide.
  const table = (
    <View role="table" style={[styles.table, isWide ? { width: columns * COLUMN } : styles.spaced]}>
      {rows.map((cells, row) => (
        <View key={row} role="row" style={[styles.row, row > 0 && styles.nextRow]}>
          {cells.map(({ isHeading, width, blocks }, cell) => (
            <View
              key={cell}
              role={isHeading ? 'columnheader' : 'cell'}
              style={[
                styles.cell,
                { width: `${(100 * width) / columns}%` },
                cell > 0 && styles.nextCell,
                isHeading && styles.heading,
              ]}
            >
              <Blocks blocks={blocks} look={look} isInner />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
  // The space below goes on the outermost element, so a wide table has it on the scroller instead.
  // `tabIndex` lets the keyboard reach the scroller.
  return isWide ? (
    <SidewaysScroll tabIndex={0} showsHorizontalScrollIndicator style={styles.spaced}>
      {table}
    </SidewaysScroll>
  ) : (
    table
  );
};

/** Renders what `parseHtml` has found in a page. */
export const Blocks = ({ blocks, look, isInner = false }: { blocks: Block[]; look: Look; isInner?: boolean }) =>
  blocks.map((block, position) => {
    if (block.type === 'paragraph') return <Words key={position} paragraph={block} look={look} />;
    if (block.type === 'list') return <Items key={position} list={block} look={look} isInner={isInner} />;
    if (block.type === 'table') return <Rows key={position} table={block} look={look} />;
    // With the address in the key, another picture at the same position starts afresh. Otherwise
    // it would be drawn with the size of the previous one until its own is known.
    if (block.type === 'picture') return <Picture key={`${position} ${block.uri}`} picture={block} />;
    // Only the line is left here. A new type of block without its own check above would also end
    // up as a separator.
    return <View key={position} role="separator" style={styles.line} />;
  });

const hairline = { borderColor: Colors.shadow } as const;

/**
 * The lines inside a table are the top borders of rows and the start borders of cells, each from
 * the second on, so they never double the table's outer border. Start, unlike left, follows the
 * writing direction.
 */
const styles = StyleSheet.create({
  spaced: { marginBottom: SPACE_AROUND.medium },
  centred: { textAlign: 'center' },
  list: { gap: INNER_CARD_SPACE.xSmall },
  inner: { marginTop: INNER_CARD_SPACE.xSmall },
  item: { flexDirection: 'row' },
  counter: { minWidth: SPACE_AROUND.large, paddingEnd: INNER_CARD_SPACE.xSmall },
  rest: { flex: 1 },
  table: { borderWidth: StyleSheet.hairlineWidth, borderRadius: ROUND.small, overflow: 'hidden', ...hairline },
  row: { flexDirection: 'row' },
  nextRow: { borderTopWidth: StyleSheet.hairlineWidth, ...hairline },
  cell: { padding: INNER_CARD_SPACE.xSmall },
  nextCell: { borderStartWidth: StyleSheet.hairlineWidth, ...hairline },
  heading: { backgroundColor: Colors.background },
  line: { borderTopWidth: StyleSheet.hairlineWidth, marginVertical: INNER_CARD_SPACE.medium, ...hairline },
});
