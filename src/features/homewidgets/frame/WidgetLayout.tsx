import { useCallback, type ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WidgetType } from '@/core/constants/widgets';
import { useChange } from '@/core/hooks/useChange';
import { WidgetsApi } from '../api';
import { useAppSelector } from '@/core/statestore/store';
import type { Id } from '@/core/types/common';
import type { WidgetDefaultConfig, WidgetDetails, WidgetUserConfig } from '@/core/types/widget';
import { Colors } from '@/theme/colors';
import { isEmpty } from './isEmpty';
import { usePageBehind } from './usePageBehind';
import { useWidgetLoad } from './useWidgetLoad';
import { WidgetError } from './WidgetError';

/** What a widget knows when it draws its data. */
export interface WidgetContent<Data> {
  data: Data;
  defaultConfig?: WidgetDefaultConfig;
  details?: WidgetDetails;
  userConfig?: WidgetUserConfig | null;
  widgetID?: Id;
  /** Loads the data anew. Never fails. */
  getData: () => Promise<void>;
  isLoading: boolean;
  /** Opens the page behind the widget, or gives its address to a widget that opens it by itself. */
  onWidgetPress: () => Promise<string | undefined>;
}

interface Props<Data> {
  type: WidgetType;
  Content?: ComponentType<WidgetContent<Data>>;
  /** `total`: how many items are on their way. */
  Skeleton?: ComponentType<{ total?: number }>;
  Empty?: ComponentType<{ defaultConfig?: WidgetDefaultConfig }>;
  /** What the widget's editor has put into the store. It is shown until a newer answer calls `dropSaved`. */
  saved?: Data | null;
  dropSaved?: () => void;
}

/** Loads a widget's data and draws what fits: the data, their shape while they come, nothing to show, or a failure. */
export const WidgetLayout = <Data,>({ type, Content, Skeleton, Empty, saved, dropSaved }: Props<Data>) => {
  const defaultConfig = useAppSelector((state) => state.widgets.defaultConfig[type]);
  const details = useAppSelector((state) => state.widgets.details[type]);
  const userConfig = useAppSelector((state) => state.widgets.userConfig[type]);
  const widgetID = useAppSelector((state) => state.widgets.widgetId[type]);
  const page = usePageBehind(type);

  const load = useCallback(
    async () => (widgetID === undefined ? undefined : (await WidgetsApi.getWidgetData<Data>(widgetID)).data),
    [widgetID],
  );
  const { data: newest, loading, failed, reload } = useWidgetLoad(load);
  const data = failed ? undefined : (saved ?? newest);
  // The new load overtakes any that still asks about the former choice.
  useChange(saved, () => saved && void reload());
  useChange(newest, () => saved && dropSaved?.());

  const draw = () => {
    if (failed && !loading) return <WidgetError type={type} onRetry={() => void reload()} />;
    if (!data && loading) return Skeleton && <Skeleton total={details?.dataLength} />;
    if (isEmpty(type, data)) return Empty && <Empty defaultConfig={defaultConfig} />;
    if (!data || !Content) return null;
    return (
      <Content
        {...{ data, defaultConfig, details, userConfig, widgetID }}
        getData={reload}
        isLoading={loading}
        onWidgetPress={page.open}
      />
    );
  };
  const drawn = draw();
  if (!drawn) return null;
  return (
    <View>
      {drawn}
      {page.isAsking && (
        <View style={styles.asking}>
          <ActivityIndicator size="small" color={Colors.lightDark} aria-label="در حال باز شدن" />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  asking: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
