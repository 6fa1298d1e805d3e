import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { mouseDrag } from './mouseDrag';

interface Props extends Omit<ScrollViewProps, 'horizontal'> {
  ref?: Ref<ScrollView | null>;
}

/** A row that scrolls sideways. If it contains no controls, pass `tabIndex={0}`, so that the keyboard can scroll it. */
export const SidewaysScroll = ({ ref, ...others }: Props) => {
  const row = useRef<ScrollView>(null);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => row.current, []);
  useEffect(() => mouseDrag(row.current, others.snapToInterval), [others.snapToInterval]);
  return <ScrollView horizontal showsHorizontalScrollIndicator={false} {...others} ref={row} />;
};
