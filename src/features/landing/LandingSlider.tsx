import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { Pager, Pagination, type PagerHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { Content } from './Content';
import type { Slide } from './types';

interface Props {
  slides: readonly Slide[];
  imgHeight?: number;
  getRef: (pager: PagerHandle) => void;
  getCurrentSlide: (index: number) => void;
}

/** Slides side by side, with the dots of the pager over the picture. */
export const LandingSlider = ({ slides, imgHeight = 250, getRef, getCurrentSlide }: Props) => {
  const [current, setCurrent] = useState(0);
  const select = (index: number) => {
    setCurrent(index);
    getCurrentSlide(index);
  };
  const [position] = useState(() => new Animated.Value(0));
  return (
    <View style={styles.slider}>
      <Pager position={position} getRef={getRef} onPageSelected={select} style={styles.slider}>
        {slides.map((slide, index) => (
          <ScrollView key={slide.id} aria-hidden={index !== current} tabIndex={index === current ? 0 : -1}>
            <Content landingPageResponse={slide} isSlider mediaStyle={[styles.media, { height: imgHeight }]} />
          </ScrollView>
        ))}
      </Pager>
      <View style={[styles.dots, { top: imgHeight - 36 }]}>
        <Pagination
          numberOfSlides={slides.length}
          position={position}
          dotColor={Colors.lightDark}
          hasDotAnimatedStyle={false}
          style={styles.ground}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  slider: { flex: 1 },
  media: { borderTopStartRadius: 0, borderTopEndRadius: 0 },
  dots: { position: 'absolute', start: 0, end: 0, alignItems: 'center', pointerEvents: 'none' },
  ground: { padding: SPACE_AROUND.small, borderRadius: ROUND.large, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
