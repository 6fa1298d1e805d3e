import { useNavigation } from '@react-navigation/native';
import { CustomText, type SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import type { Card } from '@/core/types/card';
import { CardsApi } from '../../api';
import { Cvv2AndExpiryFields, SecondPinField } from '../../secrets/SecretFields';
import { SecretsSheet } from '../../secrets/SecretsSheet';
import { useCardSecrets } from '../../secrets/useCardSecrets';

/** Deactivates a card. Only the bank checks what was typed. */
export const BlockCard = ({ modalRef, card }: { modalRef: SheetRef; card: Card }) => {
  const navigation = useNavigation();
  const secrets = useCardSecrets([], { month: card.expireMonth, year: card.expireYear });

  const [block, isSending] = useLockedRequest(async () => {
    const { proof } = secrets;
    const body = { cvv2: proof.cvv2 || null, expDate: proof.expDate, pin: proof.pin || null };
    await CardsApi.blockCard(body, card.id);
    showToast('کارت شما غیرفعال شد.', undefined, 'info');
    modalRef.current?.dismiss();
    if (navigation.isFocused()) navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.cardAndDeposit });
  });

  return (
    <SecretsSheet
      modalRef={modalRef}
      title="غیرفعال‌سازی کارت"
      subtitle="اطلاعات کارت"
      final
      buttonLabel="مسدودی کارت"
      secrets={secrets}
      isSending={isSending}
      onSubmit={block}
    >
      <CustomText textMessage="با وارد کردن اطلاعات درخواستی کارت بانکی شما غیر فعال خواهد شد." thin />
      <Cvv2AndExpiryFields secrets={secrets} />
      <SecondPinField secrets={secrets} label="رمز دوم ثابت کارت" maxLength={undefined} />
    </SecretsSheet>
  );
};
