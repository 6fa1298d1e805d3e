/*
 * Collects the app's pictures in one table and adapts their addresses to the screen's pixel
 * density. The raw table feeds `Images`, which passes each source through `forThisScreen` once,
 * when this module is loaded. A later change of density, such as zooming in a browser, therefore
 * doesn't change the addresses. Code that knows its picture takes it from `Images`; a key that
 * comes as data goes through `findImage`, which accepts only the table's own keys.
 */
import { type ImageSourcePropType, PixelRatio } from 'react-native';

/**
 * The keys are the interface: screens use them by name, and the operators' keys have to equal the
 * server's codes, capitals included. `findImage` searches the whole table, not only the operators,
 * so a key from the data that happens to be "pdf" finds a picture too. The bundler resolves each
 * `require` from its literal path, so a path can't be put together at run time.
 */
const images = {
  // Logos
  tavoroGrenn: require('@/asset/images/tavoro-logo-green.png'),
  logoWhite: require('@/asset/images/logo-white.png'),
  selvane: require('@/asset/images/selvane.png'),
  quendal: require('@/asset/images/quendal.png'),
  doraviLogo: require('@/asset/images/doravi-green.png'),

  // Mobile operators, by the code that the server uses
  IRANCELL: require('@/asset/images/operators/IRANCELL.png'),
  MCI: require('@/asset/images/operators/MCI.png'),
  RIGHTEL: require('@/asset/images/operators/RIGHTEL.png'),

  // Empty states
  payment: require('@/asset/images/Payment.png'),
  emptyList: require('@/asset/images/empty-list.png'),
  emptyTransaction: require('@/asset/images/empty-widgets/tranactions-empty.png'),
  emptyTavoro: require('@/asset/images/empty-widgets/tavoro-empty.png'),
  emptyCard: require('@/asset/images/empty-widgets/card-empty.png'),
  emptyDeposit: require('@/asset/images/empty-widgets/deposit-empty.png'),
  emptyClub: require('@/asset/images/empty-widgets/club-empty.png'),
  emptyReport: require('@/asset/images/empty-widgets/report-empty.png'),
  noCard: require('@/asset/images/noCard.png'),
  noDeposit: require('@/asset/images/noDeposit.png'),
  emptyLoan: require('@/asset/images/empty-loan.png'),
  emptyChat: require('@/asset/images/emptyChat.png'),
  emptyNotification: require('@/asset/images/notification.png'),
  fundEmpty: require('@/asset/images/fund-empty.png'),
  giftEmptyList: require('@/asset/images/gift-widget/gift-empty-list.png'),
  kuknosEmpty: require('@/asset/images/kuknos-empty.png'),
  rialDigitalEmpty: require('@/asset/images/rial-digital-empty.png'),
  billDirectDebit: require('@/asset/images/billDirectDebit.png'),

  // Problems, and how a transaction ended
  error: require('@/asset/images/error.png'),
  underConstruction: require('@/asset/images/under-construction.png'),
  update: require('@/asset/images/update.png'),
  disableFingerPrint: require('@/asset/images/disableFingerPrint.png'),
  failed: require('@/asset/images/FAILED.png'),
  success: require('@/asset/images/success.png'),
  unknown: require('@/asset/images/UNKNOWN.png'),

  // Identity photos and account opening
  cDInit: require('@/asset/images/customer-definition/cDInit.png'),
  cDForm: require('@/asset/images/customer-definition/fillingForm.png'),
  cDFrontCard: require('@/asset/images/customer-definition/takeFrontCardPic.png'),
  cDBackCard: require('@/asset/images/customer-definition/takeBackCardPic.png'),
  cDSignature: require('@/asset/images/customer-definition/takeCustomerSignature.png'),
  cDRecordingVideo: require('@/asset/images/customer-definition/recordingVideo.png'),
  cDResult: require('@/asset/images/customer-definition/resultOfRegistration.png'),
  cDRejected: require('@/asset/images/customer-definition/rejected.png'),
  quotation: require('@/asset/images/quotation.png'),
  iDCard: require('@/asset/images/IDCard.png'),
  idFront: require('@/asset/images/iDFrontPic.png'),
  idBack: require('@/asset/images/iDBackPic.png'),
  frontCard: require('@/asset/images/frontCard.png'),
  backCard: require('@/asset/images/backCard.png'),
  video: require('@/asset/images/video.png'),
  cards: require('@/asset/images/cards.png'),

  // Gifts
  giftPresent: require('@/asset/images/gift-widget/gift-present.png'),
  giftSendIcon: require('@/asset/images/gift-widget/gift-send-icon.png'),
  giftReceiveIcon: require('@/asset/images/gift-widget/gift-receive-gift.png'),

  // Digital rial
  rialDigitalCustomer: require('@/asset/images/rial-digital-customer.png'),
  rialDigitalBusiness: require('@/asset/images/rial-digital-business.png'),
  rialDigitalCustomerDeactivate: require('@/asset/images/rial-digital-customer-deactivate.png'),
  rialDigitalBusinessDeactivate: require('@/asset/images/rial-digital-business-deactivate.png'),
  rialTransfer: require('@/asset/images/rialTransfer.png'),
  rDFast: require('@/asset/images/rial-digital/rd-fast.png'),
  rDMoney: require('@/asset/images/rial-digital/rd-money.png'),
  rDAccessibility: require('@/asset/images/rial-digital/rd-accessibility.png'),
  rDEnv1: require('@/asset/images/rial-digital/rd-env-1.png'),
  purchase: require('@/asset/images/purchase.png'),
  terminal3D: require('@/asset/images/terminal-3d.png'),

  // Other features
  loanFile: require('@/asset/images/loanFile.png'),
  fileUpload: require('@/asset/images/FileUpload.png'),
  pdf: require('@/asset/images/pdf.png'),
  coins: require('@/asset/images/coins.png'),
  plateImage: require('@/asset/images/plate-image.png'),
  referralCode: require('@/asset/images/referralCode.png'),
  path: require('@/asset/images/path.png'),

  // Not shown yet
  bill: require('@/asset/images/bill.png'),
  bpmsPdf: require('@/asset/images/bpms-pdf.png'),
  cDBackIDCard: require('@/asset/images/customer-definition/backIdCard.png'),
  cDExpire: require('@/asset/images/customer-definition/expired.png'),
  cDFrontIDCard: require('@/asset/images/customer-definition/frontIdCard.png'),
  cDNationalCard: require('@/asset/images/customer-definition/nationalCard.png'),
  charge: require('@/asset/images/charge.png'),
  facilities: require('@/asset/images/facilities.png'),
  giftFishPreview: require('@/asset/images/gift-widget/gift-fish-preview.png'),
  giftGrassPreview: require('@/asset/images/gift-widget/gift-grass-preview.png'),
  giftWidgetSender: require('@/asset/images/gift-widget/gift-widget-sent-view.png'),
  goal: require('@/asset/images/goal.png'),
  grayLogo: require('@/asset/images/tavoro-logo-gray.png'),
  hotBar: require('@/asset/images/hotBar.png'),
  issueCard: require('@/asset/images/Issue-card.png'),
  signature: require('@/asset/images/signature.png'),
  sky: require('@/asset/images/sky.png'),
  support: require('@/asset/images/support.png'),
};

