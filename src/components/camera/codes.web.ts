/*
 * Finds codes in a video element with ZXing. Each round copies the current picture to a canvas,
 * turns it grey and offers it to the readers in turn until one finds a code, then a timer starts
 * the next round. A code that stays in view is reported again in each round that reads it, so the
 * caller has to filter repetitions. The rounds go on until the returned function is called.
 */
import BarcodeFormat from '@zxing/library/esm/core/BarcodeFormat';
import BinaryBitmap from '@zxing/library/esm/core/BinaryBitmap';
import HybridBinarizer from '@zxing/library/esm/core/common/HybridBinarizer';
import DecodeHintType from '@zxing/library/esm/core/DecodeHintType';
import MultiFormatOneDReader from '@zxing/library/esm/core/oned/MultiFormatOneDReader';
import QRCodeReader from '@zxing/library/esm/core/qrcode/QRCodeReader';
import RGBLuminanceSource from '@zxing/library/esm/core/RGBLuminanceSource';
import { withoutEnds } from './codabar';
import type { CodeFormat } from './types';

const BAR_FORMATS: Record<Exclude<CodeFormat, 'qr'>, BarcodeFormat> = {
  ean13: BarcodeFormat.EAN_13,
  ean8: BarcodeFormat.EAN_8,
  code39: BarcodeFormat.CODE_39,
  code93: BarcodeFormat.CODE_93,
  code128: BarcodeFormat.CODE_128,
  codabar: BarcodeFormat.CODABAR,
  itf: BarcodeFormat.ITF,
};

/**
 * The shortest rest between two rounds: one that took 30 ms is followed by 100 ms of rest, one
 * that took 250 ms by 250 ms.
 */
const PAUSE_MS = 100;
const WIDEST = 1280;

function readersOf(formats: readonly CodeFormat[]) {
  const bars = formats.filter((format) => format !== 'qr').map((format) => BAR_FORMATS[format]);
  const hints = new Map<DecodeHintType, unknown>([
    [DecodeHintType.POSSIBLE_FORMATS, bars],
    [DecodeHintType.TRY_HARDER, true],
  ]);
  // QR codes are tried first. A reader is made only for the kinds asked for, so an empty list of
  // formats gives no readers.
  return [formats.includes('qr') && new QRCodeReader(), bars.length > 0 && new MultiFormatOneDReader(hints)].filter(
    (reader) => reader !== false,
  );
}

/**
 * Looks for codes in the camera's picture several times a second and reports each one. Returns a function that stops
 * it.
 */
export function watchCodes(video: HTMLVideoElement, formats: readonly CodeFormat[], onCode: (text: string) => void) {
  const readers = readersOf(formats);
  const canvas = document.createElement('canvas');
  // The pixels are read back in every round, which this option makes faster.
  const pen = canvas.getContext('2d', { willReadFrequently: true });

  const look = () => {
    // The width is 0 until the video's dimensions are known, and reading an area without pixels
    // would throw.
    if (!pen || !video.videoWidth) return;
    // A picture of 1920 × 1080 is reduced to 1280 × 720; a smaller one is never enlarged.
    const scale = Math.min(1, WIDEST / video.videoWidth);
    const width = (canvas.width = Math.round(video.videoWidth * scale));
    const height = (canvas.height = Math.round(video.videoHeight * scale));
    pen.drawImage(video, 0, 0, width, height);
    const { data } = pen.getImageData(0, 0, width, height);
    // One byte of brightness per pixel, made from four: green counts twice, red and blue once, and
    // alpha is ignored.
    const light = new Uint8ClampedArray(width * height);
    for (let i = 0; i < light.length; i++)
      light[i] = ((data[i * 4] ?? 0) + 2 * (data[i * 4 + 1] ?? 0) + (data[i * 4 + 2] ?? 0)) / 4;
    const picture = new BinaryBitmap(new HybridBinarizer(new RGBLuminanceSource(light, width, height)));
    for (const reader of readers) {
      try {
        const code = reader.decode(picture);
        return onCode(code.getBarcodeFormat() === BarcodeFormat.CODABAR ? withoutEnds(code.getText()) : code.getText());
      } catch {
        // The picture has no code of this kind.
      }
    }
  };

  let next: ReturnType<typeof setTimeout>;
  const lookAgain = () => {
    const before = performance.now();
    look();
    // Rests at least as long as it has worked, so that the page stays responsive.
    next = setTimeout(lookAgain, Math.max(PAUSE_MS, performance.now() - before));
  };
  // The first round runs at once, so `onCode` may be called before the stopping function has been
  // returned.
  lookAgain();
  return () => clearTimeout(next);
}
