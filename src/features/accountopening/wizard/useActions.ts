import { NavigationContext } from '@react-navigation/native';
import { use, useRef, useState } from 'react';
import { generatingAnalyticEvent } from '@/core/analytics';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { changes } from '@/core/net/changes';
import { mayHaveBeenDone, reportUnlessTold } from '@/core/net/errors';
import { HttpError } from '@/core/net/transport';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { getCustomerDefinitionStatus } from '@/core/statestore/user/actions';
import { showToast } from '@/core/toast';
import { isRecord } from '@/core/util/records';
import { STEPS, type Status, type Step } from '../constants';
import type { ApplicantBody, Capture, CustomerRequest, Outcome, StepAnswer } from '../types';
import { Actions_V2, type StepActions, type StepData } from './actions';
import { DEFINITION_STEPS_DETAILS } from './details';
import { jumpTo, moveAfter, moveBack, openingStep, withAnswer, withSent, type Move } from './moves';
import { useMedia } from './useMedia';

/**
 * The statuses with which the bank refuses what was sent, such as an unreadable photo: that can be a 500. After any other
 * failure the same can be sent again.
 */
const REFUSALS = [400, 413, 415, 422, 500];

const UNREADABLE = 'آنچه فرستادید واضح نبود و پذیرفته نشد. لطفا در نور کافی دوباره تلاش کنید.';

const NOT_OFFERED = 'این مرحله از اینجا انجام نمی‌شود. لطفا احراز هویت را از صفحه خانه ادامه دهید.';

const isCapture = (stepData: unknown): stepData is Capture => isRecord(stepData) && 'uri' in stepData;

/** The video is stored under the step that the state "WAITING_FOR_VIDEO" opens. */
const mediaKeyOf = (step: Step) => (step === STEPS.recordingVideo ? STEPS.recordingVideoGuid : step);

const act = async <Name extends Step>(
  actions: StepActions,
  step: Name,
  stepData: StepData[Name],
  request: CustomerRequest,
): Promise<StepAnswer | undefined> => {
  const data = (await actions[step]?.(stepData, request))?.data;
  return isRecord(data) ? data : undefined;
};

/**
 * The state of the wizard: its current step, what the bank has answered so far, and the functions that change the step.
 */
export function useActions(firstRequest: CustomerRequest | undefined, actions: StepActions = Actions_V2) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => state.user.customerDefinitionStatus);
  const [currentStep, setCurrentStep] = useState(() => openingStep(firstRequest, stored));
  const [request, setRequest] = useState(firstRequest ?? {});
  const [media, keep] = useMedia();
  const isMounted = useIsMounted();
  const screen = use(NavigationContext);
  /** An answer was lost. Only the bank knows then which step is next: Home and the next opening of the wizard ask it. */
  const isInDoubt = useRef(false);

  const go = ({ step, status }: Move) => {
    setCurrentStep(step);
    // After the wizard has closed, another customer may have signed in.
    dispatch(getCustomerDefinitionStatus(isMounted.current && !isInDoubt.current ? status : null));
  };

  const take = (stepData: unknown, answer: StepAnswer | undefined): Outcome => {
    const move = moveAfter(currentStep, answer);
    setRequest((before) =>
      withAnswer(currentStep === STEPS.fillingForm ? withSent(before, stepData as ApplicantBody) : before, answer),
    );
    if (isCapture(stepData)) {
      const key = mediaKeyOf(currentStep);
      // The bank answers an unreadable capture by asking for it again.
      if (move?.step === key) {
        showToast('خطا در اطلاعات', UNREADABLE);
        return 'refused';
      }
      keep(key, stepData);
    }
    if (move?.isForward) generatingAnalyticEvent(DEFINITION_STEPS_DETAILS[move.step].analyticsEvent);
    if (move) go(move);
    return 'done';
  };

  /**
   * If the wizard was closed during the request, Home's card may have loaded before the bank had finished the step, so
   * it has to load again. The last step closes the wizard itself.
   */
  const noteIfClosed = (step: Step) => {
    if (!isMounted.current && step !== STEPS.resultOfRegistration) changes.note();
  };

  const [run, loading] = useLockedRequest(async (step: Step, stepData: StepData[Step]): Promise<Outcome> => {
    // The sheet of the previous step can still be pressed while it closes.
    if (step !== currentStep) return 'failed';
    if (!actions[step]) {
      showToast('خطا', NOT_OFFERED);
      return 'failed';
    }
    try {
      return take(stepData, await act(actions, step, stepData, request).finally(() => noteIfClosed(step)));
    } catch (error) {
      reportUnlessTold(error);
      if (mayHaveBeenDone(error)) {
        isInDoubt.current = true;
        dispatch(getCustomerDefinitionStatus(null));
        // Home's card will show whether the bank has the confirmation, so the wizard closes: here the same one would be
        // offered again.
        if (step === STEPS.previewOfCustomerData && isMounted.current && screen?.isFocused() !== false)
          await actions[STEPS.resultOfRegistration]?.(undefined, request);
      }
      return error instanceof HttpError && REFUSALS.includes(error.response?.status ?? 0) ? 'refused' : 'failed';
    }
  });

  const goIfIdle = (move: Move) => {
    if (!loading) go(move);
  };
  const back = moveBack(currentStep, request.status);

  return {
    currentStep,
    loading,
    /** The request as the newest answers describe it. */
    request,
    media,
    /** Never rejects. After "done" the wizard itself deletes the capture's file. */
    callActions: async <Name extends Step>(step: Name, stepData: StepData[Name]) =>
      (await run(step, stepData)) ?? 'failed',
    /** Adds the fields that the bank accepts before the whole form is sent. */
    amend: (sent: Partial<ApplicantBody>) => setRequest((before) => withSent(before, sent)),
    /** Opens the step that a section of the preview belongs to. */
    edit: (status: Status) => goIfIdle(jumpTo(status)),
    backAction: back && (() => goIfIdle(back)),
  };
}

export type Wizard = ReturnType<typeof useActions>;
