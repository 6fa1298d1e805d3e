import { useCallback } from 'react';
import { ErrorWidgetContainer } from '@/components';
import { WIDGET_SIZES, WIDGETS_TYPES } from '@/core/constants/widgets';
import { useLoad } from '@/core/hooks/useLoad';
import { changes, type Signal } from '@/core/net/changes';
import { reportUnlessTold } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { getCardFlag, getDepositFlag } from '@/core/statestore/app/actions';
import { getReportWidgetsData } from '@/core/statestore/report/actions';
import { useAppDispatch, useAppSelector, type Thunk } from '@/core/statestore/store';
import { getTransactionWidgetsData } from '@/core/statestore/transaction/actions';
import { setWidgetUserConfig } from '@/core/statestore/widgets/actions';
import { widgetFetcher } from '@/core/statestore/widgets/widgetFetcher';
import type { Card } from '@/core/types/card';
import type { Deposit } from '@/core/types/deposit';
import type { SortRow } from '@/core/types/widget';
import { WidgetsApi } from '../api';
import { ArrangePage } from './ArrangePage';
import { Heading } from './Heading';
import { accountRows, idsOf } from './rows';
import { SingleSelect } from './SingleSelect';
import { Sort } from './Sort';

interface Page {
  rowType: string;
  title: string;
  description: string;
  /** The widget shows only one deposit. */
  isSingle?: boolean;
  /** Loads the saved choice for Home. */
  setWidgetData: () => Thunk<unknown>;
}

/** Has Home load its cards or deposits again: those in the store still follow the former choice. */
const outdated = (signal: Signal) => (): Thunk => () => changes.note(signal);

const PAGES: Readonly<Record<ScreenProps<'sortEachWidget'>['route']['params']['widgetName'], Page>> = {
  card: {
    rowType: 'card',
    title: 'مرتب کردن کارت‌ها',
    description: 'کارت‌هایی که می‌خواهید در صفحه خانه نمایش داده شود در بالا قرار دهید و اولویت بندی کنید.',
    setWidgetData: outdated(getCardFlag),
  },
  deposit: {
    rowType: 'deposit',
    title: 'مرتب کردن سپرده‌ها',
    description: 'سپرده‌هایی که می‌خواهید در صفحه خانه نمایش داده شود در بالا قرار دهید و اولویت بندی کنید.',
    setWidgetData: outdated(getDepositFlag),
  },
  report: {
    rowType: 'report',
    title: 'انتخاب سپرده',
    description: 'سپرده‌ای که می‌خواهید گزارش ماهانه آن را ببینید، انتخاب کنید.',
    isSingle: true,
    setWidgetData: widgetFetcher(WIDGETS_TYPES.REPORT, getReportWidgetsData),
  },
  transaction: {
    rowType: 'transactions',
    title: 'انتخاب سپرده',
    description: 'سپرده‌ای که می‌خواهید تراکنش‌های آن را ببینید، انتخاب کنید.',
    isSingle: true,
    setWidgetData: widgetFetcher(WIDGETS_TYPES.TRANSACTION, getTransactionWidgetsData),
  },
};

/** The page on which the cards or deposits of one widget are chosen. */
export const SortEachWidget = ({ route }: ScreenProps<'sortEachWidget'>) => {
  const { widgetName } = route.params;
  const { rowType, isSingle, setWidgetData, ...heading } = PAGES[widgetName];
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => state.widgets.widgetId[widgetName]);
  const maxLength = useAppSelector((state) => state.widgets.details[widgetName]?.maxLength);

  const getReportOptions = useCallback(async () => {
    if (id === undefined) return undefined;
    const { data } = await WidgetsApi.changeUserOptions<Card | Deposit>(id);
    return data?.favoriteItems || data?.otherItems ? accountRows(data, rowType) : undefined;
  }, [id, rowType]);
  const { data: rows, loading, reload } = useLoad(getReportOptions);

  const onSavePress = async (chosen: SortRow[]) => {
    // Without the options no row is chosen, and saving that would empty the widget.
    if (!rows || id === undefined) {
      await reload();
      return false;
    }
    const userConfig = { size: WIDGET_SIZES.large, choice: idsOf(chosen) };
    await WidgetsApi.changeUserConfig(id, { userConfig });
    dispatch(setWidgetUserConfig(widgetName, userConfig));
    // The choice is saved by now. If the widget's data can't be loaded here, Home loads them itself, and shows an error
    // if that fails too.
    await Promise.resolve(quietly(() => dispatch(setWidgetData()))).catch(reportUnlessTold);
    return true;
  };

  const draw = () => {
    if (rows && isSingle) return <SingleSelect {...rows} {...heading} availableTitle="سپرده‌ها" />;
    if (rows) return <Sort {...rows} {...heading} maxLength={maxLength} switchButton={false} />;
    return (
      <>
        <Heading {...heading} />
        {!loading && <ErrorWidgetContainer missing="فهرست" getData={() => void reload()} />}
      </>
    );
  };

  return (
    <ArrangePage onSave={onSavePress} loading={loading}>
      {draw()}
    </ArrangePage>
  );
};
