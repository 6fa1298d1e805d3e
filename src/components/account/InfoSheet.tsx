/*
 * Sets the title and height of a small sheet, and fills one with a bank branch; the caller opens
 * it through the ref `sheet`.
 */
import type { ReactNode } from 'react';
import { Details } from '@/components/details/Details';
import type { SheetRef } from '@/components/sheet/ButtonSheet';
import { TitledSheet } from '@/components/sheet/TitledSheet';
import type { Card } from '@/core/types/card';
import { FontSize } from '@/theme/fonts';

/** A low sheet with a fact or two about a deposit or a card. */
export const InfoSheet = ({ sheet, title, children }: { sheet: SheetRef; title: string; children: ReactNode }) => (
  <TitledSheet ref={sheet} title={title} snapPoints={['30%']}>
    {children}
  </TitledSheet>
);

/**
 * A missing branch shows dashes. An empty name does too, because of `||`, whereas `??` keeps a
 * code of 0 as "0".
 */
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
