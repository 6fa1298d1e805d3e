import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PageTabs, SignaturePad, TakePic } from '@/components';
import { useElapsed } from '@/core/hooks/useElapsed';
import { showToast } from '@/core/toast';
import { detectMimeType } from '@/core/util/uploads';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { DrawnSignature } from '../types';
import { CapturePage } from './CapturePage';
import { PHOTO_QUESTION, useCapture, type CaptureStepProps } from './useCapture';

const TABS = [
  { key: 'signature', title: 'کشیدن امضا' },
  { key: 'picture', title: 'گرفتن عکس' },
];

/** The pad appears after this time, when the sheet and the camera of the previous step have closed. */
const NOT_READY_MS = 1000;

function drawnSignature(uri: string): DrawnSignature {
  const fileBase64 = uri.slice(uri.indexOf(',') + 1);
  return { uri, fileBase64, type: detectMimeType(fileBase64) ?? 'image/png' };
}

/** The signature, drawn on the screen or photographed on paper. */
export const TakeSignature = ({ info, description, onPress }: CaptureStepProps) => {
  const [index, setIndex] = useState(0);
  const { activeCamera, review, confirmation } = useCapture(PHOTO_QUESTION, onPress);
  const isReady = useElapsed(NOT_READY_MS);
  const isDrawing = index === 0;

  if (!isReady) return <CapturePage info={info} />;
  return (
    <CapturePage info={info}>
      <PageTabs tabs={TABS} index={index} onIndexChange={setIndex} style={styles.tabs} />
      {/* Hidden, not unmounted: the drawing is kept while the other tab is open. */}
      <SignaturePad
        onOK={(picture) => review(drawnSignature(picture))}
        onEmpty={() => showToast('خطا در اطلاعات', 'ابتدا امضای خود را در کادر سفید بکشید.')}
        style={isDrawing ? styles.pad : styles.hidden}
      />
      {!isDrawing && (
        <TakePic
          activeCamera={activeCamera}
          description={description}
          hasRectangle={false}
          onPress={(_form, photo) => review(photo)}
        />
      )}
      {confirmation}
    </CapturePage>
  );
};

const styles = StyleSheet.create({
  tabs: { marginHorizontal: SPACE_AROUND.medium, borderRadius: ROUND.medium, overflow: 'hidden' },
  pad: { marginHorizontal: SPACE_AROUND.medium },
  hidden: { display: 'none' },
});
