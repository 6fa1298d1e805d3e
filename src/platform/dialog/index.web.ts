import { appState } from '../appstate';
import { back } from '../back';
import type { Dialog } from './types';

const LOOK = `
  .alert { width: 300px; padding: 24px; border: 0; border-radius: 14px; box-sizing: border-box; font: 14px/22px Vazir-Medium-FD, sans-serif; color: #050505; }
  .alert::backdrop { background: rgba(0, 0, 0, 0.5); }
  .alert h2 { margin: 0 0 8px; font-size: 16px; font-weight: normal; }
  .alert p { margin: 0 0 16px; color: #65676a; white-space: pre-line; }
  .alert div { display: flex; justify-content: end; gap: 8px; }
  .alert button { padding: 8px 16px; border: 0; background: none; color: #007834; font: inherit; cursor: pointer; }`;

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '', children: Node[] = []) => {
  const made = document.createElement(tag);
  made.append(text, ...children);
  return made;
};

export const dialog: Dialog = {
  ask: ({ title, message, confirm = 'تایید', cancel }) =>
    new Promise((answer) => {
      const button = (label: string, value: string) => {
        const made = element('button', label);
        made.onclick = () => box.close(value);
        return made;
      };
      const box = element('dialog', '', [
        element('style', LOOK),
        element('h2', title),
        ...(message ? [element('p', message)] : []),
        element('div', '', [...(cancel ? [button(cancel, '')] : []), button(confirm, 'confirmed')]),
      ]);
      box.className = 'alert';
      box.dir = 'rtl';

      const stopListening = back.listen(() => {
        box.close('');
        return true;
      });
      // A dialog lies above everything, so it must be gone before the app asks for the password after an absence.
      const stopWatching = appState.listen((state) => state !== 'active' && box.close(''));
      box.onclose = () => {
        stopWatching();
        stopListening();
        box.remove();
        answer(box.returnValue === 'confirmed');
      };
      document.body.append(box);
      box.showModal();
    }),
};
