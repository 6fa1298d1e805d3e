import { Images } from '@/theme/images';
import { EmptyWidgets } from './EmptyWidgets';
import { ErrorWidgetContainer } from './ErrorWidgetContainer';

const nothing = () => undefined;

export const states = {
  empty: () => (
    <EmptyWidgets
      imageSource={Images.emptyTransaction}
      emptyMessage="هنوز با تاورو پرداختی نداشته‌اید."
      description="پرداخت‌ها و انتقال‌های شما اینجا دیده می‌شوند."
    />
  ),
  'with a way on': () => (
    <EmptyWidgets
      imageSource={Images.emptyCard}
      emptyMessage="کارتی ندارید."
      button
      buttonLable="افزودن کارت"
      onPress={nothing}
    />
  ),
  failed: () => <ErrorWidgetContainer missing="فهرست سپرده‌ها" getData={nothing} />,
  'a failed widget': () => <ErrorWidgetContainer text="گزارش ماهانه" getData={nothing} />,
};
