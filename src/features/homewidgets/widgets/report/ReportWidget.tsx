/*
 * Connects the report's template to the common widget frame. The report held in the store is
 * passed as the saved data, and `dropSaved` empties it by dispatching the same action with null.
 */
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { getReportWidgetsData } from '@/core/statestore/report/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { WidgetLayout } from '../../frame/WidgetLayout';
import { TileSkeleton } from '../../tile/Tile';
import { ReportWidgetTemplate } from './ReportWidgetTemplate';

/** This month's income and spending of one deposit. */
export const ReportWidget = () => {
  const dispatch = useAppDispatch();
  return (
    <WidgetLayout
      type={WIDGETS_TYPES.REPORT}
      Content={ReportWidgetTemplate}
      Skeleton={TileSkeleton}
      saved={useAppSelector((state) => state.report.data)}
      dropSaved={() => dispatch(getReportWidgetsData(null))}
    />
  );
};
