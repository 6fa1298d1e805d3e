import { HotBar, IsAllowed } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { CHANGE_NUMBER } from '@/core/constants/storageKeys';
import { useAppSelector } from '@/core/statestore/store';

/** Asks customers whose mobile number isn't registered in their own name to change it. */
export const NumberNotice = () => {
  const { isPhoneNumbersSimilar: isOwnNumber, isInDoubt } = useAppSelector((state) => state.user);
  const { changePhoneNumberMessage, changePhoneNumberSubMessage } = useAppSelector(
    (state) => state.app.phoneNumberMessage,
  );
  if (isOwnNumber !== false || isInDoubt) return null;
  return (
    <IsAllowed mustHave={PERMISSION_KEYS.CHANGE_SHAHKAR_NUMBER}>
      <HotBar
        title={changePhoneNumberMessage}
        description={changePhoneNumberSubMessage}
        subTitle="تغییر شماره همراه"
        pressable
        checkDay
        timeKey={CHANGE_NUMBER}
      />
    </IsAllowed>
  );
};
