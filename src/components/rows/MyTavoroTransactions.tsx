import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Avatar } from '@/components/image/Avatar';
import { MoneyUnit } from '@/components/money/MoneyUnit';
import { CustomText } from '@/components/text/CustomText';
import { TRANSACTIONS_STATE, TransactionsStatus } from '@/core/constants/transactions';
import { TRANSFER_TYPE } from '@/core/constants/transfers';
import { navigate } from '@/core/navigation/navigation';
import type { InAppTransferRow } from '@/core/types/transaction';
import { fromNow } from '@/core/util/dates';
import { pastOutcomeOf } from '@/core/util/outcome';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { Line, Row } from './Row';
import { isGiftCode } from './transactionRow';

interface Props {
  item: InAppTransferRow;
  /** For the widget on Home: a press opens the history, and the row has no margins of its own. */
  type?: 'widget';
}

const LONGEST_NAME = 25;

const WITHOUT_DETAILS: readonly (string | undefined)[] = [
  TRANSFER_TYPE.package,
  TRANSFER_TYPE.purchaseDigitalRial,
  TRANSFER_TYPE.rialTransfer,
  TRANSFER_TYPE.rialSell,
  TRANSFER_TYPE.rialPurchase,
  TRANSFER_TYPE.rialBuy,
];

const ICONS = { ...TransactionsStatus, UNKNOWN: 'Warning' };

const openHistory = () => navigate('tavoroTransactions');

const openDetails = ({ receiptReference, status, type }: InAppTransferRow) =>
  navigate('transactionDetails', {
    balance: null,
    referenceKey: receiptReference,
    status,
    title: type?.desc,
    isTavoro: true,
  });

const small = { color: Colors.lightDark, fontFamily: VazirFont.thin, fontSize: FontSize.xxSmall };

/** One transfer or payment that was made in the app. */
export const MyTavoroTransactions = memo(({ item, type }: Props) => {
  const { code, desc } = item.type ?? {};
  const { avatarId, fullName } = item.destination ?? {};
  const outcome = pastOutcomeOf(item.status);
  const inHistory = WITHOUT_DETAILS.includes(code) ? undefined : () => openDetails(item);
  return (
    <Row
      flush={type === 'widget'}
      onPress={type === 'widget' ? openHistory : inHistory}
      icon={
        <View role="img" aria-label={TRANSACTIONS_STATE[outcome].title} style={styles.marks}>
          <Avatar avatarId={avatarId} size={20} svgSize={20} color={Colors.lightDark} backgroundColor="transparent" />
          <Svg name={ICONS[outcome]} size={14} />
        </View>
      }
    >
      <Line end={<MoneyUnit money={item.amount} />}>
        <Svg name={isGiftCode(code) ? 'GiftFill' : 'TavoroTag'} height={12} fill={Colors.button} style={styles.tag} />
        <CustomText textMessage={desc} fontSize={FontSize.xSmall} style={styles.shrinks} />
      </Line>
      <Line end={<CustomText {...small} textMessage={fromNow(item.transactionDate)} />}>
        {!!fullName && (
          <CustomText
            {...small}
            textMessage={`انتقال به ${haveEllipsizeEffect(fullName, LONGEST_NAME)}`}
            style={styles.shrinks}
          />
        )}
      </Line>
    </Row>
  );
});

const styles = StyleSheet.create({
  marks: { alignItems: 'center', gap: INNER_CARD_SPACE.xxxSmall },
  tag: { marginEnd: INNER_CARD_SPACE.xxxSmall },
  shrinks: { flexShrink: 1 },
});
