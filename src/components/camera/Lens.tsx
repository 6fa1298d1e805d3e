import { CameraView, type BarcodeType } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { IS_IOS } from '@/core/constants/device';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { files } from '@/platform/files';
import { withoutEnds } from './codabar';
import { VIDEO_BITS_PER_SECOND, type CodeFormat, type LensProps } from './types';

const SYSTEM_FORMATS: Record<CodeFormat, BarcodeType> = {
  qr: 'qr',
  ean13: 'ean13',
  ean8: 'ean8',
  code39: 'code39',
  code93: 'code93',
  code128: 'code128',
  codabar: 'codabar',
  itf: 'itf14',
};

const LAYOUT_DELAY_MS = 500;

export const Lens = ({ side, withSound, formats, onCode, onReady, onFault, handle, style }: LensProps) => {
  const camera = useRef<CameraView>(null);
  const isOpen = useIsMounted();
  // Android keeps the first size that the camera's picture gets. So the picture gets its height only when the screen
  // has finished sliding in.
  const [hasHeight, setHasHeight] = useState(IS_IOS);

  useEffect(() => {
    const wait = setTimeout(() => setHasHeight(true), LAYOUT_DELAY_MS);
    return () => clearTimeout(wait);
  }, []);

  useImperativeHandle(handle, () => ({
    takePhoto: async () => {
      if (!camera.current) throw new Error('The camera is closed.');
      return camera.current.takePictureAsync({ exif: false });
    },
    record: async () => {
      // Without a codec, iPhones ignore the bit rate.
      const video = await camera.current?.recordAsync({ codec: 'hvc1' });
      if (!video) throw new Error('The camera recorded nothing.');
      if (!isOpen.current) {
        files.discard(video.uri);
        throw new Error('The camera was closed while it recorded.');
      }
      return video.uri;
    },
    stopRecording: () => camera.current?.stopRecording(),
  }));

  return (
    <View style={style}>
      <CameraView
        ref={camera}
        facing={side}
        mode={withSound ? 'video' : 'picture'}
        videoQuality="720p"
        videoBitrate={VIDEO_BITS_PER_SECOND}
        barcodeScannerSettings={formats && { barcodeTypes: formats.map((format) => SYSTEM_FORMATS[format]) }}
        onBarcodeScanned={formats && (({ type, data }) => onCode(type === 'codabar' ? withoutEnds(data) : data))}
        onCameraReady={onReady}
        onMountError={() => onFault('missing')}
        style={hasHeight ? { flex: 1 } : { height: 0 }}
      />
    </View>
  );
};
