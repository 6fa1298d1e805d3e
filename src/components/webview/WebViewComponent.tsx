import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderLock } from '@/components/input/UnderLock';
import { Loading } from '@/components/lottie/Loading';
import { Page } from './Page';
import { PageProblem } from './PageProblem';
import type { PageProps } from './types';
import { webAddress } from './webAddress';

interface Props extends Partial<Omit<PageProps, 'source' | 'onLoading'>> {
  uri?: string;
  /** A document to show in place of an address. */
  html?: string;
  /** False where the screen around it shows by itself that it waits. */
  hasLoading?: boolean;
}

const OpenPage = ({
  uri,
  html,
  incognito = false,
  cacheEnabled = false,
  hasLoading = true,
  onMessage,
  getModalRef,
}: Props) => {
  const [isLoading, setLoading] = useState(true);
  const address = webAddress(uri);
  const source = html ? { html } : address && { uri: address };
  if (!source) return <PageProblem />;
  return (
    <View style={styles.page}>
      <Page
        source={source}
        incognito={incognito}
        cacheEnabled={cacheEnabled}
        onMessage={onMessage}
        onLoading={setLoading}
        getModalRef={getModalRef}
      />
      {hasLoading && isLoading && <Loading />}
    </View>
  );
};

// A screen stays mounted under the next one.
const WhileFocused = (props: Props) => useIsFocused() && <OpenPage {...props} />;

/**
 * A web page inside the app. Links to anything but web pages open outside of it. Beneath the lock or another screen it is
 * closed: it could take the focus from a password there, or ask for one in a window of the system. It is loaded anew
 * when the customer comes back to it.
 */
export const WebViewComponent = (props: Props) => {
  const isUnderLock = useContext(UnderLock);
  const Shown = useContext(NavigationContext) ? WhileFocused : OpenPage;
  return isUnderLock ? null : <Shown {...props} />;
};

const styles = StyleSheet.create({
  page: { flex: 1 },
});
