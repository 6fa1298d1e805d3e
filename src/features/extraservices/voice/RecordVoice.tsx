import { useRef, useState, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { IsAllowed, Press, Svg, useIsInFront } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { showToast } from '@/core/toast';
import { dialog } from '@/platform/dialog';
import { rights } from '@/platform/rights';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { isHomeInSight } from './isHomeInSight';

const BLOCKED = {
  title: 'دسترسی به میکروفون',
  message: 'برای فرمان صوتی، دسترسی تاورو به میکروفون را از بخش تنظیمات فعال کنید.',
  confirm: 'تنظیمات',
  cancel: 'لغو',
};

/** The microphone button in Home's header. The code of its sheets is loaded at the first press. */
export const RecordVoice = () => {
  const [sheets, setSheets] = useState<ReactElement>();
  const isInFront = useIsInFront();
  const presses = useRef(0);
  // Some browsers never report a permission that they have granted.
  const wasGranted = useRef(false);

  /** A press that has to ask for the permission doesn't record: the customer isn't ready to speak. */
  const checkPermission = async () => {
    const { status } = await rights.status('microphone');
    if (status === 'granted' || (status === 'undetermined' && wasGranted.current)) return true;
    const answer = await rights.request('microphone');
    wasGranted.current = answer.status === 'granted';
    // The system won't ask again, so the button would seem to do nothing.
    const isBlocked = status === 'denied' && answer.status === 'denied' && !answer.canAskAgain;
    if (isBlocked && (await dialog.ask(BLOCKED))) await rights.openSettings();
    return false;
  };

  const [openRecordingModal, isOpening] = useLockedRequest(async () => {
    if (!(await checkPermission())) return;
    const code = await import('./RecordingSheet').catch(() =>
      showToast('فرمان صوتی باز نشد', 'اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.'),
    );
    // The new key unmounts the previous command, with its timers.
    if (code && isHomeInSight() && isInFront()) setSheets(<code.RecordingSheet key={++presses.current} />);
  });

  return (
    <IsAllowed mustHave={PERMISSION_KEYS.VOICE_TO_COMMAND}>
      <Press onPress={() => void openRecordingModal()} aria-label="فرمان صوتی" style={styles.button}>
        {isOpening ? (
          <ActivityIndicator aria-label="لطفا صبر کنید" color={Colors.light} />
        ) : (
          <Svg name="Voice" size={26} color={Colors.light} />
        )}
      </Press>
      {sheets}
    </IsAllowed>
  );
};

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginStart: SPACE_AROUND.xxSmall },
});
