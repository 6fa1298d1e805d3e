import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Commitment, PaymentLayout } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { TesmoApi } from './api';
import { Explanation } from './Explanation';
import { TITLE } from './subscription';

/** Asks customers who have never used the service to accept its rules. */
export const Rules = ({ onApproved }: { onApproved: () => void }) => {
  const [agrees, setAgrees] = useState(false);
  const [approve, isApproving] = useLockedRequest(async () => {
    await TesmoApi.tesmoApprove();
    onApproved();
  });

  return (
    <PaymentLayout
      title={TITLE}
      hasBack
      button
      buttonLabel="ادامه"
      disabled={!agrees}
      loading={isApproving}
      onPress={approve}
      contentStyle={styles.content}
    >
      <Explanation
        title="با فعال‌سازی سرویس پیامک، در لحظه از واریز، برداشت و تغییر موجودی سپرده‌های خود مطلع شوید."
        lines={['این سرویس با خرید بسته پیامکی، روی شماره موبایل شما فعال می‌شود.', 'در «ادامه» می‌توانید بسته بخرید.']}
      />
      <Commitment
        text="شرایط و ضوابط را خوانده‌ام و با آن موافقت می‌کنم."
        selected={agrees}
        showToggleButton={({ selected }) => setAgrees(selected)}
        style={styles.consent}
      />
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  consent: { margin: 0 },
});
