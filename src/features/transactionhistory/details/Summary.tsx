import { StyleSheet, View } from 'react-native';
import {
  CustomImage,
  CustomText,
  HorizontalMenu,
  TourGuideAuxiliaryStep,
  TourGuideElements,
  type ActionItem,
} from '@/components';
import { readableOn } from '@/core/util/colors';
import { stateOf } from '@/core/util/outcome';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { Amount } from '../receipt/Amount';
import { Tracking } from '../receipt/Tracking';
import type { TransactionDetail } from '../types';

interface Props {
  record: TransactionDetail;
  status: string | undefined;
  menus: readonly ActionItem[];
}

/** The status, amount and date of a transaction, with its actions. */
export const Summary = ({ record, status, menus }: Props) => {
  const state = stateOf(status);
  const tone = readableOn(Colors.light, Colors[state.color]);
  // The amount is green only if the money has moved.
  const amountColor = { primary: Colors.primary, gold: tone, danger: Colors.dark }[state.color];
  return (
    <View>
      <TourGuideAuxiliaryStep elementName={TourGuideElements.transactionDetails.details}>
        <View>
          <View style={[Common.rowDirection, styles.top]}>
            <View style={styles.status}>
              <CustomImage source={Images[state.image]} width={24} height={24} />
              <CustomText textMessage={state.title} color={tone} />
            </View>
            <View style={styles.amount}>
              <CustomText {...SmallPrint} textMessage="مبلغ تراکنش" />
              <Amount record={record} color={amountColor} fontSize={FontSize.large} />
            </View>
          </View>
          <Tracking
            transactionDate={record.transactionDate}
            originKey={record.originKey}
            terminalNumber={record.terminalNumber}
          />
        </View>
      </TourGuideAuxiliaryStep>
      {menus.length > 0 && (
        <View style={styles.fullWidth}>
          <HorizontalMenu menus={menus} color={Colors.secondary} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  top: { flexWrap: 'wrap', paddingTop: SPACE_AROUND.medium },
  status: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xSmall },
  amount: { flexGrow: 1, alignItems: 'flex-end' },
  fullWidth: { marginHorizontal: -SPACE_AROUND.large },
});
