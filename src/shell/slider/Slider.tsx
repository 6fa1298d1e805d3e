/*
 * Lays a pager of texts over one long animation, with dots and a way out beneath. When the pager
 * selects a page, the matching frames are played and the page index is updated, which decides
 * whose texts are rendered and whether the foot has a button. The pager and the dots share one
 * animated position, and a press on a dot goes through the pager's handle. The foot's button and
 * the one on the last page run the same locked function, which ends the introduction.
 */
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Lottie, TextButton } from '@/components';
import { DarkStatusBar } from '@/components/frame/DarkStatusBar';
import type { LottiePlayer } from '@/components/lottie/types';
import { Pager, type PagerHandle } from '@/components/pager/Pager';
import { Pagination } from '@/components/pager/Pagination';
import { CONFIG_VIEW_SLIDER } from '@/core/constants/storageKeys';
import { getSliderIsViewed } from '@/core/statestore/app/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { storeData } from '@/core/storage/records';
import { startSignInAfresh } from '@/core/storage/signIn';
import { useLocked } from '@/core/hooks/useLocked';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { Items, TEXTS_HEIGHT } from './Items';
import { SLIDES } from './slides';
import { stretch } from './stretch';

/** The introduction that a new customer sees before the first sign-in. */
export default function Slider() {
  const dispatch = useAppDispatch();
  const top = useAppSelector((state) => state.app.top);
  const bottom = useAppSelector((state) => state.app.bottom);
  const [currentpage, setCurrentPage] = useState(0);
  // The initialiser runs once, so the pager and the dots keep the same value across renders.
  const [position] = useState(() => new Animated.Value(0));
  const player = useRef<LottiePlayer>(undefined);
  const pager = useRef<PagerHandle>(undefined);

  // Going from page 1 to 2 plays frames 85 to 189, and going back plays 189 to 85. Until the
  // player has handed over its handle, nothing is played.
  const play = (left: number, opened: number) => {
    const { from, to } = stretch(left, opened);
    player.current?.play(from, to);
  };
  const select = (page: number) => {
    // `currentpage` is still the page being left here, because the new state only arrives with the
    // next render. The stretch needs both pages to know its direction.
    play(currentpage, page);
    setCurrentPage(page);
  };

  // The records are stored first, because they are read as soon as the flag changes.
  const enter = useLocked(async () => {
    // If either of the two writes fails, the dispatch is not reached and the flag stays as it was.
    await storeData(CONFIG_VIEW_SLIDER, { viewedSlider: true });
    await startSignInAfresh();
    dispatch(getSliderIsViewed(true));
  });

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + SPACE_AROUND.xSmall }]}>
      <DarkStatusBar />
      <View style={styles.pages}>
        <Lottie
          source={Animations.onBoarding}
          getRef={(handle) => {
            // The handle has to be stored first, because `play` reads it from the ref. The first
            // page is open without having been selected, so its frames, 0 to 66, are started here.
            player.current = handle;
            play(0, 0);
          }}
          style={styles.picture}
          lottieStyle={styles.drawing}
        />
        <Pager
          position={position}
          onPageSelected={select}
          getRef={(handle) => {
            pager.current = handle;
          }}
          style={StyleSheet.absoluteFill}
        >
          {SLIDES.map((slide) => (
            <Items key={slide.key} slide={slide} currentpage={currentpage} onEnter={enter} />
          ))}
        </Pager>
      </View>
      <Pagination
        numberOfSlides={SLIDES.length}
        position={position}
        onPress={(page) => pager.current?.setPage(page)}
        style={styles.dots}
      />
      <View style={styles.foot}>
        {/* The last page has a button of its own. */}
        {currentpage < SLIDES.length - 1 && (
          <TextButton label="ورود به تاورو" hasIcon={false} onPress={enter} style={styles.skip} />
        )}
      </View>
    </View>
  );
}

/**
 * The picture's bottom margin equals the texts' minimum height, so the drawing ends where the
 * texts begin. The foot is as high as its button, so the layout above doesn't move when the button
 * is missing on the last page.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.light },
  pages: { flex: 1 },
  picture: { flex: 1, marginBottom: TEXTS_HEIGHT },
  drawing: { width: '100%', height: '100%' },
  // Keeps the dots above the touch area of the button below, which is larger than the button.
  dots: { zIndex: 1 },
  foot: { minHeight: 44 },
  skip: { alignSelf: 'center', minHeight: 44, paddingHorizontal: SPACE_AROUND.large },
});
