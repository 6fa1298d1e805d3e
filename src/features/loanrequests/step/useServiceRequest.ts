import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ERROR_CODE } from '@/core/constants/errors';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLastKnown } from '@/core/hooks/useLastKnown';
import { useLoad } from '@/core/hooks/useLoad';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { changes } from '@/core/net/changes';
import { mayHaveBeenDone, serverError } from '@/core/net/errors';
import { unreadableAnswer } from '@/core/net/failures';
import { getBpmsBiometricSign } from '@/core/statestore/bpms/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { getSupportedBiometryType } from '@/core/storage/keychain';
import type { Id } from '@/core/types/common';
import { isRecord, recordsIn } from '@/core/util/records';
import { BpmsApi } from '../api';
import { generateBodyApi, settle, type FormValues } from '../form/values';
import type { StepAnswers, StepParameter } from '../requestTypes';
import { filing, mayBeFiledAlready } from './filings';
import { fieldsOf, findSignatureUrl, NEW_REQUEST } from './rules';

const supportBiometric = async () => ({
  headers: { isBiometricSupported: String(!!(await getSupportedBiometryType())) },
});

/**
 * A request that consists of steps: its current step, the customer's answers, and the functions that save a step or go
 * back to one.
 */
export function useServiceRequest(serviceId: Id, firstRequestId: Id, productId: Id | undefined) {
  const dispatch = useAppDispatch();
  const [requestId, setRequestId] = useState(firstRequestId);
  const [entered, setEntered] = useState<FormValues>({});
  const [isInDoubt, setInDoubt] = useState(() => mayBeFiledAlready(serviceId));
  const loads = useRef(0);
  const hasSaved = useRef(false);
  /** The bank has the answers. They are forgotten when the next step has come: until then, this one shows them. */
  const isAnswered = useRef(false);

  const { data, loading, failed, reload } = useLoad(
    useCallback(async () => {
      const { data: step } = await BpmsApi.getServiceStep(serviceId, requestId, await supportBiometric());
      if (isAnswered.current) setEntered({});
      isAnswered.current = false;
      return { step: isRecord(step) && 'id' in step ? step : undefined, serial: ++loads.current };
    }, [serviceId, requestId]),
  );
  // Saving the first step gives the request its number. That step stays in sight until the next one has come.
  const latest = useLastKnown(data);
  // The step is loaded again when the bank may have moved on. If that fails, the old step may no longer be the current
  // one.
  const step = failed ? undefined : latest?.step;
  const formValues = settle(fieldsOf(step), entered);
  const answers = { serviceRequestId: requestId, values: generateBodyApi(formValues) };

  // Again whenever the customer comes back: a link may have opened another request over this one.
  useFocusEffect(
    useCallback(() => {
      dispatch(getBpmsBiometricSign(findSignatureUrl(step)));
      return () => void dispatch(getBpmsBiometricSign([]));
    }, [dispatch, step]),
  );

  // Home's widget shows the latest request, so it has to load again.
  useEffect(() => () => void (hasSaved.current && changes.note()), []);
  const isMounted = useIsMounted();
  const noteIfClosed = () => {
    if (!isMounted.current) changes.note();
  };

  const [save, isSaving] = useLockedRequest(async (confirmed: StepAnswers) => {
    if (!step) return;
    const namesProduct = recordsIn(step.parameters).some(({ key }) => key === 'ProductType');
    const body = { ...confirmed, ProductType: namesProduct ? productId : undefined };
    hasSaved.current = true;
    try {
      const options = await supportBiometric();
      const saving = BpmsApi.saveRequest(step.id, serviceId, body, options).finally(noteIfClosed);
      const isSeen = ({ data: answer }: Awaited<typeof saving>) => isMounted.current && !!answer?.serviceRequestId;
      const saved = await (requestId === NEW_REQUEST ? filing(serviceId, saving, isSeen) : saving);
      const savedId = saved.data?.serviceRequestId ?? requestId;
      if (savedId === NEW_REQUEST) throw unreadableAnswer(saved);
      isAnswered.current = true;
      if (savedId === requestId) await reload();
      else setRequestId(savedId);
    } catch (error) {
      // The bank is at another step: an earlier save has arrived late, or another device was faster.
      const isOver = serverError(error)?.code === ERROR_CODE.invalidServiceStep;
      const isLost = mayHaveBeenDone(error);
      if (isLost) setInDoubt(true);
      if (!isOver && !(isLost && requestId !== NEW_REQUEST)) throw error;
      await reload();
    }
  });

  const [editStep, isReopening] = useLockedRequest(async (stepId: Id) => {
    hasSaved.current = true;
    await BpmsApi.changeServiceRequestStepStatus(stepId, requestId)
      .finally(noteIfClosed)
      .catch((error: unknown) => {
        if (!mayHaveBeenDone(error)) throw error;
      });
    setEntered(formValues);
    await reload();
  });

  return {
    requestId,
    step,
    /**
     * Counts the steps that have been shown. It is 1 already while the first one loads: a changed number renders the
     * page anew, and a press on its header at that moment would be lost.
     */
    serial: latest?.serial ?? 1,
    formValues,
    answers,
    isBusy: loading || isSaving || isReopening,
    /**
     * The first save of a new request got no answer, here or on a page that was left, so the request may exist. Saving
     * again would create a second one; the bank refuses that only for later steps.
     */
    mayBeFiled: isInDoubt && requestId === NEW_REQUEST,
    failed: !loading && (failed || !step),
    setValue: (parameter: StepParameter, value: unknown) =>
      setEntered((before) => ({ ...before, [parameter.id]: { parameter, value } })),
    reload,
    save,
    editStep,
  };
}
