import type { AnimationData } from '@/theme/animations';

const NO_PICTURE = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

/**
 * Fields that are emptied: folders of pictures, and the ids and classes that the browser's player would give to
 * elements of the app's page.
 */
const LEFT_EMPTY = ['u', 'ln', 'cl', 'fClass'];

/** Fields with the text and the letters that an animation shows. */
const SHOWN = ['t', 'ch'];

/**
 * These characters are removed from all other texts: without them nobody can write an address, a style sheet or a
 * reference to another element.
 */
const MARKS = /[^\p{L}\p{N}\s#.,_-]/gu;

/**
 * An animation file from the bank, without anything that a player would download: pictures that aren't in the file
 * itself, fonts and their style sheets. The browser's player inserts most texts of a file into the page without
 * checking them.
 */
export const harmless = (file: AnimationData): AnimationData =>
  JSON.parse(JSON.stringify(file), (key, value: unknown) => {
    if (key === 'fPath') return undefined;
    if (typeof value !== 'string' || SHOWN.includes(key)) return value;
    if (LEFT_EMPTY.includes(key)) return '';
    if (key === 'p') return value.startsWith('data:') ? value : NO_PICTURE;
    return value.replace(MARKS, '');
  }) as AnimationData;
