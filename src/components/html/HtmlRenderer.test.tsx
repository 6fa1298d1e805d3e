/*
 * Follows a page from its HTML to the screen. Most tests run `parseHtml` alone and compare the
 * lines that `read` makes of the blocks; the colour test looks at the mark of the first run
 * instead. The last test draws `HtmlRenderer`, presses a link and then empties the page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { links } from '@/platform/links';
import { HtmlRenderer } from './HtmlRenderer';
import { parseHtml } from './parse';
import type { Block } from './types';

// Jest moves this call above the imports, so the parser already sees this address when it tells
// the bank's pictures from others. The remaining settings are the real ones.
jest.mock('@/core/settings', () => ({
  ...jest.requireActual<object>('@/core/settings'),
  BASE_URL: 'https://bank.example/api',
}));

/** The text of a page as a customer reads it, line by line; links with their address. */
const read = (blocks: Block[]): string[] =>
  blocks.flatMap((block) => {
    if (block.type === 'paragraph')
      return block.runs.map(({ text, mark }) => (mark.link ? `${text}(${mark.link})` : text)).join('');
    // Bulleted lists have no first number and are counted from 0 here, so `0:` marks a bullet and
    // a higher start a numbered list.
    if (block.type === 'list')
      return block.items.flatMap((item, position) => `${(block.first ?? 0) + position}: ${read(item).join(' ')}`);
    if (block.type === 'table')
      return block.rows.map((row) => row.map((cell) => read(cell.blocks).join(' ')).join(' | '));
    return block.type === 'picture' ? `[${block.uri}]` : '---';
  });

// Empty lines are left out before comparing. A non-breaking space isn't empty and stays, as does `
// | ۲`, where the first cell is the blank one put in for the column still covered from above.
test.each([
  [
    'a page laid out with blanks',
    '<div>\n  <p>یک  <b>دو</b> سه </p>\n <p>چهار<br/>پنج<br></p></div>',
    ['یک دو سه', 'چهار\nپنج'],
  ],
  ['an empty line of an editor', '<div>یک</div><div><br></div><div>دو</div>', ['یک', '\u00a0', 'دو']],
  ['lists inside lists', '<ol start="3"><li>الف<ul><li>ب</li></ul></li><li>پ</li></ol>', ['3: الف 0: ب', '4: پ']],
  ['a cell over two rows', '<table><tr><td rowspan=2>پایا<td>۱<tr><td>۲</table>', ['پایا | ۱', ' | ۲']],
  ['entities', '&lt;b&gt; &amp;&zwnj; می&zwnj;شود', ['<b> &\u200c می\u200cشود']],
  [
    'links to pages, numbers and mail',
    '<a href=" https://a.example ">۱</a><a href="tel:1">۲</a>',
    ['۱(https://a.example)۲(tel:1)'],
  ],
  ['tags that are never closed', '<p>یک<b>دو<table><tr><td>سه<ol><li>چهار', ['یکدو', 'سه 1: چهار']],
  ['tags in a wrong order', '</p></div><li>یک</b></li><td>دو</td><tr>سه', ['یک', 'دو', 'سه']],
])('%s', (_, html, lines) => expect(read(parseHtml(html)).filter(Boolean)).toEqual(lines));

