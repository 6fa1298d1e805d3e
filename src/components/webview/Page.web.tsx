import { useEffect, useEffectEvent, useRef } from 'react';
import { isBanksAddress, originOf } from '@/core/net/address';
import { openOutside } from '@/core/openOutside';
import { WEB_SIGN_IN_URL } from '@/core/settings';
import { isRecord } from '@/core/util/records';
import type { PageProps } from './types';

// A window that an isolated page opens stays in the sandbox. Outside it, a page from the app's own address would have
// the app's origin.
const ISOLATED = 'allow-scripts allow-forms allow-downloads allow-popups';
const FOREIGN = `${ISOLATED} allow-same-origin allow-popups-to-escape-sandbox`;

/**
 * Only the bank's own pages may open dialogs such as `confirm`, or fill the screen. Another site could ask for the
 * password in a dialog just when the customer comes back, before the lock does, or draw a lock of its own.
 */
const isBanksOwn = ({ source, incognito }: Pick<PageProps, 'source' | 'incognito'>) =>
  'uri' in source && !incognito && (isBanksAddress(source.uri) || originOf(source.uri) === originOf(WEB_SIGN_IN_URL));

/** The origin of a sandboxed page without `allow-same-origin`. */
const NO_ORIGIN = 'null';

/**
 * A page from the app's own address, or HTML that the app passes, could read the tokens in the app's storage, so it
 * gets no origin. Neither does a page with `incognito`, which therefore has no storage. Other pages keep their origin,
 * because many don't work without it.
 */
const originFor = ({ source, incognito }: Pick<PageProps, 'source' | 'incognito'>) => {
  if (incognito || 'html' in source) return NO_ORIGIN;
  const { origin } = new URL(source.uri);
  return origin === location.origin ? NO_ORIGIN : origin;
};

/**
 * A frame can't open the app's own links, and most sites refuse to be shown in a frame. So this script sends the links
 * of the app's HTML to the app.
 */
const POST_LINKS = `<script>
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    if (link.getAttribute('href').startsWith('#')) document.getElementById(decodeURI(link.hash.slice(1)))?.scrollIntoView();
    else parent.postMessage({ link: link.href }, '*');
  });
</script>`;

/**
 * The app can't see which links are pressed in a page from another address, so such a page sends the app's links
 * itself.
 */
const linkIn = (message: unknown, source: PageProps['source']) => {
  if (typeof message === 'string') return /^tavoro:/i.test(message) ? message : undefined;
  return 'html' in source && isRecord(message) && 'link' in message ? String(message.link) : undefined;
};

export const Page = ({ source, incognito, onMessage, onLoading, getModalRef }: PageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const origin = originFor({ source, incognito });

  // The browser's Back button already goes back inside the frame.
  const handOver = useEffectEvent(() => getModalRef?.({ goBack: () => false }));
  useEffect(() => {
    handOver();
  }, []);

  const receive = useEffectEvent((event: MessageEvent<unknown>) => {
    if (event.source !== frame.current?.contentWindow || event.origin !== origin) return;
    const link = linkIn(event.data, source);
    if (link) void openOutside(link);
    else if (typeof event.data === 'string') onMessage?.(event.data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  const isTrusted = isBanksOwn({ source, incognito });
  const sandbox = (origin === NO_ORIGIN ? ISOLATED : FOREIGN) + (isTrusted ? ' allow-modals' : '');
  return (
    <iframe
      // A new frame for each sandbox: a frame that stayed would load the next page with the permissions of the one
      // before.
      key={sandbox}
      ref={frame}
      {...('html' in source ? { srcDoc: source.html + POST_LINKS } : { src: source.uri })}
      title="صفحه وب"
      sandbox={sandbox}
      allow={isTrusted ? 'autoplay; fullscreen' : 'autoplay'}
      referrerPolicy="no-referrer"
      onLoad={() => onLoading(false)}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
};
