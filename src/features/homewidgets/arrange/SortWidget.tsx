import { useCallback, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ErrorWidgetContainer } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { fetchAvailableWidgets, fetchWidgetListApi } from '@/core/statestore/widgets/fetchWidgets';
import { showToast } from '@/core/toast';
import type { ArrangedWidget, SortRow } from '@/core/types/widget';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { MissingList } from '../grid/MissingList';
import { ArrangePage } from './ArrangePage';
import { reloadWidgets, saveWidgets } from './saveWidgets';
import { Sort } from './Sort';

const isWidget = (row: SortRow): row is ArrangedWidget => row.type === 'userWidget' || row.type === 'widget';

/** Shown if the list of available widgets is missing: Home loads it in the background, so it may have failed. */
const MissingCatalogue = () => {
  const dispatch = useAppDispatch();
  const { loading, failed, reload } = useLoad(useCallback(() => dispatch(fetchAvailableWidgets()), [dispatch]));
  return (
    <View style={styles.catalogue}>
      {loading && <ActivityIndicator color={Colors.primary} aria-label="لطفا صبر کنید" />}
      {failed && !loading && <ErrorWidgetContainer missing="فهرست ویجت‌های دیگر" getData={() => void reload()} />}
    </View>
  );
};

const WidgetRows = () => {
  const [userData] = useState(useAppSelector((state) => state.widgets.mineWidget));
  const catalogue = useAppSelector((state) => state.widgets.availableWidgets);
  return (
    <Sort
      userData={userData}
      availableData={catalogue.filter(({ title }) => !userData.some((mine) => mine.title === title))}
      title="اضافه کردن ویجت"
      description="آن طور که دوست دارید، صفحه اصلی تاوروتان را بچینید. لیست ویجت‌ها به‌طور مرتب به‌روز رسانی می‌شود."
      footer={catalogue.length === 0 && <MissingCatalogue />}
    />
  );
};

/** The page on which Home's widgets are chosen and put in order. */
export const SortWidget = () => {
  const dispatch = useAppDispatch();
  const isListMissing = useAppSelector((state) => state.widgets.isListMissing);
  /** Whether the latest attempt to save has succeeded. */
  const attempt = useRef<Promise<boolean>>(undefined);
  useEffect(
    () => () => void attempt.current?.then((isDone) => (isDone ? undefined : dispatch(reloadWidgets()))),
    [dispatch],
  );

  const save = async (chosen: SortRow[]) => {
    // The bank removes every widget that is missing in a saved arrangement.
    if (isListMissing) {
      await dispatch(fetchWidgetListApi());
      return false;
    }
    if (!chosen.length) {
      showToast('خطا', 'فعال کردن حداقل یک ویجت الزامی است.');
      return false;
    }
    const saving = dispatch(saveWidgets(chosen.filter(isWidget), attempt.current !== undefined));
    attempt.current = saving.catch(() => false);
    return saving;
  };

  return <ArrangePage onSave={save}>{isListMissing ? <MissingList /> : <WidgetRows />}</ArrangePage>;
};

const styles = StyleSheet.create({
  catalogue: { marginTop: SPACE_AROUND.medium },
});
