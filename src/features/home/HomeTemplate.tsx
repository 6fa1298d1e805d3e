/*
 * Lays out the home page: the landing modal, a notice about the customer's mobile number, the grid
 * of widgets and a button for arranging them. The page leaves refreshing to its parent through
 * onRefresh, while the notice takes its condition and its texts from the store.
 */
import { StyleSheet, View } from 'react-native';
import { IsAllowed } from '@/components/allowed/IsAllowed';
import { HotBar } from '@/components/banner/HotBar';
import { ScreenLayout } from '@/components/frame/ScreenLayout';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { CHANGE_NUMBER } from '@/core/constants/storageKeys';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { LandingPageModal } from '@/features/landing';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { WidgetGrid } from './grid/WidgetGrid';

/**
 * Needs no props or state, so it stands outside the component and stays the same function at each
 * render.
 */
const arrange = () => {
  navigate(ROUTE_NAMES.sortWidget);
  generatingAnalyticEvent(eventNames.editWidgets);
};

/** Asks whose mobile number isn't registered in their own name to change it. */
const NumberNotice = () => {
  // Any falsy value, undefined included, lets the notice through to the permission check in
  // IsAllowed.
  const isOwnNumber = useAppSelector((state) => state.user.isPhoneNumbersSimilar);
  // Must stay above the early return: React needs the same hooks in the same order at each render.
  const { changePhoneNumberMessage, changePhoneNumberSubMessage } = useAppSelector((state) => state.app.phoneNumberMessage);
  if (isOwnNumber) return null;
  return (
    <IsAllowed mustHave={PERMISSION_KEYS.CHANGE_SHAHKAR_NUMBER}>
      <HotBar
        title={changePhoneNumberMessage}
        description={changePhoneNumberSubMessage}
        subTitle="تغییر شماره همراه"
        pressable
        checkDay
        timeKey={CHANGE_NUMBER}
      />
    </IsAllowed>
  );
};

export const HomeTemplate = ({ onRefresh }: { onRefresh: () => void }) => (
  <ScreenLayout onRefresh={onRefresh}>
    <View style={styles.page}>
      <LandingPageModal />
      <NumberNotice />
      <WidgetGrid />
      <Press onPress={arrange} style={Common.editButton} pressedStyle={styles.pressed}>
        <CustomText textMessage="ویرایش چیدمان ویجت‌ها" color={Colors.lightDark} fontSize={FontSize.xSmall} />
      </Press>
    </View>
  </ScreenLayout>
);

/**
 * The gap lies only between children that render a view, so the page has no hole where
 * NumberNotice returns null.
 */
const styles = StyleSheet.create({
  page: { gap: SPACE_AROUND.medium },
  pressed: { backgroundColor: Colors.shadow, opacity: 0.9 },
});
