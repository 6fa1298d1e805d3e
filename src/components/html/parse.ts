import { Parser } from 'htmlparser2';
import { processColor } from 'react-native';
import { atBanksOrigin } from '@/core/net/address';
import { readableOn } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { Grid } from './Grid';
import type { Block, List, Mark, Paragraph, Picture } from './types';

/** Elements whose text isn't part of the page. */
const SILENT = ['script', 'style', 'title', 'template', 'iframe'];

/** Block elements: they begin and end a line. Unknown elements are treated as inline. */
const BLOCKS =
  /^(h[1-6]|p|div|center|ul|ol|li|dl|dt|dd|table|caption|thead|tbody|tfoot|tr|td|th|blockquote|pre|address|section|article|aside|header|footer|main|nav|figure|figcaption|form|fieldset|body|hr)$/;

const LINKS = /^(https?:\/\/|tel:|mailto:)/i;

/** Lists and tables that are nested deeper than this are rendered as plain paragraphs. */
const DEEPEST = 6;

const MARKS: Readonly<Record<string, Mark>> = {
  b: { face: 'bold' },
  strong: { face: 'bold' },
  i: { isSlanted: true },
  em: { isSlanted: true },
  u: { line: 'underline' },
  ins: { line: 'underline' },
  s: { line: 'line-through' },
  del: { line: 'line-through' },
  strike: { line: 'line-through' },
};

/** Only pictures from the bank: a request to another host would tell it who reads the page, and when. */
const pictureAt = (source = '') =>
  /^data:image\/(png|jpeg|gif|webp);base64,/i.test(source) ? source : atBanksOrigin(source.trim());

const widthOf = (written = ''): Picture['width'] => {
  const width = Number.parseFloat(written);
  if (!(width > 0)) return undefined;
  return written.includes('%') ? `${width}%` : width;
};

/**
 * The page's background colours aren't used, so a text colour that is too pale for the app's background is darkened.
 */
const colorOf = (written: string | undefined) => {
  const argb = written && processColor(written.trim().toLowerCase());
  if (typeof argb !== 'number' || argb >>> 24 === 0) return undefined;
  return readableOn(Colors.background, `#${(argb & 0xffffff).toString(16).padStart(6, '0')}`);
};

const styleValue = (style: string | undefined, name: 'color' | 'width') =>
  style && new RegExp(`(?:^|;)\\s*${name}\\s*:([^;!]+)`, 'i').exec(style)?.[1];

/** What applies to the text at one point of the page, because of the elements around it. */
interface Place {
  blocks: Block[];
  mark: Mark;
  level?: number;
  isSpaced: boolean;
  isCentred: boolean;
  depth: number;
  list?: List;
  grid?: Grid;
}

/** Extracts the text of a page, its known tags and the bank's own pictures. Everything else is dropped. */
export function parseHtml(html: string): Block[] {
  const page: Block[] = [];
  const places: Place[] = [{ blocks: page, mark: {}, isSpaced: false, isCentred: false, depth: 0 }];
  const current = () => places[places.length - 1] as Place;
  let silent = 0;
  let paragraph: Paragraph | undefined;
  /** After white space or a line break, further white space is dropped. */
  let isAfterBlank = true;

  const write = (text: string) => {
    const { blocks, mark, level, isSpaced, isCentred } = current();
    if (!paragraph) {
      paragraph = { type: 'paragraph', level, isSpaced, isCentred, runs: [] };
      blocks.push(paragraph);
    }
    const last = paragraph.runs.at(-1);
    if (last?.mark === mark) last.text += text;
    else paragraph.runs.push({ text, mark });
    isAfterBlank = /[ \n]$/.test(text);
  };

  const endParagraph = () => {
    const last = paragraph?.runs.at(-1);
    // The line break at the end of a paragraph adds no line, but a paragraph of nothing else is an empty line.
    if (last) last.text = last.text.replace(/[ \n]$/, '') || (paragraph?.runs.length === 1 ? '\u00a0' : '');
    paragraph = undefined;
    isAfterBlank = true;
  };

  const parser = new Parser({
    ontext(text) {
      if (silent) return;
      const words = text.replace(/[ \t\r\n\f]+/g, ' ');
      const shown = isAfterBlank ? words.replace(/^ /, '') : words;
      if (shown) write(shown);
    },

    onopentag(name, { href, align, style, start, colspan, rowspan, src, alt, width, color, class: classes }) {
      if (SILENT.includes(name)) silent++;
      if (BLOCKS.test(name)) endParagraph();

      const above = current();
      const here = { ...above };
      places.push(here);
      if (silent) return;

      const link = name === 'a' ? href?.trim() : undefined;
      if (link && LINKS.test(link)) here.mark = { ...here.mark, link };
      if (Object.hasOwn(MARKS, name)) here.mark = { ...here.mark, ...MARKS[name] };
      if (classes?.split(/\s+/).includes('gift')) here.mark = { ...here.mark, face: 'thin' };
      const ink = colorOf(styleValue(style, 'color') ?? (name === 'font' ? color : undefined));
      if (ink) here.mark = { ...here.mark, color: ink };
      if (name === 'center' || align === 'center' || /text-align:\s*center/i.test(style ?? '')) here.isCentred = true;

      const uri = name === 'img' ? pictureAt(src) : undefined;
      if (uri) {
        endParagraph();
        const { mark, isCentred } = here;
        const wide = widthOf(styleValue(style, 'width') ?? width);
        above.blocks.push({ type: 'picture', uri, alt, width: wide, link: mark.link, isCentred });
      } else if (name === 'br') write('\n');
      else if (name === 'img' && alt) write(alt);
      else if (name === 'hr') above.blocks.push({ type: 'line' });
      else if (name === 'p') here.isSpaced = true;
      else if (/^h[1-6]$/.test(name)) here.level = Number(name[1]);
      else if ((name === 'ul' || name === 'ol') && above.depth < DEEPEST) {
        here.list = {
          type: 'list',
          first: name === 'ol' ? Number.parseInt(start ?? '', 10) || 1 : undefined,
          items: [],
        };
        here.depth++;
        above.blocks.push(here.list);
      } else if (name === 'li' && above.list) {
        here.blocks = [];
        here.list = undefined;
        here.isSpaced = false;
        above.list.items.push(here.blocks);
      } else if (name === 'table' && above.depth < DEEPEST) {
        here.grid = new Grid();
        here.depth++;
        above.blocks.push(here.grid.table);
      } else if (name === 'tr') above.grid?.startRow();
      else if ((name === 'td' || name === 'th') && above.grid?.table.rows.length) {
        here.blocks = above.grid.add(name === 'th', colspan, rowspan).blocks;
        here.grid = undefined;
        here.isSpaced = false;
      }
    },

    onclosetag(name) {
      if (BLOCKS.test(name)) endParagraph();
      if (name === 'tr' && !silent) current().grid?.passTaken();
      if (SILENT.includes(name)) silent--;
      places.pop();
    },
  });
  parser.end(html);
  endParagraph();
  return page;
}
