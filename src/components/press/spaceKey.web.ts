import type { KeyboardEvent, MouseEvent } from 'react';
import type { MenuKey, SpaceKey } from './spaceKey.types';

const CHOICES = ['switch', 'checkbox', 'radio'];

/** React Native Web handles the space key for buttons only. On a switch or a checkbox it would scroll the page. */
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

/** A long press with a finger fires this event too, but React Native Web has already handled that press. */
export const menuKey: MenuKey = (longPress) => ({
  onContextMenu: (event: MouseEvent) => {
    if (event.isDefaultPrevented()) return;
    event.preventDefault();
    longPress();
  },
});
