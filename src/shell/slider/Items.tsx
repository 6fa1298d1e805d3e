import { StyleSheet, View } from 'react-native';
import { Button, CustomText } from '@/components';
import { TextIos } from '@/components/pager/TextIos';
import { os } from '@/platform/os';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Slide } from './slides';

interface Props {
  slide: Slide;
  /** Index of the visible page. The others render nothing, so that their texts are animated whenever they open. */
  currentpage: number;
  onEnter: () => unknown;
}

/** The same on every page, so that the texts begin at the same height, beneath the animation. */
export const TEXTS_HEIGHT = 120;

/** The texts on a page of the introduction. */
export const Items = ({ slide: { key, title, description }, currentpage, onEnter }: Props) => {
  if (currentpage !== key) return null;
  return (
    <View style={styles.texts}>
      {os === 'ios' ? (
        <TextIos title={title} delay={300} style={styles.title} />
      ) : (
        <CustomText role="heading" textMessage={title} fontSize={FontSize.xLarge} textStyle={styles.title} />
      )}
      {!description && <Button buttonLabel="ورود به تاورو" onSubmit={onEnter} wrapperStyle={styles.enter} />}
      {description && os === 'ios' && <TextIos title={description} delay={500} style={styles.description} />}
      {description && os !== 'ios' && <CustomText textMessage={description} thin textStyle={styles.description} />}
    </View>
  );
};

const styles = StyleSheet.create({
  texts: { marginTop: 'auto', minHeight: TEXTS_HEIGHT, gap: SPACE_AROUND.small, paddingHorizontal: SPACE_AROUND.large },
  title: {
    fontFamily: VazirFont.medium,
    fontSize: FontSize.xLarge,
    lineHeight: 32,
    color: Colors.dark,
    textAlign: 'center',
  },
  enter: { marginTop: SPACE_AROUND.medium },
  description: { fontFamily: VazirFont.thin, color: Colors.dark, lineHeight: 22, textAlign: 'center' },
});
