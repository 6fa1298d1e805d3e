import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CustomText,
  DashDivider,
  MoneyUnit,
  TextButton,
  TourGuideAuxiliaryStep,
  TourGuideElements,
} from '@/components';
import { TRANSFER_TYPE } from '@/core/constants/transfers';
import { runRelatedAction } from '@/core/navigation/relatedAction';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { OperatorHeader } from '../receipt/Headers';
import { PartyRow } from '../receipt/PartyRow';
import type { TransactionDetail } from '../types';

const tour = TourGuideElements.transactionDetails;

/** Who has paid and who was paid, with the balance afterwards. */
export const DetailsCard = ({ record, balance }: { record: TransactionDetail; balance?: number | null }) => {
  const { source, destination } = record;
  const isTopUp = record.pureType === TRANSFER_TYPE.charge;
  if (!isTopUp && !source && !destination && !balance) return null;
  return (
    <View style={[Common.cardContainer, styles.rows]}>
      {isTopUp && (
        <View style={styles.header}>
          <OperatorHeader record={record} />
        </View>
      )}
      <PartyRow record={record} side="source" />
      {source && destination && <DashDivider />}
      <PartyRow record={record} side="destination" />
      {!!balance && (
        <View style={[Common.rowDirection, styles.underLine, styles.balance]}>
          <CustomText {...SmallPrint} textMessage="مانده پس از تراکنش" />
          <MoneyUnit money={balance} unit={record.currency} />
        </View>
      )}
    </View>
  );
};

/** The descriptions of the bank and of the customer, and below them the `tags`. */
export const DescriptionCard = ({ record, tags }: { record: TransactionDetail; tags?: ReactNode }) => {
  const { extraDescription, userDescription, extraDetails } = record;
  const words = [extraDescription, userDescription].filter(Boolean).join('\n') || record.type || record.description;
  return (
    <View style={[Common.cardContainer, styles.description]}>
      <TourGuideAuxiliaryStep elementName={tour.description}>
        <View style={styles.words}>
          <CustomText textMessage="شرح تراکنش" fontSize={FontSize.xSmall} />
          <CustomText {...SmallPrint} textMessage={words ?? ''} />
          {extraDetails && Object.values(extraDetails).some(Boolean) && (
            <TextButton
              label={extraDetails.label || 'لیست هدایا'}
              onPress={() => void runRelatedAction(extraDetails)}
              style={styles.related}
            />
          )}
        </View>
      </TourGuideAuxiliaryStep>
      {tags && (
        <TourGuideAuxiliaryStep elementName={tour.tags}>
          <View style={[styles.underLine, styles.tags]}>{tags}</View>
        </TourGuideAuxiliaryStep>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  rows: { paddingTop: 0, paddingBottom: 0 },
  header: { paddingTop: INNER_CARD_SPACE.large },
  underLine: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.shadow },
  balance: {
    flexWrap: 'wrap',
    alignContent: 'center',
    columnGap: INNER_CARD_SPACE.xSmall,
    minHeight: 50,
    paddingVertical: INNER_CARD_SPACE.xSmall,
  },
  description: { gap: INNER_CARD_SPACE.medium, paddingBottom: INNER_CARD_SPACE.large },
  words: { gap: INNER_CARD_SPACE.xxSmall },
  related: { alignSelf: 'flex-start' },
  tags: { paddingTop: INNER_CARD_SPACE.medium },
});
