/*
 * Shows TopTabs inside a navigation container of its own, once with second lines set by the pages
 * and once with lines passed in from outside, together with a back arrow.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { EmptyScreen } from '@/components/empty/EmptyScreen';
import { NO_LINKS } from '@/core/navigation/noLinks';
import { getHeaderHeight } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { barHeight } from '@/theme/sizes';
import { TopTabs, type TopTabProps } from './TopTabs';

const Sent = ({ navigation }: TopTabProps) => {
  // MyTabBar reads this parameter as the tab's second line, but only while it gets no `activeTab`.
  useEffect(() => navigation.setParams({ active: 'مجموع ۱۲ هدیه' }), [navigation]);
  return <EmptyScreen message="هدیه‌های ارسالی" />;
};
/**
 * Sets no line, so the bar shows a blank one and the titles stay level.
 */
const Received = () => <EmptyScreen message="هدیه‌های دریافتی" />;

const tabs = [
  { name: 'sent', label: 'ارسالی', screen: Sent },
  { name: 'received', label: 'دریافتی', screen: Received },
];

const Page = (props: Omit<Parameters<typeof TopTabs>[0], 'tabs'>) => {
  const dispatch = useAppDispatch();
  // MyTabBar takes its height from the store, so a header height is dispatched here. `void` keeps
  // the result from reaching React as a cleanup function.
  useEffect(() => void dispatch(getHeaderHeight(barHeight(0))), [dispatch]);
  return (
    <View style={{ height: 360 }}>
      <NavigationContainer direction="rtl" linking={NO_LINKS}>
        <TopTabs tabs={tabs} {...props} />
      </NavigationContainer>
    </View>
  );
};

export const states = {
  'own lines': () => <Page />,
  'with a way back': () => <Page hasBack activeTab={{ sent: 'مجموع ۴ هدیه', received: 'هدیه‌ای نیست' }} />,
};
