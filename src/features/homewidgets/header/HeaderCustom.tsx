import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarGround, BarRow, CustomImage, TourGuideAuxiliary, TourGuideAuxiliaryStep } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { RecordVoice } from '@/features/extraservices';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { Bell } from './Bell';
import { HeaderAvatar } from './HeaderAvatar';

/** The header of Home. */
export const HeaderCustom = memo(function HeaderCustom() {
  const inset = useAppSelector((state) => state.app.top);
  const height = useAppSelector((state) => state.app.heightHeader);
  return (
    <View style={[styles.bar, { height, paddingTop: inset }]}>
      <BarGround />
      <TourGuideAuxiliary />
      <BarRow
        start={
          <>
            <Bell />
            <RecordVoice />
          </>
        }
        end={
          <TourGuideAuxiliaryStep elementName="profile" maskOffset={16}>
            <HeaderAvatar />
          </TourGuideAuxiliaryStep>
        }
      >
        <View role="img" aria-label="تاورو">
          <CustomImage source={Images.logoWhite} width={105} height={50} style={inset > 0 && styles.logo} />
        </View>
      </BarRow>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { justifyContent: 'center', paddingHorizontal: SPACE_AROUND.medium },
  logo: { marginBottom: 10 },
});
