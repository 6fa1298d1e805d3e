// A browser that knows `content-visibility` keeps a hidden page as it was laid out, and shows it again sooner. It is used
// only where the page's own styles use it too (public/index.html), and so not in Safari.
const keepsLayout = CSS.supports('(content-visibility: hidden) and (overflow-clip-margin: 32px)');

/** The keyboard could otherwise reach the pages of other tabs, and they would be painted. */
export const hiddenPage: object = keepsLayout ? { contentVisibility: 'hidden' } : { visibility: 'hidden' };
