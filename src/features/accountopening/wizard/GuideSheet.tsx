/*
 * Shows a guide in a scrolling modal sheet; the caller owns the ref and opens the sheet through
 * it, and cancelling in the header dismisses it through the same ref.
 */
import type { ReactNode } from 'react';
import { ActionHeader, NewModalSheet, type SheetRef } from '@/components';
import { Common } from '@/theme/common';

interface Props {
  sheet: SheetRef;
  title: string;
  children: ReactNode;
}

/** A sheet that only explains. */
export const GuideSheet = ({ sheet, title, children }: Props) => (
  <NewModalSheet
    ref={sheet}
    index={0}
    snapPoints={['70%']}
    scrollable
    indicator={false}
    accessibilityLabel={title}
    headerComponent={<ActionHeader onCancel={() => sheet.current?.dismiss()} />}
    contentContainerStyle={Common.contentContainer}
  >
    {children}
  </NewModalSheet>
);
