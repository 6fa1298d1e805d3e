import { StyleSheet, View } from 'react-native';
import { CustomText, Press, ScreenLayout } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { LandingPageModal } from '@/features/landing';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { WidgetGrid } from './grid/WidgetGrid';
import { NumberNotice } from './notices/NumberNotice';
import { ReferralNotice } from './notices/ReferralNotice';

const arrange = () => {
  navigate(ROUTE_NAMES.sortWidget);
  generatingAnalyticEvent(eventNames.editWidgets);
};

/** From the bank's news down to the customer's widgets. */
export const HomeTemplate = ({ onRefresh }: { onRefresh: () => void }) => (
  <ScreenLayout onRefresh={onRefresh}>
    <View style={styles.page}>
      <LandingPageModal />
      <NumberNotice />
      <ReferralNotice />
      <WidgetGrid />
      <Press onPress={arrange} style={Common.editButton} pressedStyle={styles.pressed}>
        <CustomText textMessage="ویرایش چیدمان ویجت‌ها" color={Colors.lightDark} fontSize={FontSize.xSmall} />
      </Press>
    </View>
  </ScreenLayout>
);

const styles = StyleSheet.create({
  page: { gap: SPACE_AROUND.medium },
  pressed: { backgroundColor: Colors.shadow, opacity: 0.9 },
});
