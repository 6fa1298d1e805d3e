import { useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { stack } from './stack';
import type { SheetHandle, SheetProps } from './types';

interface Props extends SheetProps {
  /** Called once with what opens and closes the sheet. */
  getRef?: (handle: SheetHandle) => void;
}

/** Every sheet of the app. It draws nothing in its own place: while it is open, `SheetHost` draws it above everything. */
export const NewModalSheet = ({ getRef, ...props }: Props) => {
  const key = useId();
  const newest = useRef<SheetProps>(props);
  const { index } = props;

  useLayoutEffect(() => {
    newest.current = props;
    stack.update(key, props);
  });

  const [handle] = useState<SheetHandle>(() => {
    const dismiss = () => stack.dismiss(key);
    return {
      present: () => stack.present(key, newest.current),
      dismiss,
      close: dismiss,
      snapToIndex: (to) => stack.snapTo(key, to),
      isOpen: () => stack.isOpen(key),
    };
  });

  useLayoutEffect(() => {
    getRef?.(handle);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- screens write it in place, so it is another one each time
  }, []);

  useEffect(() => {
    if (index !== undefined) handle.snapToIndex(index);
  }, [handle, index]);

  useEffect(() => handle.dismiss, [handle]);

  return null;
};
