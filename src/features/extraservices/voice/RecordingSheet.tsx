/*
 * Runs one voice command: it records as soon as it is mounted, uploads the sound and turns the
 * answer into a command. The recorder reports through callbacks, which move the sheet from
 * recording to waiting and then close it. An understood command goes to VoiceActions, which is
 * rendered beside the sheet and so outlives its closing. Refs hold the sheet and the recorder, so
 * the handlers reach them without a new render.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { reportUnlessTold } from '@/core/net/errors';
import { showToast } from '@/core/toast';
import { uploadOf } from '@/core/util/uploads';
import { appState } from '@/platform/appstate';
import { files } from '@/platform/files';
import { SPACE_AROUND } from '@/theme/sizes';
import { SpeechToCommandApi } from './api';
import { readCommand, type Command } from './command';
import { listen, type Listening } from './listen';
import { RecordingVoiceContent } from './RecordingVoiceContent';
import { VoiceActions } from './VoiceActions';

/**
 * Falls back to audio/mp4 when the file's type can't be told.
 */
const understand = async (uri: string) => {
  try {
    const { form } = await uploadOf(uri, 'UserVoice', (await files.typeOf(uri)) ?? 'audio/mp4');
    return readCommand((await SpeechToCommandApi.speechToCommand(form)).data);
  } finally {
    // The request is awaited inside the try, so the recording is discarded only after the upload
    // has ended, and also when it fails.
    files.discard(uri);
  }
};

/** One voice command, from the recording, which begins on mount, to the bank's answer. */
export const RecordingSheet = () => {
  const sheet = useRef<SheetHandle>(null);
  const listening = useRef<Listening>(null);
  const [loading, setLoading] = useState(false);
  const [command, setCommand] = useState<Command>();

  const stop = () => listening.current?.stop();
  // Runs for the close button, when the app stops being active and at each dismissal, even after
  // the answer has come. So the recorder's cancel must bear repeated calls.
  const cancel = () => {
    listening.current?.cancel();
    sheet.current?.dismiss();
  };

  // The effect keeps the handlers of the first render. That works because they read refs and no
  // state.
  useEffect(() => {
    const fetchData = async (uri: string) => {
      const heard = await understand(uri).catch(reportUnlessTold);
      // A customer who has closed the sheet no longer wants the answer.
      if (sheet.current?.isOpen()) setCommand(heard);
      // Comes after the isOpen check, which would otherwise find the sheet closed and drop the
      // command.
      sheet.current?.dismiss();
    };

    sheet.current?.present();
    const recording = listen({
      // Loading is never reset: the sheet closes after the answer, and the next command is a new
      // mount.
      onStop: () => setLoading(true),
      onSound: (uri) => void fetchData(uri),
      onSilence: () => {
        showToast('صدایی ضبط نشد', 'میکروفون را بررسی کنید و دوباره تلاش کنید.');
        sheet.current?.dismiss();
      },
    });
    listening.current = recording;
    const stopWatching = appState.listen((state) => state !== 'active' && cancel());
    // Unmounting, as when a new key replaces this command, also ends a recording that still runs.
    return () => {
      stopWatching();
      recording.cancel();
    };
  }, []);

  return (
    <>
      <NewModalSheet
        ref={sheet}
        accessibilityLabel="ضبط فرمان صوتی"
        index={0}
        snapPoints={['90%']}
        indicator={false}
        pressBehavior="none"
        backHandler={false}
        enablePanDownToClose={false}
        scrollable
        headerComponent={<DetailHeader hadDivider={false} onClose={cancel} />}
        footerButtons={
          <View style={styles.footer}>
            <Button buttonLabel="انجام عملیات" onSubmit={stop} disabled={loading} />
          </View>
        }
        onDismiss={cancel}
      >
        <RecordingVoiceContent loading={loading} stopVoiceRecording={stop} />
      </NewModalSheet>
      {command && <VoiceActions voiceData={command} />}
    </>
  );
};

const styles = StyleSheet.create({
  footer: { padding: SPACE_AROUND.medium },
});
