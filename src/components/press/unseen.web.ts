import { useLayoutEffect, useRef } from 'react';
import { front } from './front';
import type { UseUnseen } from './unseen.types';

/** The page's own styles (public/index.html) keep the pointer off the controls in a view with this attribute. */
const MARK = 'data-unseen';

export const useUnseen: UseUnseen = (ms) => {
  const view = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const mark = () => {
      view.current?.setAttribute(MARK, '');
      clearTimeout(timer);
      timer = setTimeout(() => view.current?.removeAttribute(MARK), ms);
    };
    mark();
    const stop = front.subscribe(mark);
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [ms]);

  return { ref: view };
};
