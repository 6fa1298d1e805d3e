import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ActionHeader, CustomText, NewModalSheet, type SheetHandle } from '@/components';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { files } from '@/platform/files';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { MediaPreview } from '../preview/MediaPreview';
import type { Capture, Outcome } from '../types';

export interface CaptureStepProps {
  /** What the step is about. */
  info: ReactNode;
  /** Shown below the camera. */
  description: string;
  onPress: (capture: Capture) => Promise<Outcome>;
}

export const PHOTO_QUESTION = 'عکس گرفته شده مورد تایید شما است؟';

const NOT_SENT = 'ارسال انجام نشد. اتصال اینترنت را بررسی کنید و دوباره «تایید» را بزنید.';

/**
 * Shows a capture for approval and sends it. The camera runs only while the sheet is closed. If sending fails for a
 * reason other than the capture itself, the sheet stays open, so that the same capture can be sent again.
 */
export function useCapture(question: string, send: CaptureStepProps['onPress']) {
  const sheet = useRef<SheetHandle>(null);
  const [capture, setCapture] = useState<Capture>();
  const [hasFailed, setFailed] = useState(false);
  const isMounted = useIsMounted();
  /** The file that this step has to delete. Undefined while it is being sent, and once the wizard has taken it over. */
  const unsent = useRef<string>(undefined);

  const discard = () => {
    if (unsent.current) files.discard(unsent.current);
    unsent.current = undefined;
  };
  useEffect(() => discard, []);

  const review = (taken: Capture) => {
    discard();
    unsent.current = taken.uri;
    setCapture(taken);
    setFailed(false);
  };
  useEffect(() => {
    if (capture) sheet.current?.present();
  }, [capture]);

  const [save, isSaving] = useLockedRequest(async () => {
    if (!capture) return;
    setFailed(false);
    unsent.current = undefined;
    const outcome = await send(capture);
    if (outcome !== 'done') unsent.current = capture.uri;
    if (!isMounted.current) discard();
    else if (outcome === 'failed') setFailed(true);
    else sheet.current?.dismiss();
  });

  const confirmation = (
    <NewModalSheet
      ref={sheet}
      index={0}
      snapPoints={['70%']}
      scrollable
      indicator={false}
      enablePanDownToClose={false}
      pressBehavior="none"
      backHandler={!isSaving}
      accessibilityLabel={question}
      onDismiss={() => {
        discard();
        setCapture(undefined);
      }}
      headerComponent={
        <ActionHeader
          save
          saveLabel="تایید"
          loading={isSaving}
          onSave={() => void save()}
          onCancel={() => sheet.current?.dismiss()}
        />
      }
      contentContainerStyle={styles.sheet}
    >
      {hasFailed && (
        <CustomText role="alert" textMessage={NOT_SENT} color={Colors.danger} fontSize={FontSize.xSmall} centred />
      )}
      {capture && <MediaPreview item={capture} description={question} />}
    </NewModalSheet>
  );

  return { activeCamera: capture === undefined, review, confirmation };
}

const styles = StyleSheet.create({
  sheet: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
});
