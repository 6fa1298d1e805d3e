import type { RouteProp } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HtmlRenderer, Loading } from '@/components';
import { PageProblem } from '@/components/webview/PageProblem';
import type { RouteParams } from '@/core/navigation/routeNames';
import { ContentApi } from '@/core/net/ContentApi';
import { useAppSelector } from '@/core/statestore/store';
import { useLoad } from '@/core/hooks/useLoad';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { ClosePage } from './ClosePage';

/** A text that the bank keeps under a name, such as its rules. */
export default function StaticPage({ route }: { route: RouteProp<RouteParams, 'staticPage'> }) {
  const { title } = route.params;
  const top = useAppSelector((state) => state.app.top);
  const bottom = useAppSelector((state) => state.app.bottom);
  const load = useCallback(async () => (await ContentApi.getStaticPages(title)).data.body, [title]);
  const { data: body, loading, failed, reload } = useLoad(load);

  return (
    <View style={styles.screen}>
      <ClosePage />
      <ScrollView
        contentContainerStyle={[
          styles.text,
          { paddingTop: top + 4 * SPACE_AROUND.medium, paddingBottom: bottom + SPACE_AROUND.large },
        ]}
      >
        {body ? (
          <View style={Common.cardContainer}>
            <HtmlRenderer body={body} />
          </View>
        ) : null}
      </ScrollView>
      {failed && !loading && <PageProblem onRetry={reload} />}
      {loading && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  text: { paddingHorizontal: SPACE_AROUND.medium },
});
