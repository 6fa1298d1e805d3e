import { TourGuideElements, type ActionItem } from '@/components';

const tour = TourGuideElements.transferReceipt.moreOptionsModal;

export const RECEIPT_COPY_ACTIONS: readonly ActionItem[] = [
  {
    title: 'کپی شماره پیگیری',
    icon: 'CopyReference',
    value: 'originKey',
    message: 'کپی شماره پیگیری کپی شد.',
    showValue: true,
    tourGuideElementName: tour.copyReferenceNumber,
  },
  {
    title: 'کپی متن رسید',
    icon: 'CopyText',
    value: 'description',
    message: 'متن رسید کپی شد.',
    tourGuideElementName: tour.copyReceiptText,
  },
];

export const RECEIPT_SECONDARY_ACTIONS: readonly ActionItem[] = [{ title: 'تکرار تراکنش', icon: 'Repeat' }];

/** `actionIndex` is the position of the row's handler: picture, PDF, text. */
export const RECEIPT_OTHER_ACTIONS: readonly (ActionItem & { actionIndex: 0 | 1 | 2 })[] = [
  { title: 'ارسال تصویر', icon: 'Image', actionIndex: 0, tourGuideElementName: tour.sendReceiptImage },
  { title: 'PDF', icon: 'Pdf', actionIndex: 1, tourGuideElementName: tour.getPDF },
  { title: 'ارسال متن رسید', actionIndex: 2, tourGuideElementName: tour.sendReceiptText },
];