/**
 * Taken from the raw table, because `Object.fromEntries` loses the exact keys; the cast on
 * `Images` brings them back.
 */
export type ImageKey = keyof typeof images;

const SHARPEST = 3;

/**
 * A picture has three files, for different pixel densities. Phones choose one themselves. A browser gets only the
 * address of the first, from which that of the others follows.
 */
function forThisScreen(source: ImageSourcePropType): ImageSourcePropType {
  // Rounds up, so that a picture is rather scaled down than blurred by enlarging: 1.5 gives 2, and
  // 2.6 gives 3. A density of 4 is held at 3, and one below 1, as in a browser zoomed out, gives
  // 1.
  const scale = Math.min(Math.ceil(PixelRatio.get()), SHARPEST);
  // On phones `require` gives a number, which is returned as it is. The test of the type has to
  // come first, because `in` throws on a number or a string. Lists and objects without a `uri`
  // have no single address to change, and at a scale of 1 the first file is already the right one.
  if (typeof source !== 'object' || Array.isArray(source) || !('uri' in source) || scale === 1) return source;
  return { ...source, uri: source.uri?.replace(/(?=\.png$)/, `@${scale}x`) };
}

/** The app's pictures. An entry is only the address of a file, which is loaded by the screen that shows it. */
export const Images = Object.fromEntries(
  Object.entries<ImageSourcePropType>(images).map(([key, source]) => [key, forThisScreen(source)]),
) as Readonly<Record<ImageKey, ImageSourcePropType>>;

/** The picture for a key that comes with the data, if there is one. */
export const findImage = (key: string | undefined): ImageSourcePropType | undefined =>
  key !== undefined && Object.hasOwn(Images, key) ? Images[key as ImageKey] : undefined;
