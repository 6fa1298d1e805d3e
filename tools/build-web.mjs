import './install.mjs';

const { buildWeb } = await import('./web.mjs');
console.log(`The site is in ${await buildWeb()}.`);
