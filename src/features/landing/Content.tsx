import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomImage, CustomText, HtmlRenderer, ScreenEffect, TextIos } from '@/components';
import { fileAddress } from '@/core/net/address';
import { useAppSelector } from '@/core/statestore/store';
import { os } from '@/platform/os';
import type { AnimationData } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { Words } from './types';

interface Props {
  landingPageResponse: Words;
  lottieFile?: AnimationData;
  /** Keeps the animation's place free while it loads, so that texts and buttons don't jump. */
  isAnimationDue?: boolean;
  /** False: on iPhones the texts move in from above instead of from the side. */
  isSlider?: boolean;
  mediaStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const ENTER_AFTER_MS = 300;

/** The picture, animation and texts of a page or of one slide. */
export const Content = ({
  landingPageResponse,
  lottieFile,
  isAnimationDue,
  isSlider,
  mediaStyle,
  contentStyle,
  style,
  children,
}: Props) => {
  const { title, body, bodyMimeType, imageUrl } = landingPageResponse;
  const fileToken = useAppSelector((state) => state.user.fileToken);
  const uri = imageUrl ? fileAddress('file', imageUrl, fileToken) : undefined;

  const plain = (text: string, look: typeof styles.title | typeof styles.body) =>
    os === 'ios' ? (
      <TextIos title={text} delay={ENTER_AFTER_MS} isSlider={isSlider} style={look} />
    ) : (
      <CustomText
        textMessage={text}
        fontFamily={look.fontFamily}
        fontSize={look.fontSize}
        textStyle={{ lineHeight: look.lineHeight }}
      />
    );

  return (
    <View style={style}>
      {(imageUrl || lottieFile || isAnimationDue) && (
        <View style={[styles.media, mediaStyle]}>
          {uri && <CustomImage source={{ uri }} width="100%" height="100%" resizeMode="cover" />}
          {lottieFile && <ScreenEffect source={lottieFile} view />}
        </View>
      )}
      {(title || body) && (
        <View style={[styles.texts, contentStyle]}>
          {title ? plain(title, styles.title) : null}
          {body && bodyMimeType === 'text/html' ? <HtmlRenderer body={body} fontFamily={VazirFont.thin} /> : null}
          {body && bodyMimeType !== 'text/html' ? plain(body, styles.body) : null}
        </View>
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  media: {
    overflow: 'hidden',
    backgroundColor: Colors.background,
    borderTopStartRadius: ROUND.medium,
    borderTopEndRadius: ROUND.medium,
  },
  texts: { gap: SPACE_AROUND.small, padding: SPACE_AROUND.medium },
  title: { fontFamily: VazirFont.medium, fontSize: FontSize.large, lineHeight: 30 },
  body: { fontFamily: VazirFont.thin, fontSize: FontSize.small, lineHeight: 24 },
});
