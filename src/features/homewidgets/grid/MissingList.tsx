import { ErrorWidgetContainer } from '@/components';
import { useChange } from '@/core/hooks/useChange';
import { useLocked } from '@/core/hooks/useLocked';
import { reportUnlessTold } from '@/core/net/errors';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { fetchWidgetListApi } from '@/core/statestore/widgets/fetchWidgets';

/**
 * Shown in place of all widgets when the bank's list of them couldn't be loaded. Its button loads the list again, and
 * so does pulling Home down.
 */
export const MissingList = () => {
  const dispatch = useAppDispatch();
  const reload = useLocked(() => dispatch(fetchWidgetListApi()).catch(reportUnlessTold));
  useChange(
    useAppSelector((state) => state.app.widgetsFlag),
    () => void reload(),
  );
  return <ErrorWidgetContainer missing="ویجت‌ها" getData={() => void reload()} />;
};
