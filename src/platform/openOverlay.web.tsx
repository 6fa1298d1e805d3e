import { overlays } from './overlays';

export const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, ...children: (Node | string)[]) => {
  const made = document.createElement(tag);
  made.append(...children);
  return made;
};

/** `closed` is true only if the customer has confirmed, not after Back or when the session has ended. */
export function openOverlay(accessibilityLabel: string, drawing: HTMLElement) {
  let close!: (isConfirmed: boolean) => void;
  const closed = new Promise<boolean>((resolve) => (close = resolve));
  const cancel = () => close(false);
  const draw = (place: HTMLElement | null) => {
    place?.append(drawing);
    return cancel;
  };
  const content = <div ref={draw} style={{ display: 'contents' }} />;
  overlays.send({ accessibilityLabel, content, onRequestClose: cancel, closed });
  return { close, closed };
}
