import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { VIDEO_BITS_PER_SECOND, type LensProps, type Photo } from './types';

/** In order of preference: the bank stores identity videos as MP4, but not every browser can record one. */
const VIDEO_TYPES = ['video/mp4', 'video/webm'];

const stop = (stream: MediaStream | undefined) => stream?.getTracks().forEach((track) => track.stop());

async function photograph(video: HTMLVideoElement | null): Promise<Photo> {
  const canvas = document.createElement('canvas');
  const width = (canvas.width = video?.videoWidth ?? 0);
  const height = (canvas.height = video?.videoHeight ?? 0);
  if (video) canvas.getContext('2d')?.drawImage(video, 0, 0);
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.95));
  if (!picture) throw new Error('The camera shows nothing yet.');
  return { uri: URL.createObjectURL(picture), width, height };
}

function record(recorder: MediaRecorder, isOpen: () => boolean): Promise<string> {
  const parts: Blob[] = [];
  return new Promise((resolve, reject) => {
    recorder.ondataavailable = ({ data }) => parts.push(data);
    recorder.onerror = () => reject(new Error('The browser could not record.'));
    recorder.onstop = () => {
      const video = new Blob(parts, { type: recorder.mimeType });
      if (isOpen() && video.size > 0) resolve(URL.createObjectURL(video));
      else reject(new Error('The camera was closed before there was a video.'));
    };
    recorder.start();
  });
}

export const Lens = ({ side, withSound, formats, onCode, onReady, onFault, handle, style }: LensProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const stream = useRef<MediaStream>(undefined);
  const recorder = useRef<MediaRecorder>(undefined);
  const tellCode = useEffectEvent(onCode);
  const tellFault = useEffectEvent(onFault);

  useEffect(() => {
    let isMounted = true;
    const open = async () => {
      const opened = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: side === 'back' ? 'environment' : 'user', width: { ideal: withSound ? 1280 : 1920 } },
        audio: withSound,
      });
      if (!isMounted || !video.current) return stop(opened);
      stream.current = opened;
      video.current.srcObject = opened;
      opened.getVideoTracks()[0]?.addEventListener('ended', () => tellFault('busy'));
    };
    open().catch((error: unknown) => {
      const isBusy = error instanceof DOMException && ['NotReadableError', 'AbortError'].includes(error.name);
      if (isMounted) tellFault(isBusy ? 'busy' : 'missing');
    });
    return () => {
      isMounted = false;
      stop(stream.current);
      stream.current = undefined;
    };
  }, [side, withSound]);

  useEffect(() => {
    if (!formats) return;
    let end: (() => void) | undefined;
    let isMounted = true;
    import('./codes').then(
      ({ watchCodes }) => {
        if (isMounted && video.current) end = watchCodes(video.current, formats, (text) => tellCode(text));
      },
      () => tellFault('busy'),
    );
    return () => {
      isMounted = false;
      end?.();
    };
  }, [formats]);

  useImperativeHandle(handle, () => ({
    takePhoto: () => photograph(video.current),
    record: async () => {
      const source = stream.current;
      if (!source) throw new Error('The camera is closed.');
      const type = VIDEO_TYPES.find((one) => MediaRecorder.isTypeSupported(one));
      recorder.current = new MediaRecorder(source, { mimeType: type, videoBitsPerSecond: VIDEO_BITS_PER_SECOND });
      return record(recorder.current, () => stream.current === source);
    },
    stopRecording: () => {
      if (recorder.current?.state === 'recording') recorder.current.stop();
    },
  }));

  return (
    <View style={style}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        onPlaying={onReady}
        style={{
          width: '100%',
          height: '100%',
          objectFit: 'cover',
          transform: side === 'front' ? 'scaleX(-1)' : undefined,
        }}
      />
    </View>
  );
};
