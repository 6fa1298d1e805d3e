import { useRef, type ReactNode } from 'react';
import {
  CustomText,
  DetailHeader,
  DetailModalSheet,
  Details,
  NewModalSheet,
  bindActions,
  type SheetHandle,
  type SheetRef,
} from '@/components';
import { useFavorite } from '@/core/hooks/useFavorite';
import { useLocked } from '@/core/hooks/useLocked';
import type { DepositDetail } from '@/core/types/deposit';
import { Common } from '@/theme/common';
import { FontSize, VazirFont } from '@/theme/fonts';
import { DEPOSIT_SECONDARY_ACTIONS } from '../actionTables';
import { DepositsApi } from '../api';
import { describeDeposit } from '../describeDeposit';
import { LinkedCard } from './LinkedCard';
import { TitleSheet } from './TitleSheet';

const InfoSheet = ({ sheet, title, children }: { sheet: SheetRef; title: string; children: ReactNode }) => (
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

interface Props {
  sheet: SheetRef;
  deposit: DepositDetail;
  title?: string;
  onRenamed: (title: string) => void;
  reload: () => Promise<void>;
}

/** The sheet behind the three dots, and those to which it leads. */
export const MoreActions = ({ sheet, deposit, title, onRenamed, reload }: Props) => {
  const { favorite, becomeFavorite, isSwitching } = useFavorite('deposit', deposit, DepositsApi.addDepositToFavorite);
  const cards = useRef<SheetHandle>(null);
  const branch = useRef<SheetHandle>(null);
  const rename = useRef<SheetHandle>(null);

  const dismiss = () => sheet.current?.dismiss();
  const goOnTo = (next: SheetRef) => () => {
    dismiss();
    next.current?.present();
  };
  const switchFavorite = useLocked(async () => {
    // The bank may have switched the star though its answer was lost.
    if (!(await becomeFavorite())) void reload();
    dismiss();
  });

  return (
    <>
      <NewModalSheet
        ref={sheet}
        index={1}
        snapPoints={['50%', '60%']}
        indicator={false}
        scrollable
        headerComponent={
          <DetailHeader title={deposit.accountNumber} subtitle={describeDeposit(deposit)} onClose={dismiss} />
        }
      >
        <DetailModalSheet
          favorite={favorite}
          loading={isSwitching}
          otherActoins={bindActions(DEPOSIT_SECONDARY_ACTIONS, {
            favorite: switchFavorite,
            cards: goOnTo(cards),
            branch: goOnTo(branch),
            rename: goOnTo(rename),
          })}
        />
      </NewModalSheet>
      <InfoSheet sheet={cards} title="کارت‌های متصل به سپرده">
        {deposit.relatedCardPan ? (
          <LinkedCard pan={deposit.relatedCardPan} owner={deposit.owner} />
        ) : (
          <CustomText textMessage="برای این سپرده کارتی یافت نشد." fontFamily={VazirFont.thin} />
        )}
      </InfoSheet>
      <InfoSheet sheet={branch} title="شعبه">
        <Details
          fontSize={FontSize.small}
          details={[
            { name: 'نام شعبه', value: deposit.branch?.name || '-' },
            { name: 'کد شعبه', value: String(deposit.branch?.code ?? '-') },
          ]}
        />
      </InfoSheet>
      <TitleSheet sheet={rename} id={deposit.id} title={title} onRenamed={onRenamed} />
    </>
  );
};
