import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';

/** The bank's HTML, often a fragment, as a right-to-left document in the app's look. Its own styles override these. */
export const asDocument = (html: string, fontSizeRatio: number) => `<!doctype html>
<html lang="fa" dir="rtl">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  html { background: ${Colors.background} }
  body {
    margin: ${4 * SPACE_AROUND.medium}px ${SPACE_AROUND.medium}px ${SPACE_AROUND.large}px;
    padding: ${SPACE_AROUND.small}px ${SPACE_AROUND.medium}px;
    border-radius: ${ROUND.medium}px;
    background: ${Colors.light};
    color: ${Colors.dark};
    font: ${FontSize.small * fontSizeRatio}px/1.9 system-ui, Tahoma, sans-serif;
    overflow-wrap: break-word;
  }
  h1, h2, h3 { font-size: 1.2em }
  img { max-width: 100%; height: auto }
  a { color: ${Colors.secondary} }
</style>
${html}`;
