/*
 * Picks the text for the box above a step: the step's own description, the bank's reason if the
 * verdict has one, or the review text for a form without card data. The filming step also gets a
 * link to the video rules and the sentence to read.
 */
import { CustomText, Press, Speech, StepInfoBox } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import type { Check } from './check';
import { REVIEW_DESCRIPTION, STEPS_DETAILS } from './steps';

interface Props {
  check: Check;
  fastAuthenticationCardDataRequired: boolean;
  speechText: string;
  openVideoRules: () => void;
}

/** The explanation of a step. Some steps have none. */
export const StepInfo = ({
  check: { step, verdict },
  fastAuthenticationCardDataRequired,
  speechText,
  openVideoRules,
}: Props) => {
  const { title, description } = STEPS_DETAILS[step];
  // This comes before the verdict is looked at, so a step without a description shows no box even
  // if there is a reason.
  if (!description) return null;
  const isReview = step === 'CONFIRMATION_FORM' && !fastAuthenticationCardDataRequired;
  // Passed on as a function, and only for the filming step.
  const guide = () => (
    <>
      <Press onPress={openVideoRules} wide style={{ alignSelf: 'flex-start' }}>
        <CustomText textMessage="قوانین ضبط ویدئو" color={Colors.primary} fontSize={FontSize.xSmall} />
      </Press>
      <Speech text={speechText} />
    </>
  );
  return (
    <StepInfoBox
      title={title}
      description={isReview ? REVIEW_DESCRIPTION : verdict.reason || description}
      customElement={step === 'TAKING_VIDEO' ? guide : undefined}
    />
  );
};
