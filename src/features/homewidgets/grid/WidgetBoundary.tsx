import type { ReactNode } from 'react';
import { Boundary } from '@/components';
import { WIDGETS_TYPES, type WidgetType } from '@/core/constants/widgets';
import { getCardWidgetsData } from '@/core/statestore/card/actions';
import { getDepositWidgetsData } from '@/core/statestore/deposit/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { WidgetError } from '../frame/WidgetError';

/** A widget that throws on its data shows the error box; a retry or a pull on Home mounts it again. */
export const WidgetBoundary = ({ type, children }: { type: WidgetType; children: ReactNode }) => {
  const dispatch = useAppDispatch();
  const widgetsFlag = useAppSelector((state) => state.app.widgetsFlag);
  // These two render from the store, and would throw again before they could load anything better.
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
