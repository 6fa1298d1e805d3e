import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The second tap of a double tap comes within this time. */
export const DOUBLE_TAP_MS = 300;

/**
 * Takes the second tap of a double tap that has closed a sheet, a dialog or a tour. It would press what lay beneath,
 * perhaps a button that pays. `top` is 0 while nothing is open, and rises with each layer that opens above the others.
 */
export const SecondTap = ({ top }: { top: number }) => {
  const [highest, setHighest] = useState(top);
  if (top > highest) setHighest(top);
  useEffect(() => {
    if (top === highest) return;
    const timer = setTimeout(() => setHighest(top), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [top, highest]);
  // Android would leave out a view that draws nothing.
  return top < highest && <View collapsable={false} style={StyleSheet.absoluteFill} />;
};
