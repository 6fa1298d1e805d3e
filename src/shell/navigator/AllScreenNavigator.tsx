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

/** Whoever has signed in before needs no introduction either. */
const isKnown = async () => {
  const seen = await getData<{ viewedSlider: boolean }>(CONFIG_VIEW_SLIDER);
  return seen?.viewedSlider === true || (await readSignIn()) !== undefined;
};

/** A new customer is shown around first. */
export const AllScreenNavigator = () => {
  const dispatch = useAppDispatch();
  const isSeen = useAppSelector((state) => state.app.sliderIsViewed);
  const [isNew, setNew] = useState(false);

  useEffect(() => {
    const choose = async () => {
      if (await isKnown()) return dispatch(getSliderIsViewed(true));
      // Until it is there, our name stays.
      await SliderScreen.prepare();
      setNew(true);
    };
    void choose();
  }, [dispatch]);

  // A device that keeps no records must not hold anybody in the introduction.
  if (isSeen) return <RootStack />;
  if (isNew) return <SliderStack />;
  // What the page or the phone shows while the app is loaded.
  return (
    <View style={styles.start}>
      <Logo fill={Colors.light} />
    </View>
  );
};

const styles = StyleSheet.create({
  start: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.secondary },
});
