import { StyleSheet } from 'react-native';
import { CustomText, FormContainer, TextButton } from '@/components';
import { SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { SETTLEMENT_TYPE } from './loan';

const READY =
  'شما می‌توانید برروی این تسهیلات درخواست تسویه آنلاین ثبت کنید. این فرآیند پس از بررسی توسط کارشناسان بانک انجام خواهد پذیرفت.\nبرای تسویه لازم است سپرده شما به میزان مانده‌ی تسهیلات، موجودی قابل برداشت داشته باشد.';
const SENT = 'درخواست تسویه آنلاین تسهیلات شما در حال بررسی است.';

interface Props {
  settlementType?: string | null;
  loanSettlementRequest: () => void;
}

export const RequestLoanSettlement = ({ settlementType, loanSettlementRequest }: Props) => {
  const isReady = settlementType === SETTLEMENT_TYPE.READY_FOR_SETTLEMENT;
  if (!isReady && settlementType !== SETTLEMENT_TYPE.REQUEST_SENT) return null;
  return (
    <FormContainer style={styles.card}>
      <CustomText {...SmallPrint} textMessage={isReady ? READY : SENT} />
      {isReady && (
        <TextButton
          final
          label="درخواست تسویه آنلاین"
          onPress={loanSettlementRequest}
          icon="ArrowLeft"
          hasIcon={false}
          hasLeftIcon
          style={styles.button}
        />
      )}
    </FormContainer>
  );
};

const styles = StyleSheet.create({
  card: { gap: SPACE_AROUND.small },
  button: { alignSelf: 'flex-end' },
});
