import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Layouts } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { useAppSelector } from '@/core/statestore/store';
import type { SortRow } from '@/core/types/widget';
import { Colors } from '@/theme/colors';

interface Props {
  /** Gets the chosen rows in their order, and resolves with whether the page is done. */
  onSave: (chosen: SortRow[]) => Promise<boolean>;
  loading?: boolean;
  children: ReactNode;
}

/** The frame of all arranging: saves once, and closes when that has succeeded. */
export const ArrangePage = ({ onSave, loading = false, children }: Props) => {
  const navigation = useNavigation();
  const chosen = useAppSelector((state) => state.app.sortedData);
  const [save, isSaving] = useLockedRequest(async () => {
    // After the system's Back another page is on top, and that one stays.
    if ((await onSave(chosen)) && navigation.isFocused()) navigation.goBack();
  });
  return (
    <Layouts.SimpleLayout
      save="ذخیره"
      onSave={() => void save()}
      back="بازگشت"
      backColor={Colors.primary}
      loading={loading || isSaving}
    >
      {children}
    </Layouts.SimpleLayout>
  );
};
