/*
 * Plays the video at a URI without the native controls. At its end, the video is paused and set
 * back to the start before `onRest` is called.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, type ComponentProps } from 'react';
import type { PlayerProps } from './types';

export const Player = ({ uri, playing, onRest, style }: PlayerProps) => {
  const player = useVideoPlayer(uri);
  // An effect event calls the latest `onRest`, so the listener below is added anew only for
  // another player.
  const rest = useEffectEvent(() => {
    player.pause();
    player.currentTime = 0;
    onRest();
  });

  useEffect(() => {
    const end = player.addListener('playToEnd', () => rest());
    return () => end.remove();
  }, [player]);

  useEffect(() => {
    if (playing) player.play();
  }, [player, playing]);

  // expo-video's types expect the player for browsers, which don't use this file.
  const own = player as ComponentProps<typeof VideoView>['player'];
  return <VideoView player={own} nativeControls={false} contentFit="cover" surfaceType="textureView" style={style} />;
};
