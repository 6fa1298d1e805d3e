import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { setCommandVoiceData } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { untilPresent } from '@/core/untilPresent';
import { appState } from '@/platform/appstate';
import { Colors } from '@/theme/colors';
import { decide, isPossible, VOICE_ACTIONS, type Command } from './command';
import { isHomeInSight } from './isHomeInSight';
import { SuggestionsBox } from './SuggestionsBox';

/** The time that the recording sheet needs to close. */
const PRESENT_AFTER_MS = 300;
const READING_MS = 3000;
const NAVIGATE_AFTER_MS = 200;

const openScreenOf = (voiceCommand: Command) => {
  const accountNumber = voiceCommand.sources[0]?.contact.number;
  switch (voiceCommand.action) {
    case VOICE_ACTIONS.TRANSFER:
      return navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.transfer });
    case VOICE_ACTIONS.CHARGE:
      return navigate(ROUTE_NAMES.topUp, { voiceCommand });
    case VOICE_ACTIONS.BILL_PAYMENT:
      return navigate(ROUTE_NAMES.bill, { voiceCommand });
    case VOICE_ACTIONS.INVOICE:
      if (accountNumber) navigate(ROUTE_NAMES.depositDetail, { accountNumber });
  }
};

/** Shows what the bank has understood, and opens the screen for it. Mounted for one command only. */
export const VoiceActions = ({ voiceData }: { voiceData: Command }) => {
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  // One timer for all steps: a choice of the customer replaces the step that was scheduled, so a command is executed
  // only once.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Schedules the waiting step anew. */
  const restart = useRef<() => void>(undefined);

  const after = (ms: number, step: () => void) => {
    clearTimeout(timer.current);
    restart.current = () => after(ms, step);
    timer.current = setTimeout(() => {
      restart.current = undefined;
      if (isHomeInSight()) step();
    }, ms);
  };

  const doActions = (command: Command) => {
    if (command.action === VOICE_ACTIONS.BALANCE) return;
    sheet.current?.dismiss();
    after(NAVIGATE_AFTER_MS, () => openScreenOf(command));
  };

  const begin = useEffectEvent(() => {
    dispatch(setCommandVoiceData(isPossible(voiceData) ? voiceData : {}));
    after(PRESENT_AFTER_MS, () => {
      sheet.current?.present();
      if (decide(voiceData) === 'follow') after(READING_MS, () => doActions(voiceData));
    });
  });

  useEffect(() => {
    begin();
    // On phones a timer stops while the app is in the background, and would fire as soon as the customer returns. So the
    // step waits anew then: the customer hasn't read what was understood.
    const stopWatching = appState.listen(() => {
      clearTimeout(timer.current);
      void untilPresent().then(() => restart.current?.());
    });
    return () => {
      stopWatching();
      clearTimeout(timer.current);
      restart.current = undefined;
    };
  }, []);

  return (
    <NewModalSheet
      ref={sheet}
      accessibilityLabel="فرمان صوتی شما"
      index={0}
      snapPoints={[voiceData.destinations.length === 1 && isPossible(voiceData) ? '35%' : '50%', '90%']}
      indicator={false}
      pressBehavior="none"
      scrollable
      style={styles.sheet}
      headerComponent={<DetailHeader hadDivider={false} />}
    >
      <SuggestionsBox voiceData={voiceData} onNavigate={doActions} />
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.background },
});
