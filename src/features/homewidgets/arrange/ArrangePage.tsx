import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Layouts } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { useAppSelector } from '@/core/statestore/store';
import type { SortRow } from '@/core/types/widget';
import { Colors } from '@/theme/colors';

interface Props {
  /** Gets the chosen rows in their order. Resolves with true if the page can close. */
  onSave: (chosen: SortRow[]) => Promise<boolean>;
  loading?: boolean;
  children: ReactNode;
}

/**
 * The layout of all pages on which something is put in order. It saves only once at a time, and closes after a success.
 */
export const ArrangePage = ({ onSave, loading = false, children }: Props) => {
  const navigation = useNavigation();
  const chosen = useAppSelector((state) => state.app.sortedData);
  const [save, isSaving] = useLockedRequest(async () => {
    // If the customer has already left with Back, the page that is now on top must stay.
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
