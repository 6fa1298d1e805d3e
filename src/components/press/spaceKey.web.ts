import type { KeyboardEvent } from 'react';
import type { SpaceKey } from './spaceKey.types';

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
