import { useState } from 'react';
import { HotBar, type SheetHandle } from '@/components';
import { REFERRAL_CODE } from '@/core/constants/storageKeys';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { ReferralApi, referralChanged, ReferralCodeModal } from '@/features/usersettings';

/** Lets new customers say who has invited them. Hidden once the bank knows. */
export const ReferralNotice = () => {
  const dispatch = useAppDispatch();
  const canRefer = useAppSelector((state) => state.user.referralCodeObj?.canRefer);
  const isInDoubt = useAppSelector((state) => state.user.isInDoubt);
  const { referralTitle, referralSubTitle } = useAppSelector((state) => state.app.referralCodeMessage);
  const [sheet, setSheet] = useState<SheetHandle>();
  if (!canRefer) return null;

  const decline = async () => {
    await ReferralApi.noReferralCode();
    await dispatch(referralChanged({ canRefer: false }));
  };
  return (
    <>
      {/* The sheet stays mounted: the code that was typed there may have to be sent again. */}
      {!isInDoubt && (
        <HotBar
          iconName="Gift"
          title={referralTitle}
          description={referralSubTitle}
          pressable
          onPress={() => sheet?.present()}
          checkDay
          timeKey={REFERRAL_CODE}
          tourElementName="referralCode"
        />
      )}
      <ReferralCodeModal setModalRef={setSheet} closeReferralCode={() => sheet?.dismiss()} onCancel={decline} />
    </>
  );
};
