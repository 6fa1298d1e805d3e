import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NewModalSheet, type PagerHandle, type SheetHandle } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { IS_IOS } from '@/core/constants/device';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { Buttons, haveButtons } from './Buttons';
import { ClosePage } from './ClosePage';
import { Content } from './Content';
import { LandingSlider } from './LandingSlider';
import { rememberCancelled, rememberSeen } from './seenPages';
import type { LandingPage } from './types';
import { useLandingPage } from './useLandingPage';

const PICTURE_HEIGHT = 200;

/** An announcement in a sheet, with slides if it has any. */
export const LandingSheet = ({ page }: { page: LandingPage }) => {
  const sheet = useRef<SheetHandle>(null);
  const pager = useRef<PagerHandle>(undefined);
  const [slide, setSlide] = useState(0);
  const dismiss = () => sheet.current?.dismiss();
  const { animation, isAnimationDue, pictureHeight, follow, logSubmit } = useLandingPage(page, dismiss);
  useEffect(() => sheet.current?.present(), []);

  const slides = page.slides ?? [];
  const hasNext = slide < slides.length - 1;
  const hasWords = Boolean(page.title || page.body);
  const canAnswer = haveButtons(page);

  const submit = () => {
    logSubmit();
    if (!hasNext) return follow();
    pager.current?.setPage(slide + 1);
  };
  const cancel = () => {
    generatingAnalyticEvent(eventNames.landingCancelAction);
    dismiss();
    rememberCancelled(page.id);
  };

  return (
    <NewModalSheet
      ref={sheet}
      accessibilityLabel={page.title || undefined}
      snapPoints={page.modal?.snapPoint?.length ? page.modal.snapPoint : ['70%']}
      index={0}
      indicator={false}
      scrollable={hasWords && slides.length === 0}
      enablePanDownToClose={!canAnswer}
      backDropBlur={IS_IOS}
      footerButtons={
        canAnswer && (
          <Buttons
            landingPageResponse={page}
            onSubmit={submit}
            close={cancel}
            hasSlide={hasNext}
            style={[Common.shadow, styles.footer]}
          />
        )
      }
      onDismiss={() => !canAnswer && rememberSeen(page.id)}
    >
      {slides.length > 0 ? (
        <LandingSlider
          slides={slides}
          imgHeight={pictureHeight}
          getRef={(handle) => {
            pager.current = handle;
          }}
          getCurrentSlide={setSlide}
        />
      ) : (
        <Content
          landingPageResponse={page}
          lottieFile={animation}
          isAnimationDue={isAnimationDue}
          mediaStyle={hasWords ? styles.picture : styles.fill}
          style={!hasWords && styles.fill}
        />
      )}
      {!canAnswer && <ClosePage onPress={dismiss} />}
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  picture: { height: PICTURE_HEIGHT },
  fill: { flex: 1 },
  footer: { paddingTop: SPACE_AROUND.medium, backgroundColor: Colors.light },
});
