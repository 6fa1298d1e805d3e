import { fileAddress } from '@/core/net/address';
import { recordsIn } from '@/core/util/records';
import { stepOf } from '../status';
import type { CustomerRequest } from '../types';
import type { Media } from '../wizard/useMedia';

const MEDIA_SECTIONS = [
  { title: 'عکس روی کارت ملی', status: 'WAITING_FOR_CARD_FRONT_IMAGE', file: 'frontCardId', type: 'image/png' },
  { title: 'عکس پشت کارت ملی', status: 'WAITING_FOR_CARD_BACK_IMAGE', file: 'backCardId', type: 'image/png' },
  { title: 'امضاء', status: 'WAITING_FOR_SIGNATURE_IMAGE', file: 'signatureImageId', type: 'image/png' },
  { title: 'ویدیو', status: 'WAITING_FOR_VIDEO', file: 'videoId', type: 'video/mp4' },
] as const;

export const nameOf = ({ information }: CustomerRequest) =>
  [information?.firstName, information?.lastName].filter(Boolean).join(' ') || 'نامشخص';

export const rowsOf = ({ nationalCode, phoneNumber, information }: CustomerRequest) => [
  { name: 'کدملی', value: nationalCode },
  { name: 'شماره تلفن همراه', value: phoneNumber },
  { name: 'تاریخ تولد', value: information?.birthDate },
  { name: 'نام پدر', value: information?.fatherName },
  { name: 'کدپستی', value: information?.postalCode },
  { name: 'آدرس', value: information?.address },
  { name: 'وضعیت تأهل', value: information?.married ? 'متأهل' : 'مجرد' },
];

/** One section for each part that has been sent, with the capture just made, or else with the bank's copy. */
export const mediaSections = (request: CustomerRequest, media: Media, fileToken: string | null) =>
  MEDIA_SECTIONS.flatMap(({ title, status, file, type }) => {
    const capture = media[stepOf(status)];
    const id = request[file];
    if (!capture && !id) return [];
    const uri = id ? fileAddress('customerFile', id, fileToken) : undefined;
    const isRejected = Boolean(id) && recordsIn(request.rejectInformation).some(({ step }) => step === status);
    return [{ title, status, isRejected, item: capture ?? (uri ? { uri, type } : undefined) }];
  });
