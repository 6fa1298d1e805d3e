import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bar, CustomText, EditButton, MoneyUnit } from '@/components';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { getGoalWidgetsData } from '@/core/statestore/goal/actions';
import { useAppDispatch } from '@/core/statestore/store';
import type { SavingsGoal } from '@/core/types/widget';
import { isAmount } from '@/core/util/money';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { WidgetLayout, type WidgetContent } from '../../frame/WidgetLayout';
import { percentSaved } from './percentSaved';

const Goal = ({ goal, isLast }: { goal: SavingsGoal; isLast: boolean }) => {
  const { title, totalPrice, savedPrice } = goal;
  const percent = percentSaved(goal);
  return (
    <View style={[styles.goal, !isLast && styles.divided]}>
      <View style={styles.heading}>
        <CustomText textMessage={title} style={styles.title} />
        {isAmount(totalPrice) && <MoneyUnit money={totalPrice} />}
      </View>
      <View
        role="progressbar"
        aria-label={title}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
        style={styles.track}
      >
        <LinearGradient
          colors={['#ffc756', '#ffa626']}
          start={{ x: 1, y: 1 }}
          end={{ x: 0, y: 0 }}
          style={[styles.fill, { width: `${percent}%` }]}
        />
      </View>
      {isAmount(savedPrice) && (
        // The label ends where the filled part of the bar ends, or further on if that part is shorter than the label.
        <View style={[styles.underFill, { minWidth: `${percent}%` }]}>
          <MoneyUnit
            money={savedPrice}
            moneyFontFamily={IranSans.medium}
            moneyFontSize={FontSize.xxSmall}
            unitFontSize={FontSize.xxSmall}
            style={styles.saved}
          />
        </View>
      )}
    </View>
  );
};

export const GoalWidgetTemplate = ({ data }: WidgetContent<SavingsGoal[]>) => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(getGoalWidgetsData(data)), [data, dispatch]);

  const goals = recordsIn(data);
  return (
    <View style={[Common.cardContainer, styles.card]}>
      {goals.map((goal, index) => (
        <Goal key={index} goal={goal} isLast={index === goals.length - 1} />
      ))}
      <View style={Common.rowDirection}>
        <CustomText {...SmallPrint} textMessage="همه هدف‌ها" />
        <EditButton />
      </View>
    </View>
  );
};

const GoalSkeleton = () => (
  <View style={[Common.cardContainer, styles.waiting]}>
    <View style={Common.editBar}>
      <Bar width={152} height={16} />
      <Bar width={104} height={8} />
    </View>
    <Bar width="100%" height={8} />
  </View>
);

/** The customer's savings goals, with their progress. */
export const GoalWidget = () => (
  <WidgetLayout type={WIDGETS_TYPES.GOAL} Content={GoalWidgetTemplate} Skeleton={GoalSkeleton} />
);

const styles = StyleSheet.create({
  card: { gap: INNER_CARD_SPACE.medium, paddingBottom: INNER_CARD_SPACE.medium },
  goal: { gap: INNER_CARD_SPACE.xSmall },
  divided: { paddingBottom: INNER_CARD_SPACE.medium, borderBottomWidth: 1, borderBottomColor: Colors.background },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: INNER_CARD_SPACE.xSmall },
  title: { flex: 1 },
  track: { flexDirection: 'row', height: 5, borderRadius: 2.5, backgroundColor: '#fff7e7' },
  fill: { borderRadius: 2.5 },
  underFill: { alignSelf: 'flex-start', alignItems: 'flex-end' },
  saved: { paddingHorizontal: INNER_CARD_SPACE.xSmall, borderRadius: ROUND.medium, backgroundColor: Colors.background },
  // As high as one goal.
  waiting: {
    minHeight: 115,
    gap: INNER_CARD_SPACE.small,
    paddingTop: INNER_CARD_SPACE.large,
    paddingBottom: INNER_CARD_SPACE.large,
  },
});
