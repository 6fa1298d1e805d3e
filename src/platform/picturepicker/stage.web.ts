import { back } from '../back';
import { CROP_TEXTS } from './types';

const LOOK = `
  .stage { width: 100%; max-width: 480px; height: 100%; max-height: none; padding: 0; border: 0; background: #050505; color: #fff; font: 16px/24px Vazir-Medium-FD, sans-serif; }
  .stage[open] { display: flex; flex-direction: column; }
  .stage::backdrop { background: #050505; }
  .stage h2 { margin: 0; padding: 20px 16px; font: inherit; text-align: center; }
  .stage section { position: relative; flex: 1; min-height: 0; margin: 0 24px; display: grid; place-content: center; }
  .stage video { position: absolute; width: 100%; height: 100%; }
  .stage footer { display: flex; gap: 12px; padding: 24px 16px; }
  .stage button { flex: 1; height: 48px; border: 0; border-radius: 14px; background: #2b2c2e; color: inherit; font: inherit; cursor: pointer; }
  .stage button:first-child { background: #00913e; }
  .stage button:disabled { opacity: 0.5; }
  .stage :focus-visible { outline: 2px solid #fff; outline-offset: 2px; }`;

export const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, ...children: (Node | string)[]) => {
  const made = document.createElement(tag);
  made.append(...children);
  return made;
};

/** A dark page over the app, as a phone's camera and cropper are. `confirmed` is true only after the confirm button. */
export function openStage(title: string, confirmLabel: string, ...contents: Node[]) {
  const confirm = element('button', confirmLabel);
  const cancel = element('button', CROP_TEXTS.cancel);
  const stage = element(
    'dialog',
    element('style', LOOK),
    element('h2', title),
    element('section', ...contents),
    element('footer', confirm, cancel),
  );
  Object.assign(stage, { className: 'stage', dir: 'rtl', ariaLabel: title });
  confirm.onclick = () => stage.close('confirmed');
  cancel.onclick = () => stage.close('');

  const stopListening = back.listen(() => {
    stage.close('');
    return true;
  });
  // A dialog lies above everything, so it must be gone before the app asks for the password after an absence.
  const closeIfHidden = () => document.hidden && stage.close('');
  document.addEventListener('visibilitychange', closeIfHidden);

  const confirmed = new Promise<boolean>((resolve) => {
    stage.onclose = () => {
      stopListening();
      document.removeEventListener('visibilitychange', closeIfHidden);
      resolve(stage.returnValue === 'confirmed');
      // Removed a little later, because the caller still has to read the last frame of its video.
      setTimeout(() => stage.remove());
    };
  });
  document.body.append(stage);
  stage.showModal();
  return { confirm, confirmed, close: () => stage.close('') };
}
