/*
 * Moves the focus between the radio cells of a grid with the arrow keys and gives the Tab key one
 * cell to stop at.
 */
import type { KeyboardEvent } from 'react';
import type { GridKeys } from './gridKeys.types';

export const gridKeys: GridKeys = {
  arrows: (columns) => ({
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      // Cells follow one another from right to left, so ArrowRight goes back by one.
      const step = { ArrowRight: -1, ArrowLeft: 1, ArrowUp: -columns, ArrowDown: columns }[event.key];
      if (!step) return;
      event.preventDefault();
      const choices = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=radio]')];
      // An index outside the list finds no cell, and the focus stays.
      choices[choices.findIndex((choice) => choice === document.activeElement) + step]?.focus();
    },
  }),
  stop: (isStop) => ({ tabIndex: isStop ? 0 : -1 }),
};
