import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Modal } from '@/components';
import { IS_IOS } from '@/core/constants/device';
import { Colors } from '@/theme/colors';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { Buttons, haveButtons } from './Buttons';
import { ClosePage } from './ClosePage';
import { Content } from './Content';
import { rememberCancelled, rememberSeen } from './seenPages';
import type { LandingPage } from './types';
import { useLandingPage } from './useLandingPage';

const TALLEST_PERCENT = 90;

/** An announcement as a dialog in the middle of the screen. */
export const LandingPopup = ({ page }: { page: LandingPage }) => {
  const [isVisible, setIsVisible] = useState(true);
  const hide = () => setIsVisible(false);
  // The dialog grows beyond the height that the bank has set if the text needs it.
  const minHeight = `${Math.min(parseFloat(page.modal?.snapPoint?.[0] ?? '50%'), TALLEST_PERCENT)}%` as const;
  const { animation, isAnimationDue, pictureHeight, follow, logSubmit } = useLandingPage(page, hide);
  // A picture without a height of its own, or without text, fills the space that is left.
  const mediaStyle = pictureHeight && (page.title || page.body) ? { height: pictureHeight } : styles.rest;

  const submit = () => {
    logSubmit();
    return follow();
  };
  const cancel = () => {
    hide();
    rememberCancelled(page.id);
  };
  const close = () => {
    hide();
    rememberSeen(page.id);
  };

  return (
    <Modal
      accessibilityLabel={page.title || undefined}
      modalVisible={isVisible}
      blurEffect={IS_IOS}
      animationType="fade"
      content={
        <View testID="landing-popup" style={[styles.card, { minHeight }]}>
          <ScrollView tabIndex={0} contentContainerStyle={styles.grow}>
            <Content
              landingPageResponse={page}
              lottieFile={animation}
              {...{ isAnimationDue, mediaStyle }}
              style={styles.grow}
            />
          </ScrollView>
          {haveButtons(page) ? (
            <Buttons landingPageResponse={page} onSubmit={submit} close={cancel} style={styles.buttons} />
          ) : (
            <ClosePage onPress={close} />
          )}
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxHeight: `${TALLEST_PERCENT}%`,
    borderRadius: ROUND.medium,
    overflow: 'hidden',
    backgroundColor: Colors.light,
  },
  grow: { flexGrow: 1 },
  rest: { flex: 1, minHeight: 120 },
  buttons: { paddingTop: SPACE_AROUND.medium },
});
