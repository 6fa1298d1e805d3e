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

/** An announcement in the middle of the screen. */
export const LandingPopup = ({ page }: { page: LandingPage }) => {
  const [isVisible, setIsVisible] = useState(true);
  const hide = () => setIsVisible(false);
  const height = `${parseFloat(page.modal?.snapPoint?.[0] ?? '50%')}%` as const;
  const { animation, pictureHeight, follow, logSubmit } = useLandingPage(page, height, hide);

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
        <View testID="landing-popup" style={[styles.card, { height }]}>
          {page.title || page.body ? (
            <ScrollView tabIndex={0} style={styles.words}>
              <Content landingPageResponse={page} lottieFile={animation} mediaStyle={{ height: pictureHeight }} />
            </ScrollView>
          ) : (
            <Content landingPageResponse={page} lottieFile={animation} mediaStyle={styles.fill} style={styles.fill} />
          )}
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
    // Whatever height the bank names, the buttons are in sight.
    minHeight: 160,
    maxHeight: '90%',
    borderRadius: ROUND.medium,
    overflow: 'hidden',
    backgroundColor: Colors.light,
  },
  // The dialog gives it the focus, so that keys scroll it.
  words: { ...({ outlineStyle: 'none' } as object) },
  fill: { flex: 1 },
  buttons: { paddingTop: SPACE_AROUND.medium },
});
