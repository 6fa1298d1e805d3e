/*
 * Builds the page that the camera and the cropper share: a title, their contents, and a button
 * each to confirm and to cancel. Both buttons settle the one promise of `openOverlay`, which
 * callers get as `confirmed`; the first call of `close` decides, and later ones change nothing.
 */
import { element, openOverlay } from '../openOverlay.web';
import { CROP_TEXTS } from './types';

const LOOK = `
  .stage { align-self: stretch; flex: 1; min-height: 0; overflow: hidden; display: flex; flex-direction: column; background: #050505; color: #fff; font: 16px/24px Vazir-Medium-FD, sans-serif; }
  .stage h2 { margin: 0; padding: 20px 16px; font: inherit; text-align: center; }
  .stage section { position: relative; flex: 1; min-height: 0; margin: 0 24px; display: grid; place-content: center; }
  .stage video { position: absolute; width: 100%; height: 100%; }
  .stage footer { display: flex; gap: 12px; padding: 24px 16px; }
  .stage button { flex: 1; height: 48px; border: 0; border-radius: 14px; background: #2b2c2e; color: inherit; font: inherit; cursor: pointer; }
  .stage button:first-child { background: #00913e; }
  .stage button:disabled { opacity: 0.5; }
  .stage :focus-visible { outline: 2px solid #fff; outline-offset: 2px; }`;

/** A dark page over the app, as a phone's camera and cropper are. */
export function openStage(title: string, confirmLabel: string, ...contents: Node[]) {
  const confirm = element('button', confirmLabel);
  const cancel = element('button', CROP_TEXTS.cancel);
  // The style sheet is part of the stage, so it leaves the page together with it. `confirm` comes
  // first in the footer because `LOOK` colours the first button green.
  const stage = element(
    'div',
    element('style', LOOK),
    element('h2', title),
    element('section', ...contents),
    element('footer', confirm, cancel),
  );
  stage.className = 'stage';
  const { close, closed } = openOverlay(title, stage);
  confirm.onclick = () => close(true);
  cancel.onclick = () => close(false);
  // The button itself is returned too, so that the camera can disable it until there is a picture
  // to take.
  return { confirm, confirmed: closed, close };
}
