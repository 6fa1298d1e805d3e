import { useEffect, useEffectEvent, useRef } from 'react';
import type { PageProps } from './types';

const RIGHTS = 'allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/**
 * A page from the app's own address would reach the tokens beside it, so it is shown as if it came from nowhere; a
 * private one too, since it then has no storage. Others keep their origin, without which many don't work.
 */
const isolated = ({ uri, incognito }: Pick<PageProps, 'uri' | 'incognito'>) =>
  incognito || new URL(uri).origin === location.origin;

export const Page = ({ uri, incognito, onMessage, onLoading, getModalRef }: PageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const isIsolated = isolated({ uri, incognito });

  // The browser's own Back button goes back inside the frame by itself.
  const handOver = useEffectEvent(() => getModalRef?.({ goBack: () => false }));
  useEffect(() => {
    handOver();
  }, []);

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent<unknown>) => {
    const isFromPage =
      source === frame.current?.contentWindow && origin === (isIsolated ? 'null' : new URL(uri).origin);
    if (isFromPage && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      src={uri}
      title="صفحه وب"
      sandbox={isIsolated ? RIGHTS : `${RIGHTS} allow-same-origin`}
      allow="autoplay; fullscreen"
      referrerPolicy="no-referrer"
      onLoad={() => onLoading(false)}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
};
