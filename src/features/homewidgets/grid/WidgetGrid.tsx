import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { WIDGET_SIZES, type WidgetType } from '@/core/constants/widgets';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';
import { useSecondRender } from '../frame/useAfterWidgets';
import { WIDGETS_TEMPLATE } from '../widgets';
import { inRows } from './inRows';
import { WidgetBoundary } from './WidgetBoundary';

/** About as many as fit on the screen. */
const FIRST_ROWS = 3;

const Widget = memo(function Widget({ type }: { type: WidgetType }) {
  const Template = WIDGETS_TEMPLATE[type];
  return (
    Template && (
      <WidgetBoundary type={type}>
        <Template />
      </WidgetBoundary>
    )
  );
});

/** The customer's widgets in their order. The first rows are rendered before the others. */
export const WidgetGrid = () => {
  const types = useAppSelector((state) => state.widgets.types);
  const defaultConfig = useAppSelector((state) => state.widgets.defaultConfig);
  // All widgets are mounted again when the list has been loaded again, and only then.
  const listNumber = useAppSelector((state) => state.widgets.listNumber);
  const isWhole = useSecondRender();

  const keyOf = (place: number) => `${listNumber}-${place}`;
  const widgetAt = (place: number) => {
    const type = types[place];
    return type && <Widget key={keyOf(place)} type={type} />;
  };
  const sizes = types.map((type) => defaultConfig[type]?.availableSizes?.[0] ?? WIDGET_SIZES.large);
  const rows = inRows(sizes);
  return (isWhole ? rows : rows.slice(0, FIRST_ROWS)).map((row) =>
    Array.isArray(row) ? (
      <View key={row.map(keyOf).join()} style={styles.row}>
        {row.map(widgetAt)}
      </View>
    ) : (
      widgetAt(row)
    ),
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACE_AROUND.medium },
});
