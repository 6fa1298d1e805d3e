import { useEffect, useEffectEvent, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Loading } from '@/components/lottie/Loading';
import { Colors } from '@/theme/colors';
import { CameraNotice } from './CameraNotice';
import { Lens } from './Lens';
import type { CameraFault, CameraHandle, CameraSide, CodeFormat } from './types';
import { useCameraRights } from './useCameraRights';
import { useIsInSight } from './useIsInSight';

interface Props {
  side?: CameraSide;
  /** Also asks for the microphone, for videos. */
  withSound?: boolean;
  /** False releases the camera. */
  active?: boolean;
  /** The kinds of codes to look for. Pass the same array at each render. */
  formats?: readonly CodeFormat[];
  onCode?: (text: string) => void;
  /** True once the picture is there, false when the camera has been released. */
  onReadyChange?: (isReady: boolean) => void;
  handle?: Ref<CameraHandle>;
  /** Shown when the customer hasn't given permission to use the camera. */
  refusalText?: string;
  style?: StyleProp<ViewStyle>;
  /** Rendered over the camera's picture. */
  children?: ReactNode;
}

const FAULTS: Record<CameraFault, string> = {
  missing: 'دوربینی روی این دستگاه پیدا نشد.',
  busy: 'دوربین در دسترس نیست. شاید برنامه دیگری از آن استفاده کند.',
};

const WITHOUT_MICROPHONE = 'برای ضبط ویدئو نیاز به دسترسی دوربین و میکروفون است.';

type OpenProps = Required<Pick<Props, 'side' | 'withSound'>> &
  Pick<Props, 'onCode' | 'onReadyChange' | 'handle' | 'children'> & {
    formats: Props['formats'];
    onFault: (fault: CameraFault) => void;
  };

const OpenCamera = ({ handle = null, onCode, onReadyChange, children, ...lens }: OpenProps) => {
  const [isReady, setReady] = useState(false);
  const tell = useEffectEvent((now: boolean) => onReadyChange?.(now));
  useEffect(() => {
    if (!isReady) return;
    tell(true);
    return () => tell(false);
  }, [isReady]);

  return (
    <>
      <Lens
        {...lens}
        handle={handle}
        onCode={(text) => onCode?.(text)}
        onReady={() => setReady(true)}
        style={StyleSheet.absoluteFill}
      />
      {isReady ? children : <Loading />}
    </>
  );
};

/**
 * Every use of the camera goes through this component: it asks for permission, says what is wrong when there is no
 * picture, and releases the camera when it is inactive, out of sight or unmounted.
 */
export const CameraSurface = ({
  side = 'back',
  withSound = false,
  active = true,
  refusalText = 'لطفاً دسترسی دوربین به تاورو را از بخش تنظیمات فعال کنید.',
  formats,
  style,
  ...others
}: Props) => {
  const { isAllowed, refused, askAgain } = useCameraRights(withSound);
  const isInSight = useIsInSight();
  const [fault, setFault] = useState<CameraFault>();

  return (
    <View style={[styles.surface, !refused && !fault && styles.dark, style]}>
      {isAllowed && active && isInSight && !fault && (
        <OpenCamera key={side} {...others} formats={formats} side={side} withSound={withSound} onFault={setFault} />
      )}
      {refused && (
        <CameraNotice
          text={refused === 'microphone' ? WITHOUT_MICROPHONE : refusalText}
          buttonLabel="درخواست دسترسی"
          onPress={() => void askAgain()}
        />
      )}
      {fault && <CameraNotice text={FAULTS[fault]} buttonLabel="تلاش مجدد" onPress={() => setFault(undefined)} />}
    </View>
  );
};

const styles = StyleSheet.create({
  surface: { overflow: 'hidden' },
  dark: { backgroundColor: Colors.dark },
});
