// Writes the page's Content-Security-Policy. Even if the app's own checks miss something, the page loads no script,
// style sheet or font from elsewhere. The policy is part of the page, so it works on any server.
const { createHash } = require('node:crypto');
const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { readSettings } = require('./settings');

/**
 * HTML that is shown in a frame has the same policy as the page. This file adds a script to it, which must be allowed.
 */
const FRAME = 'src/components/webview/Page.web.tsx';

const hashesIn = (text) =>
  [...text.replaceAll('\r\n', '\n').matchAll(/<script>(.*?)<\/script>/gs)].map(
    ([, script]) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  );

const originsOf = (...addresses) => addresses.filter((url) => URL.canParse(url)).map((url) => new URL(url).origin);

exports.policyFor = (html, { BASE_URL, TAVORO_URL, TAVORO_SENTRY_DSN }) => {
  const framed = hashesIn(readFileSync(join(__dirname, '..', FRAME), 'utf8'));
  if (framed.length === 0) throw new Error(`tools/policy.js finds no script in ${FRAME}.`);
  const bank = ["'self'", ...originsOf(BASE_URL, TAVORO_URL)];
  const rules = {
    'default-src': ["'none'"],
    'base-uri': ["'none'"],
    'script-src': ["'self'", ...hashesIn(html), ...framed],
    'style-src': ["'self'", "'unsafe-inline'"],
    'font-src': ["'self'"],
    // Photos, recordings and stored files of the device are shown from blob addresses.
    'img-src': [...bank, 'data:', 'blob:'],
    'media-src': [...bank, 'blob:'],
    'connect-src': [...bank, ...originsOf(TAVORO_SENTRY_DSN), 'blob:'],
    // Any web page that the bank names. PDFs are shown from blob addresses.
    'frame-src': ['https:', 'http:', 'blob:'],
  };
  return Object.entries(rules)
    .map(([name, sources]) => [name, ...new Set(sources)].join(' '))
    .join('; ');
};

exports.writePolicy = (site, env) => {
  const page = join(site, 'index.html');
  const html = readFileSync(page, 'utf8');
  const policy = exports.policyFor(html, readSettings({ ...process.env, ...env }));
  const CHARSET = '<meta charset="utf-8" />';
  if (!html.includes(CHARSET)) throw new Error(`tools/policy.js finds no ${CHARSET} in the page.`);
  // The policy affects only what follows it, so it stands at the beginning of the page.
  const tag = `<meta http-equiv="Content-Security-Policy" content="${policy}" />`;
  writeFileSync(
    page,
    html.replace(CHARSET, () => CHARSET + tag),
  );
};
