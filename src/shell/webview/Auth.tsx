import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading, WebView } from '@/components';
import { PageProblem } from '@/components/webview/PageProblem';
import { session } from '@/core/session';
import { WEB_SIGN_IN_URL } from '@/core/settings';
import { useAppSelector } from '@/core/statestore/store';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import { AuthApi } from '@/features/signin';
import { Colors } from '@/theme/colors';
import { ClosePage } from './ClosePage';
import { useWebFlow } from './useWebFlow';

const getAddress = async () => {
  if (!WEB_SIGN_IN_URL) return undefined;
  const { accessToken } = (await AuthApi.getTempToken({ clientId: 'web' })).data;
  return `${WEB_SIGN_IN_URL}/?token=${encodeURIComponent(accessToken)}`;
};

/** The bank's own web page, on which the customer is signed in already. */
export default function Auth() {
  const top = useAppSelector((state) => state.app.top);
  const bottom = useAppSelector((state) => state.app.bottom);
  const { data: uri, loading, failed, reload } = useLoad(getAddress);
  useWebFlow();
  // The web page is closed while the lock or another screen covers it. The token in its address works only once, so the
  // page needs a new address then.
  useEffect(() => session.onOpened(() => void reload()), [reload]);
  useReturn(reload);

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <ClosePage />
      {loading ? <Loading /> : failed ? <PageProblem onRetry={reload} /> : <WebView uri={uri} hasLoading={false} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.light },
});
