import type { AnimationData } from '@/theme/animations';

const NO_PICTURE = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

/** Folders of pictures, and names that the browser's player gives to elements of the app's own page. */
const LEFT_EMPTY = ['u', 'ln', 'cl', 'fClass'];

/** The words and letters that an animation shows. */
const SHOWN = ['t', 'ch'];

/** No address, style sheet or colour from elsewhere can be written with what this leaves of a text. */
const MARKS = /[^\p{L}\p{N}\s#.,_-]/gu;

/**
 * The animation in a file from the bank, without what a player would fetch: pictures that aren't in the file itself,
 * fonts and their style sheets. The browser's player puts most texts of a file into the page, unchecked.
 */
export const harmless = (file: AnimationData): AnimationData =>
  JSON.parse(JSON.stringify(file), (key, value: unknown) => {
    if (key === 'fPath') return undefined;
    if (typeof value !== 'string' || SHOWN.includes(key)) return value;
    if (LEFT_EMPTY.includes(key)) return '';
    if (key === 'p') return value.startsWith('data:') ? value : NO_PICTURE;
    return value.replace(MARKS, '');
  }) as AnimationData;
