import type { ReactNode } from 'react';
import { Boundary } from '@/components';
import { WIDGETS_TYPES, type WidgetType } from '@/core/constants/widgets';
import { getCardWidgetsData } from '@/core/statestore/card/actions';
import { getDepositWidgetsData } from '@/core/statestore/deposit/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { WidgetError } from '../frame/WidgetError';

/**
 * Shows the error box for a widget that throws while rendering. Its retry button mounts the widget again, and so does
 * pulling Home down.
 */
export const WidgetBoundary = ({ type, children }: { type: WidgetType; children: ReactNode }) => {
  const dispatch = useAppDispatch();
  const widgetsFlag = useAppSelector((state) => state.app.widgetsFlag);
  // These two widgets render from the store, so they would throw again before they could load new data.
  const dropStoredData = () => {
    if (type === WIDGETS_TYPES.CARD) dispatch(getCardWidgetsData(null));
    if (type === WIDGETS_TYPES.DEPOSIT) dispatch(getDepositWidgetsData(null));
  };
  return (
    <Boundary
      resetKey={widgetsFlag}
      onError={dropStoredData}
      fallback={(retry) => <WidgetError type={type} onRetry={retry} />}
    >
      {children}
    </Boundary>
  );
};
