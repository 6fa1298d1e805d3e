/*
 * Builds the question as a box of elements and shows it with `openOverlay`, whose `closed` promise
 * becomes the answer. A press on a button hands true or false to `close`.
 */
import { element, openOverlay } from '../openOverlay.web';
import type { Dialog } from './types';

/**
 * `pre-line` keeps the line breaks of a message, which HTML would otherwise show as spaces.
 */
const LOOK = `
  .alert { width: 300px; padding: 24px; border-radius: 14px; box-sizing: border-box; background: #fff; font: 14px/22px Vazir-Medium-FD, sans-serif; color: #050505; }
  .alert h2 { margin: 0 0 8px; font-size: 16px; font-weight: normal; }
  .alert p { margin: 0 0 16px; color: #65676a; white-space: pre-line; }
  .alert div { display: flex; justify-content: end; gap: 8px; }
  .alert button { padding: 8px 16px; border: 0; background: none; color: #007834; font: inherit; cursor: pointer; }`;

export const dialog: Dialog = {
  ask: ({ title, message, confirm = 'تایید', cancel }) => {
    // `close` is declared further down. That works because it is read only at the press, when
    // `openOverlay` has returned.
    const button = (label: string, answer: boolean) =>
      Object.assign(element('button', label), { onclick: () => close(answer) });
    const box = element(
      'div',
      element('style', LOOK),
      element('h2', title),
      ...(message ? [element('p', message)] : []),
      element('div', ...(cancel ? [button(cancel, false)] : []), button(confirm, true)),
    );
    box.className = 'alert';
    const { close, closed } = openOverlay(title, box);
    return closed;
  },
};
