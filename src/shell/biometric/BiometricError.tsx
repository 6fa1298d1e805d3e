import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { CustomImage, CustomText, TitledSheet } from '@/components';
import type { SheetHandle } from '@/components/sheet/types';
import { session } from '@/core/session';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { DeactivateBiometric } from '@/features/usersettings';
import { SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Opening } from '../SheetOnEvent';

const PICTURE = 138;

/** Offers to switch off biometric checks when the customer's fingerprint isn't recognised. */
export default function BiometricError({ opening }: { opening: Opening<boolean> }) {
  const failures = useAppSelector((state) => state.app.biometricErrorCounter);
  const sheet = useRef<SheetHandle>(null);
  const subtitle = `اثر انگشت شما برای ${failures} مرتبه متوالی تشخیص داده نشده است.`;

  const show = useEffectEvent(() => {
    // Before the sign-in it may be somebody else whose check fails, and they must not change the customer's settings.
    if (session.isOpen()) sheet.current?.present();
    else showToast('خطای حسگر زیستی', subtitle);
  });
  useEffect(() => {
    if (opening.payload) show();
    else sheet.current?.dismiss();
  }, [opening]);

  return (
    <TitledSheet ref={sheet} title="غیر فعال سازی حسگر اثر انگشت" subtitle={subtitle} snapPoints={[500]}>
      <CustomImage source={Images.disableFingerPrint} width={PICTURE} height={PICTURE} style={styles.picture} />
      <CustomText
        {...SmallPrint}
        textMessage="کاربر گرامی درصورتیکه ورود شما از طریق اثرانگشت به هر دلیلی دچار مشکل شده است، برای غیرفعال سازی آن می‌توانید از طریق تنظیمات گوشی خود و یا دکمه زیر اقدام نمایید."
        textStyle={styles.text}
        style={styles.description}
      />
      <DeactivateBiometric
        description="غیر فعال سازی حسگر اثر انگشت"
        toastDesc="حسگر زیستی با موفقیت غیر فعال شد.لطفا فرآیند را تکرار کنید."
        disableOtp
      />
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  text: { lineHeight: 22 },
  description: { marginBottom: SPACE_AROUND.medium },
});
