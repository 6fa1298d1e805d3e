import { StyleSheet, View } from 'react-native';
import { WIDGET_SIZES } from '@/core/constants/widgets';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';
import { WIDGETS_TEMPLATE } from '../widgets';
import { inRows } from './inRows';
import { WidgetBoundary } from './WidgetBoundary';

/** The customer's widgets in their order. */
export const WidgetGrid = () => {
  const types = useAppSelector((state) => state.widgets.types);
  const defaultConfig = useAppSelector((state) => state.widgets.defaultConfig);
  // A list that has come anew makes every widget anew, and nothing else does.
  const listNumber = useAppSelector((state) => state.widgets.listNumber);

  const keyOf = (place: number) => `${listNumber}-${place}`;
  const widgetAt = (place: number) => {
    const type = types[place];
    const Widget = type && WIDGETS_TEMPLATE[type];
    return (
      Widget && (
        <WidgetBoundary key={keyOf(place)} type={type}>
          <Widget />
        </WidgetBoundary>
      )
    );
  };
  const sizes = types.map((type) => defaultConfig[type]?.availableSizes?.[0] ?? WIDGET_SIZES.large);
  return inRows(sizes).map((row) =>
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
