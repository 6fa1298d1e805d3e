import { createContext, useContext, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** The fields of a page that show an error, for the page to scroll to. */
export const FaultyFields = createContext<Set<View> | undefined>(undefined);

/** Returns the ref for the view around a field and its error. */
export function useFaultyField(isFaulty: boolean) {
  const fields = useContext(FaultyFields);
  const box = useRef<View>(null);
  useEffect(() => {
    const view = box.current;
    if (!isFaulty || !view) return undefined;
    fields?.add(view);
    return () => void fields?.delete(view);
  }, [fields, isFaulty]);
  return box;
}
