import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

let known: boolean | undefined;

/** Whether the customer has asked the device for less motion; undefined until the device has told. */
export function useReducedMotion(): boolean | undefined {
  const [reduced, setReduced] = useState(known);

  useEffect(() => {
    const update = (value: boolean) => {
      known = value;
      setReduced(value);
    };
    AccessibilityInfo.isReduceMotionEnabled().then(update, () => update(false));
    const listener = AccessibilityInfo.addEventListener('reduceMotionChanged', update);
    return () => listener.remove();
  }, []);

  return reduced;
}
