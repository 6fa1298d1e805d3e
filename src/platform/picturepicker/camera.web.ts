import { appState } from '../appstate';
import { newCanvas } from '../drawing.web';
import { element } from '../openOverlay.web';
import { openStage } from './stage.web';
import { PickError } from './types';

const TAKE = 'گرفتن عکس';

/**
 * Resolves with a canvas that holds the photo, or with undefined if the customer cancels. The camera is always
 * released.
 */
export async function takePhoto(side: 'front' | 'back') {
  const video = Object.assign(element('video'), { autoplay: true, muted: true, playsInline: true });
  // People expect a mirror of themselves; the photo is not mirrored.
  if (side === 'front') video.style.transform = 'scaleX(-1)';
  const { confirm, confirmed, close } = openStage(TAKE, TAKE, video);
  // Out of sight, the app films nobody.
  const stopListening = appState.listen(() => close(false));
  confirm.disabled = true;
  video.onloadeddata = () => {
    confirm.disabled = false;
    confirm.focus();
  };

  const opening = (async () =>
    navigator.mediaDevices.getUserMedia({
      video: { facingMode: side === 'front' ? 'user' : 'environment', width: { ideal: 1920 } },
    }))();
  try {
    // The customer may cancel while the browser still asks for the permission.
    const stream = await Promise.race([opening, confirmed.then(() => undefined)]);
    if (!stream) return undefined;
    video.srcObject = stream;
    if (!(await confirmed)) return undefined;
    const { canvas, context } = newCanvas(video.videoWidth, video.videoHeight);
    context.drawImage(video, 0, 0);
    return canvas;
  } catch (error) {
    close(false);
    throw new PickError(
      error instanceof DOMException && error.name === 'NotAllowedError' ? 'cameraRefused' : 'noCamera',
    );
  } finally {
    stopListening();
    opening.then((stream) => stream.getTracks().forEach((track) => track.stop())).catch(() => undefined);
  }
}
