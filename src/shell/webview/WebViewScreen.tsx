import { useFocusEffect, type RouteProp } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GreenHeader, WebView } from '@/components';
import type { PageHandle } from '@/components/webview/types';
import { goBack } from '@/core/navigation/navigation';
import type { RouteParams } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { back } from '@/platform/back';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { ClosePage } from './ClosePage';
import { useWebFlow } from './useWebFlow';

const LIGHT_GROUNDS: readonly string[] = [Colors.light, Colors.background];

/** A web page that fills the screen. */
export default function WebViewScreen({ route }: { route: RouteProp<RouteParams, 'webView'> }) {
  const { title, hasHeader = true, backgroundColor = Colors.light, customMethods, ...page } = route.params;
  const top = useAppSelector((state) => state.app.top);
  const bottom = useAppSelector((state) => state.app.bottom);
  const handle = useRef<PageHandle>(undefined);

  useWebFlow();
  useFocusEffect(useCallback(() => back.listen(() => handle.current?.goBack() ?? false), []));

  const close = () => {
    goBack();
    customMethods?.();
  };

  return (
    <View style={[styles.screen, { paddingTop: hasHeader ? 0 : top, paddingBottom: bottom }]}>
      {hasHeader ? (
        <View style={Common.divider}>
          <GreenHeader
            headerTitle={title}
            backgroundColor={backgroundColor}
            color={LIGHT_GROUNDS.includes(backgroundColor) ? Colors.dark : Colors.light}
            hasCancel
            onCancelPress={close}
          />
        </View>
      ) : (
        <ClosePage onPress={close} />
      )}
      <WebView
        {...page}
        getModalRef={(opened) => {
          handle.current = opened;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.light },
});
