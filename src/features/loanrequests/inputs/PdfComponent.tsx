/*
 * Shows a document in a box half as high as the window. The file id doesn't have to be stored from
 * here, since settle enters it as the field's value.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PdfViewer } from '@/components';
import { Colors } from '@/theme/colors';
import { ROUND } from '@/theme/sizes';
import { useFileAddress } from '../uploads/useFileAddress';
import type { InputProps } from './types';

export const PdfComponent = ({ parameter: { label, defaultValue } }: InputProps) => {
  const uri = useFileAddress(defaultValue?.fileId);
  const { height } = useWindowDimensions();
  // Nothing is shown while there is no address. This return must stay below both hooks, which have
  // to run on every render.
  if (!uri) return null;
  return (
    <View style={[styles.box, { height: height / 2 }]}>
      <PdfViewer uri={uri} title={label ?? undefined} />
      <View style={styles.band} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: ROUND.medium, overflow: 'hidden', backgroundColor: Colors.light },
  band: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 8, backgroundColor: 'rgba(204,204,204,0.15)' },
});
