import type { KeyboardEvent, MouseEvent } from 'react';
import type { MenuKey, SpaceKey } from './spaceKey.types';

const CHOICES = ['switch', 'checkbox', 'radio'];

/** The library gives the space key to buttons only; with a switch or a box it would scroll the page. */
export const spaceKey: SpaceKey = (role = '', press) =>
  CHOICES.includes(role)
    ? {
        onKeyDown: (event: KeyboardEvent) => {
          if (event.key !== ' ') return;
          event.preventDefault();
          if (!event.repeat) press();
        },
      }
    : {};

/** A long press of a finger brings the same event, which the library has dealt with by then. */
export const menuKey: MenuKey = (longPress) => ({
  onContextMenu: (event: MouseEvent) => {
    if (event.isDefaultPrevented()) return;
    event.preventDefault();
    longPress();
  },
});
