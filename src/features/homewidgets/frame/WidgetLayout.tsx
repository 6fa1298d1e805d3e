import { useCallback, type ComponentType } from 'react';
import { View } from 'react-native';
import type { WidgetType } from '@/core/constants/widgets';
import { useChange } from '@/core/hooks/useChange';
import { useStillTrue } from '@/core/hooks/useCurrent';
import { useOverview } from '@/core/hooks/useOverview';
import { WidgetsApi } from '../api';
import { useAppSelector } from '@/core/statestore/store';
import type { Id } from '@/core/types/common';
import type { WidgetDefaultConfig, WidgetDetails, WidgetUserConfig } from '@/core/types/widget';
import { isEmpty } from './isEmpty';
import { Opening } from './Opening';
import { usePageBehind } from './usePageBehind';
import { useSteady } from './useSteady';
import { WidgetError } from './WidgetError';

/** The props of the component that renders a widget's data. */
export interface WidgetContent<Data> {
  data: Data;
  defaultConfig?: WidgetDefaultConfig;
  details?: WidgetDetails;
  userConfig?: WidgetUserConfig | null;
  widgetID?: Id;
  /** Loads the data again. Never rejects. */
  getData: () => Promise<void>;
  isLoading: boolean;
  /** Opens the web page of the widget, or resolves with its address if the widget opens it by itself. */
  onWidgetPress: () => Promise<string | undefined>;
}

interface Props<Data> {
  type: WidgetType;
  Content?: ComponentType<WidgetContent<Data>>;
  /** `total`: how many items are being loaded. */
  Skeleton?: ComponentType<{ total?: number }>;
  Empty?: ComponentType<{ defaultConfig?: WidgetDefaultConfig }>;
  /**
   * The data that the widget's editor has loaded for a new choice. They are shown until this component has loaded its
   * own and calls `dropSaved`.
   */
  saved?: (Data & object) | null;
  dropSaved?: () => void;
}

/** Loads a widget's data, and renders them, a skeleton, the empty state or an error. */
export const WidgetLayout = <Data,>({ type, Content, Skeleton, Empty, saved, dropSaved }: Props<Data>) => {
  const defaultConfig = useAppSelector((state) => state.widgets.defaultConfig[type]);
  const details = useAppSelector((state) => state.widgets.details[type]);
  const userConfig = useAppSelector((state) => state.widgets.userConfig[type]);
  const widgetID = useAppSelector((state) => state.widgets.widgetId[type]);
  const page = usePageBehind(type);

  const load = useCallback(
    async () => (widgetID === undefined ? undefined : (await WidgetsApi.getWidgetData<Data>(widgetID)).data),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- after another choice the bank answers with other data
    [widgetID, userConfig],
  );
  const { data: newest, loading, failed, reload } = useOverview(load);
  const chosen = useStillTrue(saved);
  useChange(newest, () => saved && dropSaved?.());
  const data = useSteady(failed ? undefined : newest || chosen, loading && !failed);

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
      {page.isAsking && <Opening />}
    </View>
  );
};
