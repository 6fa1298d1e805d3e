/*
 * Builds the site; the dynamic import loads `web.mjs` after `install.mjs` has run.
 */
import './install.mjs';
import { giveUp } from './steps.mjs';

const { buildWeb } = await import('./web.mjs');
await buildWeb().then(
  (folder) => console.log(`The site is in ${folder}.`),
  (error) => giveUp(error.message),
);
