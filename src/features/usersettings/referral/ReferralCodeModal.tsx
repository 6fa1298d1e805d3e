/*
 * Puts EnterReferralCode in a sheet and gives it two actions, save and decline. Both wait for
 * changeUser and then close the sheet; if it rejects, the sheet stays open and the form reports
 * the error.
 */
import { TitledSheet, type SheetHandle } from '@/components';
import { useAppDispatch } from '@/core/statestore/store';
import { changeUser } from '@/core/statestore/user/changeUser';
import type { UserState } from '@/core/statestore/user/reducer';
import { showToast } from '@/core/toast';
import { EnterReferralCode } from './EnterReferralCode';
import { ReferralApi } from './ReferralApi';
import { referralChanged } from './referralChanged';

interface Props {
  setModalRef: (handle: SheetHandle) => void;
  closeReferralCode: () => void;
  /** Tells the bank that nobody has invited the customer. Then the sheet closes. */
  onCancel: () => Promise<void>;
}

/**
 * A record without referralCodeObj counts as settled too. Both answers, a code or none, are meant
 * to end in this same state.
 */
const isSettled = ({ referralCodeObj }: UserState) => !referralCodeObj?.canRefer;

/** Asks a new customer who has invited them. */
export const ReferralCodeModal = ({ setModalRef, closeReferralCode, onCancel }: Props) => {
  const dispatch = useAppDispatch();
  const save = async (referCode: string) => {
    const answer = await dispatch(changeUser(ReferralApi.savePromotionKey({ referCode }), isSettled));
    // Not awaited: canRefer becomes false in the store at once, and the sheet needn't wait for the
    // record to reload.
    if (answer) void dispatch(referralChanged({ canRefer: false }));
    closeReferralCode();
    showToast('کد معرف شما با موفقیت ثبت شد.', '', 'info');
  };
  const decline = async () => {
    await dispatch(changeUser(onCancel(), isSettled));
    closeReferralCode();
  };
  return (
    <TitledSheet snapPoints={['80%']} stays accessibilityLabel="کد معرف" getRef={setModalRef}>
      <EnterReferralCode onSubmit={save} onCancel={decline} />
    </TitledSheet>
  );
};
