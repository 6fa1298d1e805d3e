/*
 * Supplies route parameters with which the screens of this feature can be opened as examples. Some
 * are constants, others are functions that ask the bank for a real id first. For the form, `after`
 * goes further and saves steps of a new request, so that later steps can be shown too.
 */
import { BPMS_TYPES } from '@/core/constants/services';
import type { Examples } from '@/core/navigation/screenExamples';
import { transferCalls } from '@/core/net/transferCalls';
import type { Id } from '@/core/types/common';
import { recordsIn } from '@/core/util/records';
import { BpmsApi } from './api';
import type { ServiceStep, StepAnswers } from './requestTypes';

const requests = async () => (await BpmsApi.getBPMSRequests({ key: BPMS_TYPES.LOAN.type })).data?.data ?? [];

/**
 * `request(0)` only builds a function; the bank is asked when that is called. If there are fewer
 * requests, `data` is undefined.
 */
const request = (index: number) => async () => ({ ...BPMS_TYPES.LOAN, data: (await requests())[index] });

/** Starts a new request and answers its first steps. */
const after = (count: number) => async () => {
  const deposit = (await transferCalls.getResource('NORMAL_TRANSFER')).data.favoriteItems[0]?.accountNumber;
  const answers: Record<string, unknown> = {
    ProductType: 'HOME',
    amount: 100_000_000,
    months: 12,
    job: 'FREE',
    employer: 'کارگاه',
    income: '90,000,000',
    birthDate: '1365/01/05',
    postalCode: '1234567890',
    guarantor: '0012345679',
    deposit,
  };
  // Stands for a request that doesn't exist yet. In `after(2)` the first round loads and saves
  // with -1, and the second uses the id that the first save returned.
  let id: Id = -1;
  for (let saved = 0; saved < count; saved++) {
    const step: ServiceStep | null = (await BpmsApi.getServiceStep(BPMS_TYPES.LOAN.id, id, {})).data;
    // Answers are found by the field's key but sent under its id. A key without an entry in
    // `answers` sends undefined.
    const values: StepAnswers['values'] = recordsIn(step?.parameters).map((field) => ({
      parameter: field.id,
      value: answers[field.key],
    }));
    // An answer without an id keeps the one in use.
    id =
      (await BpmsApi.saveRequest(step?.id ?? 0, BPMS_TYPES.LOAN.id, { serviceRequestId: id, values }, {})).data
        ?.serviceRequestId ?? id;
  }
  return { ...BPMS_TYPES.LOAN, data: { id } };
};

export const examples: Examples = {
  bpms: [BPMS_TYPES.LOAN, BPMS_TYPES.CREDIT_CARD],
  bpmsComment: [async () => ({ requestId: (await requests())[0]?.id ?? 0 })],
  bpmsForm: [BPMS_TYPES.LOAN, request(0), request(1), after(1), after(2), after(3)],
  bpmsGuide: [
    { info: { text: '<p>راهنما</p>', textMimeType: 'text/html', lottie: 'waitingClock', link: 'settings' } },
    undefined,
  ],
  bpmsOptions: [{}],
  contracts: [async () => ({ loanId: (await BpmsApi.getCustomerFacilities()).data?.loans?.[0]?.loanId ?? '' })],
  listOfFacilities: [undefined],
  loanOfThirdParty: [undefined],
  loanWithSheba: [undefined],
};
