import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components';
import type { ReceiptRecord } from '@/core/types/receipt';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

type Props = Pick<ReceiptRecord, 'transactionDate' | 'originKey' | 'terminalNumber' | 'payId'>;

const DAY_AND_TIME = /^(.+) - (\p{Nd}{1,2}:\p{Nd}{2})$/u;

const Line = ({ label, number }: { label: string; number?: string | null }) =>
  number ? (
    <View style={styles.line}>
      <CustomText {...SmallPrint} textMessage={label} />
      <CustomText
        textMessage={String(number)}
        fontFamily={IranSans.medium}
        fontSize={FontSize.xSmall}
        writingDirection="ltr"
        selectable
        style={styles.number}
      />
    </View>
  ) : null;

/** The date of a transaction, and the numbers by which the bank can find it. */
export const Tracking = ({ transactionDate = '', originKey, terminalNumber, payId }: Props) => {
  // The bank formats the date itself. If the format is unknown, it is shown unchanged.
  const [, day = transactionDate, time] = DAY_AND_TIME.exec(transactionDate) ?? [];
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <CustomText {...SmallPrint} textMessage={day} />
        {!!time && <CustomText {...SmallPrint} textMessage={`ساعت ${time}`} />}
      </View>
      <Line label="شماره پیگیری" number={originKey} />
      <Line label="شماره پذیرنده" number={terminalNumber} />
      <Line label="شناسه واریز" number={payId} />
    </View>
  );
};

const styles = StyleSheet.create({
  block: {
    minHeight: 65,
    justifyContent: 'center',
    gap: INNER_CARD_SPACE.xxSmall,
    paddingVertical: INNER_CARD_SPACE.medium,
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: INNER_CARD_SPACE.xSmall },
  number: { maxWidth: '100%' },
});
