import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RecordVideo } from '@/components/camera/RecordVideo';
import { IS_SHORT_SCREEN } from '@/core/constants/device';
import type { FormFile } from '@/platform/files/types';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** The instructions, which end with the sentence to read aloud. */
  info: ReactNode;
  /** The safe area's inset. */
  bottom: number;
  /** If it returns something truthy, the ring is filled again for another recording. */
  onFilmed: (video: FormFile) => unknown;
  activeCamera?: boolean;
  description?: string;
}

const AIR = IS_SHORT_SCREEN ? SPACE_AROUND.xSmall : SPACE_AROUND.medium;

/**
 * Films the customer who reads a sentence aloud. The sentence, the face and the record button are visible together; on
 * a small screen the instructions scroll.
 */
export const Filming = ({ info, bottom, onFilmed, ...recorder }: Props) => {
  const words = useRef<ScrollView>(null);
  const showSentence = () => words.current?.scrollToEnd({ animated: false });
  return (
    <>
      <ScrollView
        ref={words}
        onLayout={showSentence}
        onContentSizeChange={showSentence}
        alwaysBounceVertical={false}
        style={styles.words}
        contentContainerStyle={styles.info}
      >
        {info}
      </ScrollView>
      <View style={[Common.cardContainer, styles.recorder, { marginBottom: AIR + bottom }]}>
        <RecordVideo
          {...recorder}
          onPress={(_form, video) => onFilmed(video)}
          style={IS_SHORT_SCREEN && styles.close}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  words: { flexGrow: 0, flexShrink: 1 },
  info: { padding: AIR },
  recorder: { flexGrow: 1, minHeight: IS_SHORT_SCREEN ? 212 : 270, marginHorizontal: AIR, paddingTop: AIR },
  close: { gap: 0, paddingBottom: 0 },
});
