import { useRef } from 'react';
import {
  BranchSheet,
  CustomText,
  DetailModalSheet,
  InfoSheet,
  TitledSheet,
  bindActions,
  type SheetHandle,
  type SheetRef,
} from '@/components';
import { useFavorite } from '@/core/hooks/useFavorite';
import { useLocked } from '@/core/hooks/useLocked';
import { DEPOSIT_SECONDARY_ACTIONS } from '../actionTables';
import { DepositsApi } from '../api';
import { describeDeposit } from '../describeDeposit';
import { LinkedCard } from './LinkedCard';
import { TitleSheet } from './TitleSheet';
import type { LoadedDeposit } from './useDepositDetail';

/** The menu that the three dots open, and the sheets that it opens. */
export const MoreActions = ({ sheet, deposit, amend }: LoadedDeposit & { sheet: SheetRef }) => {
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
    if (await becomeFavorite()) amend({ favorite: !favorite });
    dismiss();
  });

  return (
    <>
      <TitledSheet
        ref={sheet}
        title={deposit.accountNumber}
        subtitle={describeDeposit(deposit)}
        index={1}
        snapPoints={['50%', '60%']}
        contentContainerStyle={{ padding: 0 }}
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
      </TitledSheet>
      <InfoSheet sheet={cards} title="کارت‌های متصل به سپرده">
        {deposit.relatedCardPan ? (
          <LinkedCard pan={deposit.relatedCardPan} owner={deposit.owner} />
        ) : (
          <CustomText textMessage="برای این سپرده کارتی یافت نشد." thin />
        )}
      </InfoSheet>
      <BranchSheet sheet={branch} branch={deposit.branch} />
      <TitleSheet sheet={rename} id={deposit.id} title={deposit.title} onRenamed={(title) => amend({ title })} />
    </>
  );
};
