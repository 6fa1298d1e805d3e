import { StyleSheet } from 'react-native';
import { ErrorWidgetContainer } from '@/components';
import { WIDGET_SIZES, type WidgetType } from '@/core/constants/widgets';
import { useAppSelector } from '@/core/statestore/store';
import { SMALL_WIDGET_HEIGHT, SPACE_AROUND } from '@/theme/sizes';
import { useTileWidth } from '../tile/useTileWidth';

/** The error box in place of a widget, with the widget's title and size. */
export const WidgetError = ({ type, onRetry }: { type: WidgetType; onRetry: () => void }) => {
  const title = useAppSelector((state) => state.widgets.details[type]?.title);
  const size = useAppSelector((state) => state.widgets.defaultConfig[type]?.availableSizes?.[0]);
  const width = useTileWidth();
  return (
    <ErrorWidgetContainer
      text={title}
      getData={onRetry}
      style={size === WIDGET_SIZES.small && [styles.small, { width }]}
    />
  );
};

const styles = StyleSheet.create({
  // Leaves space for the button in the corner.
  small: { height: SMALL_WIDGET_HEIGHT, paddingTop: SPACE_AROUND.large },
});
