/*
 * Builds sample data for the customerDefinition screen: first undefined, for a start without any
 * data, then one answer for each listed status, made by adding that status to the same request.
 */
import type { Examples } from '@/core/navigation/screenExamples';

const request = {
  nationalCode: '0012345679',
  information: { firstName: 'سارا', lastName: 'محمدی', birthDate: '1370/04/23', married: true },
  rejectInformation: [{ reason: 'تصویر خوانا نیست.', step: 'WAITING_FOR_CARD_BACK_IMAGE' }],
  backCardId: 1,
  videoId: 2,
};

export const examples: Examples = {
  customerDefinition: [
    undefined,
    ...[
      'WAITING_FOR_CARD_FRONT_IMAGE',
      'WAITING_FOR_SIGNATURE_IMAGE',
      'WAITING_FOR_FURTHER_USER_INFORMATION',
      'WAITING_FOR_VIDEO',
      'WAITING_FOR_USER_CONFIRM',
      'ACCEPTED',
    ].map((status) => ({ data: [{ ...request, status }] })),
  ],
};
