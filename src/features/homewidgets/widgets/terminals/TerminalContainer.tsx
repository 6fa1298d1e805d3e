import { useWindowDimensions } from 'react-native';
import { Swiper } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import type { WidgetContent } from '../../frame/WidgetLayout';
import { createChartData, type Terminal } from './createChartData';
import { TerminalSlide } from './TerminalSlide';

export default function TerminalContainer({ data, onWidgetPress }: WidgetContent<Terminal[]>) {
  const chartData = createChartData(data);
  const width = useWindowDimensions().width - 2 * SPACE_AROUND.medium;
  const press = () => {
    void onWidgetPress();
    generatingAnalyticEvent(eventNames.widgetTerminal);
  };
  return (
    <Swiper
      data={chartData}
      renderItem={({ item }) => (
        <TerminalSlide chart={item} width={width} hasDots={chartData.length > 1} onPress={press} />
      )}
      widthSlide={width}
      snapToInterval={width}
      dots={Colors.shadow}
    />
  );
}
