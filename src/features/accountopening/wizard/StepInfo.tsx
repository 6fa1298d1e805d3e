/*
 * Shows a step's title, description and picture in a box, with either a link to the guide or the
 * sentence to read aloud below. The link and the sheet share one ref, so pressing the link
 * presents the sheet that is rendered beside the box.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Speech, StepInfoBox, TextButton, type SheetHandle } from '@/components';
import { Images } from '@/theme/images';
import type { StepDetails } from './details';
import { GuideSheet } from './GuideSheet';

interface Props {
  details: StepDetails;
  /** The sentence to read in the video. */
  speech?: string | null;
}

/** What a step is about, with the link to its guide. */
export const StepInfo = ({ details: { title, description, source, guid }, speech }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  // A guide takes precedence: `speech` is not shown for a step that has a `guid`.
  const below = () =>
    guid ? (
      <TextButton label={guid.title} hasIcon={false} onPress={() => sheet.current?.present()} style={styles.link} />
    ) : (
      <Speech text={speech ?? ''} />
    );

  return (
    <>
      <StepInfoBox title={title} description={description} source={source && Images[source]} customElement={below} />
      {guid && (
        <GuideSheet sheet={sheet} title={guid.title}>
          <guid.guidComponent />
        </GuideSheet>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
});
