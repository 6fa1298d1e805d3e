import { BPMS_TYPES } from '@/core/constants/services';
import type { Examples } from '@/core/navigation/screenExamples';
import { BpmsApi } from './api';

const requests = async () => (await BpmsApi.getBPMSRequests({ key: BPMS_TYPES.LOAN.type })).data?.data ?? [];

const request = (index: number) => async () => ({ ...BPMS_TYPES.LOAN, data: (await requests())[index] });

export const examples: Examples = {
  bpms: [BPMS_TYPES.LOAN, BPMS_TYPES.CREDIT_CARD],
  bpmsComment: [async () => ({ requestId: (await requests())[0]?.id ?? 0 })],
  bpmsForm: [BPMS_TYPES.LOAN, request(0), request(1)],
  bpmsGuide: [
    { info: { text: '<p>راهنما</p>', textMimeType: 'text/html', lottie: 'waitingClock', link: 'settings' } },
    undefined,
  ],
};
