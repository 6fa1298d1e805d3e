import { Swiper } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { Colors } from '@/theme/colors';
import type { WidgetContent } from '../../frame/WidgetLayout';
import { createChartData, type Terminal } from './createChartData';
import { SLIDE_WIDTH, TerminalSlide } from './TerminalSlide';

export default function TerminalContainer({ data, onWidgetPress }: WidgetContent<Terminal[]>) {
  const chartData = createChartData(data);
  const press = () => {
    void onWidgetPress();
    generatingAnalyticEvent(eventNames.widgetTerminal);
  };
  return (
    <Swiper
      data={chartData}
      renderItem={({ item }) => <TerminalSlide chart={item} hasDots={chartData.length > 1} onPress={press} />}
      widthSlide={SLIDE_WIDTH}
      snapToInterval={SLIDE_WIDTH}
      dots={Colors.shadow}
    />
  );
}
