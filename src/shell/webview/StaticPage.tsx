import type { RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading, WebView } from '@/components';
import { PageProblem } from '@/components/webview/PageProblem';
import type { RouteParams } from '@/core/navigation/routeNames';
import { ContentApi } from '@/core/net/ContentApi';
import { useAppSelector } from '@/core/statestore/store';
import { useLoad } from '@/core/hooks/useLoad';
import { Colors } from '@/theme/colors';
import { asDocument } from './asDocument';
import { ClosePage } from './ClosePage';

/** An HTML page that the bank keeps under a name, such as its rules. */
export default function StaticPage({ route }: { route: RouteProp<RouteParams, 'staticPage'> }) {
  const { title } = route.params;
  const top = useAppSelector((state) => state.app.top);
  const bottom = useAppSelector((state) => state.app.bottom);
  const fontSizeRatio = useAppSelector((state) => state.settings.fontSizeRatio);
  const load = useCallback(async () => (await ContentApi.getStaticPages(title)).data?.body, [title]);
  const { data: body, loading, reload } = useLoad(load);

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <ClosePage />
      {body ? <WebView html={asDocument(body, fontSizeRatio)} /> : null}
      {!body && !loading && <PageProblem onRetry={reload} />}
      {loading && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
});