// Nothing is filtered here, so an empty block left behind by a dropped element would fail the
// case. `<scr<script>` is read as one unknown tag, which makes the rest plain text. `&#10;`
// becomes a line break within the address, which then matches none of the allowed beginnings. The
// last case uses names that objects inherit, which mustn't be found among the marks.
test.each([
  ['a script', 'امن<script>alert(1)</script><style>p{}</style>', ['امن']],
  ['a tag put together from halves', 'ا<scr<script>ipt>alert(1)</scr</script>ipt>من', ['اipt>alert(1)ipt>من']],
  ['events', '<img src=x onerror=alert(1) alt="تصویر"><svg onload=alert(1)>', ['تصویر']],
  ['a foreign page in a frame', '<iframe src="https://evil.example">x</iframe>امن', ['امن']],
  [
    'links that run',
    '<a href="javascript:alert(1)">۱</a><a href="java&#10;script:alert(1)">۲</a><a href="data:text/html,x">۳</a>',
    ['۱۲۳'],
  ],
  [
    'links into the app and the device',
    '<a href="tavoro://auth/ok">۱</a><a href="file:///etc/passwd">۲</a><a href="//evil.example">۳</a>',
    ['۱۲۳'],
  ],
  ['names of the language', '<constructor>یک</constructor><b class=toString hasOwnProperty>دو</b>', ['یکدو']],
])('%s: only the text is left', (_, html, lines) => expect(read(parseHtml(html))).toEqual(lines));

const BANK = 'https://bank.example';

test.each([
  ['/guides/1.png', `[${BANK}/guides/1.png]`],
  [`${BANK}/1.png`, `[${BANK}/1.png]`],
  ['data:image/png;base64,AAAA', '[data:image/png;base64,AAAA]'],
  ['https://evil.example/1.png', 'شرح'],
  [`${BANK}.evil.example/1.png`, 'شرح'],
  [`${BANK}@evil.example/1.png`, 'شرح'],
  ['//evil.example/1.png', 'شرح'],
  ['https:/evil.example/1.png', 'شرح'],
  ['file:///sdcard/1.png', 'شرح'],
])('of the picture at %s one sees %s', (source, seen) =>
  expect(read(parseHtml(`<img src="${source}" alt="شرح">`))).toEqual([seen]),
);

// The tags stay open, so the words get the innermost colour. 160 is a0 in hexadecimal, hence
// `#a00000`. `background-color` mustn't pass for `color`, and white is darkened to `#666666` to be
// readable.
test.each([
  ['<font color="Navy">', '#000080'],
  ['<p style="margin:0; COLOR: rgb(160, 0, 0) !important"><b>', '#a00000'],
  ['<span style="background-color: #a00">', undefined],
  ['<span style="color: url(x)">', undefined],
  ['<span style="color: transparent">', undefined],
  ['<span style="color: #fff; background: #000">', '#666666'],
])('words after %s have the colour %s', (tags, color) => {
  const [block] = parseHtml(`${tags}متن`);
  // If the first block weren't a paragraph, this would be false rather than undefined, so the
  // cases without a colour can't pass by accident.
  expect(block?.type === 'paragraph' && block.runs[0]?.mark.color).toBe(color);
});

// `read` calls itself for nested blocks, so it relies on the parser to stop nesting lists and
// tables after six levels. The huge spans are cut to 20, which keeps the rows short.
test('a page of ten thousand open tags is read', () => {
  const deep = (tag: string) => read(parseHtml(`${tag.repeat(10_000)}متن`)).join('');
  expect(deep('<b>')).toBe('متن');
  // The numbers of the nested lists come before the text, so only the end is compared.
  expect(deep('<ul><li>')).toMatch(/متن$/);
  expect(deep('<table><tr><td colspan=999999999 rowspan=999999999>')).toMatch(/متن/);
});

test('a page is drawn with its numbers, and its links open outside the app', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const { rerender } = drawWithStore(
    <HtmlRenderer body='<ol><li>یک</li><li><a href="https://bank.example">دو</a></li></ol>' />,
  );
  // The parser is imported and run asynchronously; until that has settled, the page has no text to
  // find.
  await act(async () => {});
  expect(screen.getByText('۲.')).toBeTruthy();
  fireEvent.press(screen.getByRole('link', { name: 'دو' }));
  expect(open).toHaveBeenCalledWith('https://bank.example');
  // An empty body gives no view at all, so the whole tree is null.
  rerender(<HtmlRenderer body="" />);
  expect(screen.toJSON()).toBeNull();
});
