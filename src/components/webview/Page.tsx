/*
 * Shows a page in the phone's web view and connects it to the app. Each requested address is
 * either loaded here or handed to `openOutside`, and messages pass on only after a check of their
 * origin.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { originOf } from '@/core/net/address';
import { openOutside } from '@/core/openOutside';
import { PageProblem } from './PageProblem';
import type { PageProps } from './types';

// "about:" is allowed because frames inside a page begin with an empty page.
const opensInside = (url: string) => /^(https?|about):/i.test(url);

export const Page = ({ source, incognito, cacheEnabled, onMessage, onLoading, getModalRef }: PageProps) => {
  const view = useRef<WebView>(null);
  // A ref, because `goBack` reads it at the moment of the call and nothing drawn depends on it.
  const canGoBack = useRef(false);

  const handOver = useEffectEvent(() =>
    getModalRef?.({
      goBack: () => {
        if (canGoBack.current) view.current?.goBack();
        return canGoBack.current;
      },
    }),
  );
  // Runs once per mount. The handle stays valid afterwards, as its method reads both refs anew.
  useEffect(() => {
    handOver();
  }, []);

  return (
    <WebView
      ref={view}
      source={source}
      incognito={incognito}
      cacheEnabled={cacheEnabled}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (opensInside(url)) return true;
        void openOutside(url);
        return false;
      }}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      onMessage={
        onMessage &&
        (({ nativeEvent: { url, data } }) => {
          // With HTML as the source there is no address to compare, so its messages are dropped.
          if ('uri' in source && originOf(url) === originOf(source.uri)) onMessage(data);
        })
      }
      onLoadStart={() => onLoading(true)}
      onLoadEnd={() => onLoading(false)}
      renderError={() => <PageProblem onRetry={() => view.current?.reload()} />}
    />
  );
};
