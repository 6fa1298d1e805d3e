import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { PlayerProps } from './types';

export const Player = ({ uri, playing, onRest, style }: PlayerProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const rest = useEffectEvent(() => onRest());

  useEffect(() => {
    if (!playing) return;
    let isWanted = true;
    // Browsers don't allow sound before the customer has touched the page, and can't play some videos at all.
    video.current?.play().catch(() => {
      if (isWanted) rest();
    });
    return () => {
      isWanted = false;
    };
  }, [uri, playing]);

  const end = () => {
    if (video.current) video.current.currentTime = 0;
    onRest();
  };

  return (
    <View style={style}>
      <video
        ref={video}
        src={uri}
        playsInline
        preload="auto"
        onEnded={end}
        style={{ width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </View>
  );
};
