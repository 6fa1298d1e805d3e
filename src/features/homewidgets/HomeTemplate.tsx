import { memo } from 'react';
import { View } from 'react-native';
import { Boundary, GrayButton, ScreenLayout } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { LandingPageModal } from '@/features/landing';
import { Common } from '@/theme/common';
import { useAfterWidgets, useSecondRender } from './frame/useAfterWidgets';
import { MissingList } from './grid/MissingList';
import { WidgetGrid } from './grid/WidgetGrid';
import { NumberNotice } from './notices/NumberNotice';
import { OpeningNotice } from './notices/OpeningNotice';
import { ReferralNotice } from './notices/ReferralNotice';

const arrange = () => {
  navigate(ROUTE_NAMES.sortWidget);
  generatingAnalyticEvent(eventNames.editWidgets);
};

/** Comes with the last widgets. Below the first ones it would be pushed away from under the customer's finger. */
const Arrange = () => useSecondRender() && <GrayButton label="ویرایش چیدمان ویجت‌ها" onPress={arrange} />;

const News = () => <LandingPageModal isWaiting={!useAfterWidgets()} />;

/** The contents of Home, from the bank's news at the top to the customer's widgets. */
export const HomeTemplate = memo(function HomeTemplate({ onRefresh }: { onRefresh: () => void }) {
  const isListMissing = useAppSelector((state) => state.widgets.isListMissing);
  return (
    <ScreenLayout onRefresh={onRefresh}>
      <View style={Common.spaced} {...{ dataSet: { long: '' } }}>
        <News />
        <Boundary>
          <NumberNotice />
          <ReferralNotice />
          <OpeningNotice />
        </Boundary>
        {isListMissing ? <MissingList /> : <WidgetGrid />}
        {/* Saving an arrangement without the bank's list would remove all of the customer's widgets. */}
        {!isListMissing && <Arrange />}
      </View>
    </ScreenLayout>
  );
});
