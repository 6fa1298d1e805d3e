import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CONFIG_VIEW_SLIDER } from '@/core/constants/storageKeys';
import { getSliderIsViewed } from '@/core/statestore/app/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { getData } from '@/core/storage/records';
import { readSignIn } from '@/core/storage/signIn';
import { Colors } from '@/theme/colors';
import { Logo } from '@/theme/icons/first';
import { SliderScreen, SliderStack } from '../slider/SliderStack';
import { RootStack } from './RootStack';

/** Whether the introduction can be left out: the customer has seen it, or has signed in on this device before. */
const isKnown = async () => {
  const seen = await getData<{ viewedSlider: boolean }>(CONFIG_VIEW_SLIDER);
  return seen?.viewedSlider === true || (await readSignIn()) !== undefined;
};

/** A new customer sees the introduction first. */
export const AllScreenNavigator = () => {
  const dispatch = useAppDispatch();
  const isSeen = useAppSelector((state) => state.app.sliderIsViewed);
  const [isNew, setNew] = useState(false);

  useEffect(() => {
    const choose = async () => {
      if (await isKnown()) return dispatch(getSliderIsViewed(true));
      // The logo stays until the introduction's code is loaded.
      await SliderScreen.prepare();
      setNew(true);
    };
    void choose();
  }, [dispatch]);

  // `isSeen` comes from the store, so the introduction can be left even if the device can't save that it was seen.
  if (isSeen) return <RootStack />;
  if (isNew) return <SliderStack />;
  // The same picture that the page or the phone shows while the app is loading.
  return (
    <View style={styles.start}>
      <Logo fill={Colors.light} />
    </View>
  );
};

const styles = StyleSheet.create({
  start: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.secondary },
});
