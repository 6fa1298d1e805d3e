import { Filming } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { useCapture, type CaptureStepProps } from '../capture/useCapture';

/** Films the applicant reading the bank's sentence. */
export const CustomRecordVideo = ({ info, description, onPress }: CaptureStepProps) => {
  const bottom = useAppSelector((state) => state.app.bottom);
  const { activeCamera, review, confirmation } = useCapture('ویدئو گرفته شده مورد تایید شما است؟', onPress);
  return (
    <>
      <Filming
        {...{ info, bottom, description, activeCamera }}
        onFilmed={(video) => {
          review(video);
          return true;
        }}
      />
      {confirmation}
    </>
  );
};
