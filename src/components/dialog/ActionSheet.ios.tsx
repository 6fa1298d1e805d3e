import { useLayoutEffect } from 'react';
import { ActionSheetIOS } from 'react-native';
import { useNewest } from '@/core/hooks/useNewest';
import { session } from '@/core/session';
import type { ActionSheetProps } from './actionSheet.types';

/** The system's own action sheet. */
export const ActionSheet = (props: ActionSheetProps) => {
  const newest = useNewest(props);
  useLayoutEffect(() => {
    const show = () => {
      const { options, title, cancelButtonIndex, destructiveButtonIndex } = newest.current;
      ActionSheetIOS.showActionSheetWithOptions(
        { options: [...options], title, cancelButtonIndex, destructiveButtonIndex },
        (chosen) => {
          // The system's sheet stays open over the lock.
          if (session.isOpen()) void newest.current.functions?.[chosen]?.();
        },
      );
    };
    newest.current.getRef?.({ show });
  }, [newest]);
  return null;
};
