import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';
import { CameraSurface } from './CameraSurface';
import type { CodeFormat } from './types';
import { Viewfinder } from './Viewfinder';

interface Props {
  formats: readonly CodeFormat[];
  onCode: (text: string) => void;
  buttonLabel: string;
  onClose: () => void;
  /** Where the transparent window of the overlay is, in percent of the picture's height. */
  window?: { top: number; height: number };
}

/** A code that has been out of view for this long counts as a new one when it comes back. */
const GONE_MS = 2000;

/** The back camera, looking for codes. A code that stays in view is reported once. */
export const Scanner = ({ formats, onCode, buttonLabel, onClose, window }: Props) => {
  const bottom = useAppSelector((state) => state.app.bottom);
  const last = useRef({ text: '', seen: 0 });

  const tellNew = (text: string) => {
    const { text: before, seen } = last.current;
    last.current = { text, seen: Date.now() };
    if (text !== before || Date.now() - seen > GONE_MS) onCode(text);
  };

  return (
    <View style={styles.screen}>
      <CameraSurface formats={formats} onCode={tellNew} style={StyleSheet.absoluteFill}>
        <Viewfinder {...window} />
      </CameraSurface>
      <Button
        buttonLabel={buttonLabel}
        onSubmit={onClose}
        wrapperStyle={{ margin: SPACE_AROUND.medium, marginBottom: SPACE_AROUND.medium + bottom }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
});
