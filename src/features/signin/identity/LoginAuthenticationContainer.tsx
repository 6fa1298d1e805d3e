/*
 * Puts the identity check into sheets and ties their opening and closing to the state from
 * `useIdentityCheck`. The main sheet opens by itself and can't be swiped or tapped away, so the
 * header's back and cancel buttons are the ways out, shown only when `may` and `mayCancel` allow
 * them. When `check.passed` is set, the main sheet gives way to the success sheet, and the
 * dismissal of that one calls `onPassed`.
 */
import { useEffect, useState } from 'react';
import { ActionHeader, Confirmation, NewModalSheet, TitledSheet, VideoRules, type SheetHandle } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';
import type { PasswordStepParams } from '../types';
import { may, mayCancel } from './check';
import { CheckBar } from './CheckBar';
import { LoginAuthenticationTemplate } from './LoginAuthenticationTemplate';
import { CONFIRMATION_DESCRIPTION, STEPS_DETAILS } from './steps';
import { SuccessComponent } from './SuccessComponent';
import { useIdentityCheck } from './useIdentityCheck';

export interface IdentityCheckProps {
  /** The state of the identity check at the time of the sign-in. */
  params: PasswordStepParams;
  /** The bank has confirmed the customer's identity, and the customer has been told. The password is next. */
  onPassed: () => void;
}

/** By then the password step has finished its opening animation. */
const OPENS_AFTER_MS = 400;
/**
 * Counted, like the closing time below, from the moment the check has passed, so the success sheet
 * stays for about 5.8 seconds: 6000 - 200 ms.
 */
const SUCCESS_OPENS_AFTER_MS = 200;
const SUCCESS_CLOSES_AFTER_MS = 6000;

export default function LoginAuthenticationContainer({ params, onPassed }: IdentityCheckProps) {
  const identity = useIdentityCheck(params);
  const { check, tell, cancel } = identity;
  // Set by the cancel button, it only opens the question whether to leave; `cancel` runs when the
  // customer confirms.
  const [isLeaving, setLeaving] = useState(false);
  // The handles are kept in state and not in refs, so that the arrival of a handle renders again
  // and reruns the effects that depend on it.
  const [sheet, setSheet] = useState<SheetHandle>();
  const [rules, setRules] = useState<SheetHandle>();
  const [success, setSuccess] = useState<SheetHandle>();

  // The first run may have no handle yet. Its timer is cleared when the handle arrives, and the
  // delay starts anew from there.
  useEffect(() => {
    const opening = setTimeout(() => sheet?.present(), OPENS_AFTER_MS);
    return () => clearTimeout(opening);
  }, [sheet]);

  useEffect(() => {
    if (!check.passed) return;
    sheet?.dismiss();
    const opening = setTimeout(() => success?.present(), SUCCESS_OPENS_AFTER_MS);
    const closing = setTimeout(() => success?.dismiss(), SUCCESS_CLOSES_AFTER_MS);
    // Without this, a timer could still open or close the success sheet after the component is
    // gone, or run twice when a handle changes.
    return () => {
      clearTimeout(opening);
      clearTimeout(closing);
    };
  }, [check.passed, sheet, success]);

  return (
    <>
      <NewModalSheet
        accessibilityLabel="احراز هویت"
        getRef={setSheet}
        snapPoints={['95%']}
        index={0}
        indicator={false}
        backHandler={false}
        pressBehavior="none"
        enablePanDownToClose={false}
        enableContentPanningGesture={false}
        enableHandlePanningGesture={false}
        isPage
        headerComponent={
          <CheckBar
            title={STEPS_DETAILS[check.step].screenTitle}
            onBackPress={may(check, 'back') ? () => tell({ move: 'back' }) : undefined}
            onCancelPress={mayCancel(check) ? () => setLeaving(true) : undefined}
          />
        }
      >
        <LoginAuthenticationTemplate {...identity} openVideoRules={() => rules?.present()} />
      </NewModalSheet>
      <NewModalSheet
        accessibilityLabel="قوانین ضبط ویدئو"
        getRef={setRules}
        snapPoints={['70%']}
        index={0}
        indicator={false}
        enableContentPanningGesture={false}
        headerComponent={<ActionHeader onCancel={() => rules?.dismiss()} />}
        style={{ padding: SPACE_AROUND.medium }}
      >
        <VideoRules />
      </NewModalSheet>
      <TitledSheet
        accessibilityLabel="نتیجه احراز هویت"
        getRef={setSuccess}
        snapPoints={['50%']}
        scrollable={false}
        onDismiss={onPassed}
      >
        <SuccessComponent />
      </TitledSheet>
      <Confirmation
        modalVisible={isLeaving}
        description={CONFIRMATION_DESCRIPTION}
        onPress={cancel}
        onClose={() => setLeaving(false)}
      />
    </>
  );
}
