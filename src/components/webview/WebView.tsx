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
  /** HTML to show instead of an address. */
  html?: string;
  /** False if the screen shows by itself that the page is loading. */
  hasLoading?: boolean;
}

const OpenPage = ({ uri, html, incognito = false, cacheEnabled = false, hasLoading = true, ...page }: Props) => {
  const [isLoading, setLoading] = useState(true);
  const address = webAddress(uri);
  const source = html ? { html } : address && { uri: address };
  if (!source) return <PageProblem />;
  return (
    <View style={styles.page}>
      <Page {...page} {...{ source, incognito, cacheEnabled }} onLoading={setLoading} />
      {hasLoading && isLoading && <Loading />}
    </View>
  );
};

// A screen stays mounted under the next one, but its web page must not.
const WhileFocused = (props: Props) => useIsFocused() && <OpenPage {...props} />;

/**
 * A web page inside the app. Links to anything but web pages open outside the app. Under the lock or another screen the
 * page is unmounted, because it could take the focus from a password field there, or ask for a password in a dialog of
 * the system. It is loaded again when the customer comes back to it.
 */
export const WebView = (props: Props) => {
  const isUnderLock = useContext(UnderLock);
  const Shown = useContext(NavigationContext) ? WhileFocused : OpenPage;
  return isUnderLock ? null : <Shown {...props} />;
};

const styles = StyleSheet.create({
  page: { flex: 1 },
});
