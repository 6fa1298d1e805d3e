import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Lottie } from '@/components/lottie/Lottie';
import type { LottiePlayer } from '@/components/lottie/types';
import { Press } from '@/components/press/Press';
import { Animations, type AnimationName } from '@/theme/animations';
import { Colors } from '@/theme/colors';

/** White animations, made for the green background of title bars and of the splash screen. */
const ON_GREEN: readonly AnimationName[] = ['notification', 'splashLoading', 'wind'];

const Played = ({ name }: { name: AnimationName }) => {
  const [player, setPlayer] = useState<LottiePlayer>();
  return (
    <Press
      onPress={() => player?.play()}
      aria-label={name}
      style={[styles.cell, ON_GREEN.includes(name) && styles.green]}
    >
      <Lottie source={Animations[name]} autoPlay getRef={setPlayer} lottieStyle={styles.animation} />
      <Text style={styles.name}>{name}</Text>
    </Press>
  );
};

export const states = {
  'played when pressed': () => (
    <ScrollView contentContainerStyle={styles.sheet}>
      {(Object.keys(Animations) as AnimationName[]).map((name) => (
        <Played key={name} name={name} />
      ))}
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 56, backgroundColor: Colors.light },
  cell: { width: '33.3%', alignItems: 'center', padding: 8 },
  animation: { width: 90, height: 90 },
  green: { backgroundColor: Colors.secondary },
  name: { fontSize: 8, color: Colors.lightDark },
});
