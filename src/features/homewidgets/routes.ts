import type { BuiltScreens } from '@/core/navigation/routeNames';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    sortEachWidget: { widgetName: string };
  }
}

export const screens = {} satisfies BuiltScreens;

/** Titles of the screens that aren't built yet. */
export const soon = {
  sortCard: 'ترتیب کارت‌ها',
  sortDeposit: 'ترتیب سپرده‌ها',
  sortEachWidget: 'ویرایش ابزارک',
  SortWidget: 'چینش صفحه اصلی',
};
