import { StyleSheet, View } from 'react-native';
import { Bar, CustomImage, CustomText, ErrorWidgetContainer, Press } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint, VazirFont } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import type { CardContent } from './contents';

export const StatusCard = ({ content, onPress }: { content: CardContent | undefined; onPress: () => void }) => {
  const nationalCode = useAppSelector((state) => state.user.nationalCode || state.user.foreignId);
  const phoneNumber = useAppSelector((state) => state.user.phoneNumber);
  const { image, title, subtitle, buttonLabel } = content ?? {};
  return (
    <Press onPress={onPress} style={[Common.cardContainer, styles.card]}>
      {image && <CustomImage source={Images[image]} width="100%" height={160} />}
      {title && <CustomText textMessage={title} fontSize={FontSize.medium} centred />}
      {subtitle && <CustomText textMessage={subtitle} fontSize={FontSize.xSmall} centred />}
      <CustomText
        {...SmallPrint}
        textMessage={`شما با کد ملی ${nationalCode ?? ''} و شماره موبایل ${phoneNumber} عملیات افتتاح حساب قرض‌الحسنه پس‌انداز غیرحضوری را انجام می‌دهید.`}
        centred
      />
      {buttonLabel && <CustomText textMessage={buttonLabel} color={Colors.secondary} fontFamily={VazirFont.bold} />}
    </Press>
  );
};

export const StatusCardSkeleton = () => (
  <View style={[Common.cardContainer, styles.card]}>
    <Bar width={150} height={150} />
    <Bar width={200} height={FontSize.large} />
    <Bar width={200} height={FontSize.medium} />
  </View>
);

export const StatusCardError = ({ onRetry }: { onRetry: () => void }) => (
  <ErrorWidgetContainer missing="وضعیت افتتاح حساب" getData={onRetry} style={styles.card} />
);

const styles = StyleSheet.create({
  card: {
    minHeight: 420,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE_AROUND.medium,
    paddingBottom: SPACE_AROUND.medium,
  },
});
