import { useNavigation } from '@react-navigation/native';
import { CommonInput, CustomText, type SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { goHome } from '@/core/navigation/goHome';
import { showToast } from '@/core/toast';
import type { Card } from '@/core/types/card';
import { findTypeOfNumber } from '@/core/util/accountNumbers';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { CardsApi } from '../../api';
import { PAN_LENGTH } from '../../form/cardForm';
import { SecretsSheet } from '../../secrets/SecretsSheet';
import { useCardSecrets } from '../../secrets/useCardSecrets';
import { refreshOnceActive } from './refreshOnceActive';

/** Activates a newly issued card by its full number. */
export const ActivateCard = ({ modalRef, card }: { modalRef: SheetRef; card: Card }) => {
  const navigation = useNavigation();
  const secrets = useCardSecrets([]);

  const [activate, isSending] = useLockedRequest(async () => {
    const { pan } = secrets;
    if (!pan) return showToast('مقدار الزامی است.', 'لطفا شماره کارت را وارد کنید.');
    if (findTypeOfNumber(pan) !== 'card')
      return showToast('شماره کارت اشتباه است.', 'لطفا شماره کارت به طور صحیح وارد کنید.');
    await CardsApi.activeCard(card.id, { pan });
    showToast(
      'کارت شما با موفقیت فعال شد.',
      'برای فعال‌سازی رمز دوم به دستگاه خودپرداز بانک دوراوی مراجعه فرمایید.',
      'info',
    );
    modalRef.current?.dismiss();
    if (navigation.isFocused()) goHome();
    void refreshOnceActive();
  });

  return (
    <SecretsSheet
      modalRef={modalRef}
      title="فعال‌سازی کارت"
      subtitle="اطلاعات کارت"
      final
      buttonLabel="فعال‌سازی کارت"
      secrets={secrets}
      isSending={isSending}
      onSubmit={activate}
    >
      <CustomText
        textMessage="این کارت برای شما صادر شده است. چنانچه این کارت به دست شما رسیده است برای فعال‌سازی، شماره‌ی آن را به‌طور کامل وارد کنید."
        thin
      />
      <CommonInput
        {...secrets.field('pan')}
        label="شماره کارت"
        keyboardType="numeric"
        autoComplete="off"
        maxLength={PAN_LENGTH}
        hasIcon={false}
        hasClose
        onSubmitEditing={() => activate()}
      />
      <CustomText {...SmallPrint} textMessage="شماره ۱۶ رقمی روی کارت را وارد کنید." color={Colors.lightDark} />
    </SecretsSheet>
  );
};
