/*
 * Chooses what fills the sheet for the current step and turns what the customer does there into
 * moves for `tell` or into calls such as `compare` and `readCard`. The camera and the filming step
 * take the whole sheet, since they bring their own layout; the other steps share a scroll view
 * with the explanation on top and `Step` below. A loading sign lies over either of them while
 * `loading` is set.
 */
import { StyleSheet, View } from 'react-native';
import { Filming, Loading, SheetScrollView } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { AuthenticationInPerson } from './AuthenticationInPerson';
import { FailedAuthentication } from './FailedAuthentication';
import { FinalLottie, TryAgain } from './FinalLottie';
import { FormConfirmation } from './FormConfirmation';
import { FullScreenCamera } from './FullScreenCamera';
import { IntroStep } from './IntroStep';
import { StepInfo } from './StepInfo';
import type { Identity } from './useIdentityCheck';

interface Props extends Identity {
  openVideoRules: () => void;
}

/**
 * Renders the part of a step that lies below its explanation. It keeps no state: each case reads
 * `check` and answers with a move, and `moved` decides where that leads.
 */
const Step = ({ check, tell, customer, cardData, loading, loadAgain, pass, compare }: Identity) => {
  // The same move serves two steps: from the first it leads to the introduction, and from there to
  // the video.
  const goOn = () => tell({ move: 'begin' });
  switch (check.step) {
    case 'AUTHENTICATION_IN_PERSON':
      // If loading has to be repeated, the ways to prove one's identity stay hidden. While the
      // repeat runs the button goes too, so it can't be pressed twice.
      if (loadAgain) return !loading && <TryAgain onPress={loadAgain} />;
      return <AuthenticationInPerson permissions={customer.permissions} onPress={goOn} onPassed={pass} />;
    case 'INTRODUCTION_STEPS':
      return <IntroStep onPress={goOn} />;
    case 'CONFIRMATION_FORM':
      return (
        <FormConfirmation
          {...cardData}
          fastAuthenticationCardDataRequired={customer.needsCardData}
          permissions={customer.permissions}
          video={check.video?.uri}
          onChange={(typed) => tell({ move: 'write', ...typed })}
          goToCamera={() => tell({ move: 'photograph' })}
          onPress={compare}
        />
      );
    case 'WAITING':
      // `back` has an effect here only after a failure; while the bank compares, `moved` ignores
      // it.
      return <FinalLottie failure={check.failure} onBack={() => tell({ move: 'back' })} onPress={compare} />;
    case 'FAILED_AUTHENTICATION':
    case 'PENDING_AUTHENTICATION':
      // A new try drops the old video and replaces the whole verdict. If the old `reason` stayed,
      // `StepInfo` would show it in place of the next steps' descriptions. From a pending check,
      // `begin` changes nothing.
      return (
        <FailedAuthentication
          verdict={check.verdict}
          onPress={() => tell({ move: 'begin', video: undefined, verdict: { seconds: 0 } })}
        />
      );
    // `LoginAuthenticationTemplate` renders these two steps itself, outside the scroll view.
    case 'TAKING_VIDEO':
    case 'TAKE_BACK_CARD_PIC':
      return null;
  }
};

/** Renders the current step of the identity check. */
export const LoginAuthenticationTemplate = ({ openVideoRules, ...identity }: Props) => {
  const { check, tell, customer, loading, readCard } = identity;
  const bottom = useAppSelector((state) => state.app.bottom);
  const info = (
    <StepInfo
      check={check}
      fastAuthenticationCardDataRequired={customer.needsCardData}
      speechText={customer.speech}
      openVideoRules={openVideoRules}
    />
  );
  // The `key` on the scroll view makes React mount a new one for each step, so a step doesn't
  // start at the scroll position of the one before.
  return (
    <View style={styles.sheet}>
      {check.step === 'TAKE_BACK_CARD_PIC' ? (
        <FullScreenCamera onCameraPress={readCard} />
      ) : check.step === 'TAKING_VIDEO' ? (
        <Filming info={info} bottom={bottom} onFilmed={(video) => tell({ move: 'film', video })} />
      ) : (
        <SheetScrollView
          key={check.step}
          contentContainerStyle={[styles.step, { paddingBottom: SPACE_AROUND.medium + bottom }]}
        >
          {info}
          <Step {...identity} />
        </SheetScrollView>
      )}
      {loading && <Loading />}
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: Colors.background },
  step: { flexGrow: 1, gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
});
