/*
 * Fills the screen with a camera picture, lays the card's frame over it and hands each photo to
 * the caller. The camera surface reports when it is ready, and until then there is no shutter
 * button to press. A press runs `shoot`, which passes the photo on to `onCameraPress` and waits
 * for it, with the button disabled and a loading sign shown.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CameraSurface, Loading, Shutter, usePhoto, Viewfinder, type CameraHandle, type OnPhoto } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';

/** The frame for the card, in percent of the camera's picture. */
const CARD = { top: 30, height: 25 };

/** Photographs the back of the national card. The camera stays open until `onCameraPress` has finished. */
export const FullScreenCamera = ({ onCameraPress }: { onCameraPress: OnPhoto }) => {
  const camera = useRef<CameraHandle>(null);
  const bottom = useAppSelector((state) => state.app.bottom);
  const [isReady, setReady] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const shoot = usePhoto(camera, async (...photo) => {
    // Set when the photo arrives, before the wait, so that the shutter can't be pressed again
    // while this photo is being handled.
    setBusy(true);
    await onCameraPress(...photo);
    setBusy(false);
  });

  return (
    <View style={styles.screen}>
      <CameraSurface onReadyChange={setReady} handle={camera} style={StyleSheet.absoluteFill}>
        <Viewfinder {...CARD} />
      </CameraSurface>
      {isReady && (
        <View style={[styles.shutter, { marginBottom: SPACE_AROUND.large + bottom }]}>
          <Shutter size={84} label="گرفتن عکس" onPress={shoot} disabled={isBusy} />
        </View>
      )}
      {isBusy && <Loading />}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  shutter: { alignItems: 'center' },
});
