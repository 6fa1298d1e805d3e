/*
 * Draws a modal dialog in place of a phone's fingerprint prompt and resolves with the outcome that
 * is pressed. A button only closes the dialog with its value; the `onclose` handler then removes
 * the dialog and gives the answer, so each way of closing ends there.
 */
import type { Prompt } from '../keychain/types';

/**
 * The sheet lies inside the dialog and goes away with it. The filled look belongs to the first
 * button, so the order in `append` matters.
 */
const LOOK = `
  .phone-prompt { inset: auto 0 0; width: min(100%, 430px); max-width: none; margin: 0 auto; padding: 24px; border: 0; border-radius: 14px 14px 0 0;
    box-sizing: border-box; font: 14px/22px Vazir-Medium-FD, sans-serif; color: #050505; text-align: center; }
  .phone-prompt::backdrop { background: rgba(0, 0, 0, 0.5); }
  .phone-prompt h2 { margin: 0; font-size: 16px; font-weight: normal; }
  .phone-prompt p { margin: 8px 0 24px; color: #65676a; }
  .phone-prompt button { display: block; width: 100%; padding: 12px; border: 0; border-radius: 14px; background: none; color: #007834; font: inherit; cursor: pointer; }
  .phone-prompt button:first-of-type { background: #007834; color: #fff; }`;

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string) =>
  Object.assign(document.createElement(tag), { textContent: text });

/** Imitates the system's fingerprint prompt, with a button for each possible outcome. */
export const drawPrompt = ({ title, subtitle, cancel }: Prompt) =>
  new Promise<'accept' | 'cancel' | 'fail'>((answer) => {
    const dialog = element('dialog', '');
    dialog.className = 'phone-prompt';
    dialog.dir = 'rtl';
    const button = (label: string, value: 'accept' | 'cancel' | 'fail') => {
      const made = element('button', label);
      made.onclick = () => dialog.close(value);
      return made;
    };
    dialog.append(
      element('style', LOOK),
      element('h2', title),
      element('p', subtitle),
      button('تایید هویت', 'accept'),
      button('خطای حسگر', 'fail'),
      button(cancel, 'cancel'),
    );
    dialog.onclose = () => {
      dialog.remove();
      // Escape closes the dialog without a value, so the empty `returnValue` counts as 'cancel'.
      answer((dialog.returnValue || 'cancel') as 'accept' | 'cancel' | 'fail');
    };
    document.body.append(dialog);
    // `showModal` throws for a dialog that isn't in the document, so it has to follow the
    // `append`.
    dialog.showModal();
  });
