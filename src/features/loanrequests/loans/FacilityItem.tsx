import { StyleSheet, View } from 'react-native';
import { CustomText, LocalTag, MoneyUnit, Press, Svg } from '@/components';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans, SmallPrint, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import type { Loan } from '../loanTypes';
import { statusOf, titleOf } from './loan';

const TITLE_LENGTH = 15;
const QUIET = { ...SmallPrint, color: Colors.lightDark };

export const FacilityItem = ({ facility, showDetail }: { facility: Loan; showDetail: (loan: Loan) => void }) => {
  const { customerName, payableAmount, totalInstallmentsNo } = facility.loanDetail ?? {};
  const status = statusOf(facility);
  return (
    <Press onPress={() => showDetail(facility)} style={[Common.cardContainer, styles.card]}>
      <Svg name="Facility" size={30} color={Colors.primary} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <CustomText
            textMessage={haveEllipsizeEffect(titleOf(facility), TITLE_LENGTH)}
            color={Colors.primary}
            fontFamily={VazirFont.bold}
          />
          <View style={styles.end}>
            <CustomText textMessage="مانده" {...QUIET} />
            <MoneyUnit money={payableAmount} />
          </View>
        </View>
        <View style={styles.line}>
          <CustomText
            textMessage={String(facility.loanId ?? '')}
            fontFamily={IranSans.medium}
            fontSize={FontSize.xSmall}
          />
          <View style={styles.end}>
            <CustomText textMessage={`${totalInstallmentsNo || 0} ماهه`} {...QUIET} />
            <Svg name="Calender" size={16} color={Colors.lightDark} />
          </View>
        </View>
        <View style={styles.line}>
          <CustomText textMessage={customerName} {...QUIET} style={styles.name} />
          {status && <LocalTag label={status.name} color={status.color} fontSize={FontSize.xxSmall} />}
        </View>
      </View>
    </Press>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: INNER_CARD_SPACE.medium, paddingBottom: INNER_CARD_SPACE.medium },
  lines: { flex: 1, gap: INNER_CARD_SPACE.xxSmall },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: INNER_CARD_SPACE.xSmall },
  end: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall, marginStart: 'auto' },
  name: { flex: 1 },
});
