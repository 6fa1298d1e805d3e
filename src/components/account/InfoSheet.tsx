import type { ReactNode } from 'react';
import { Details } from '@/components/details/Details';
import type { SheetRef } from '@/components/sheet/ButtonSheet';
import { DetailHeader } from '@/components/sheet/DetailHeader';
import { NewModalSheet } from '@/components/sheet/NewModalSheet';
import type { Card } from '@/core/types/card';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';

/** A low sheet with a fact or two about a deposit or a card. */
export const InfoSheet = ({ sheet, title, children }: { sheet: SheetRef; title: string; children: ReactNode }) => (
  <NewModalSheet
    ref={sheet}
    index={0}
    snapPoints={['30%']}
    indicator={false}
    scrollable
    contentContainerStyle={Common.contentContainer}
    headerComponent={<DetailHeader title={title} onClose={() => sheet.current?.dismiss()} />}
  >
    {children}
  </NewModalSheet>
);

export const BranchSheet = ({ sheet, branch }: { sheet: SheetRef; branch: Card['branch'] }) => (
  <InfoSheet sheet={sheet} title="شعبه">
    <Details
      fontSize={FontSize.small}
      details={[
        { name: 'نام شعبه', value: branch?.name || '-' },
        { name: 'کد شعبه', value: String(branch?.code ?? '-') },
      ]}
    />
  </InfoSheet>
);
