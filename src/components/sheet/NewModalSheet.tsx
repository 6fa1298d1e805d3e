import { useEffect, useId, useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { stack } from './stack';
import type { SheetHandle, SheetProps } from './types';

interface Props extends SheetProps {
  /** What opens and closes the sheet. */
  ref?: Ref<SheetHandle>;
  /** Called once with the same. */
  getRef?: (handle: SheetHandle) => void;
}

/** Every sheet of the app. It draws nothing in its own place: while it is open, `SheetHost` draws it above everything. */
export const NewModalSheet = ({ ref, getRef, ...props }: Props) => {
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

  useImperativeHandle(ref, () => handle, [handle]);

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
