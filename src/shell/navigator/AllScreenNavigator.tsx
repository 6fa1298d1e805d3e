import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CONFIG_VIEW_SLIDER } from '@/core/constants/storageKeys';
import { useAppSelector } from '@/core/statestore/store';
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
  const isSeen = useAppSelector((state) => state.app.sliderIsViewed);
  const [navigator, setNavigator] = useState<'slider' | 'root'>();

  useEffect(() => {
    // A device that keeps no records must not hold anybody in the introduction.
    const choose = async () => {
      if ((await isKnown()) || isSeen) return setNavigator('root');
      // Until it is there, our name stays.
      await SliderScreen.prepare();
      setNavigator('slider');
    };
    void choose();
  }, [isSeen]);

  if (navigator === 'root') return <RootStack />;
  if (navigator === 'slider') return <SliderStack />;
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
