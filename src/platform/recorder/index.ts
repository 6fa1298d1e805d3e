import { AudioModule, AudioQuality, IOSOutputFormat, setAudioModeAsync, type NativeAudioModule } from 'expo-audio';
import { Platform } from 'react-native';
import type { Recorder } from './types';

// This file is also type-checked for browsers, where the library's module has no such class.
const { AudioRecorder } = AudioModule as unknown as NativeAudioModule;

// The native class takes its platform's settings in one flat record.
const SETTINGS = {
  extension: '.m4a',
  sampleRate: 44_100,
  numberOfChannels: 2,
  bitRate: 128_000,
  isMeteringEnabled: false,
  ...(Platform.OS === 'ios'
    ? { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.HIGH }
    : { outputFormat: 'mpeg4', audioEncoder: 'aac', audioSource: 'mic' }),
};

/**
 * iOS records only in an audio session that allows recording. Such a session must also be allowed to play in silent
 * mode.
 */
const allowRecording = (isAllowed: boolean) =>
  setAudioModeAsync({
    allowsRecording: isAllowed,
    playsInSilentMode: true,
    interruptionMode: 'mixWithOthers',
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
  });

export const recorder: Recorder = {
  start: async () => {
    const native = new AudioRecorder(SETTINGS);
    const free = () => {
      native.release();
      return allowRecording(false);
    };
    try {
      await allowRecording(true);
      await native.prepareToRecordAsync();
      native.record();
    } catch (error) {
      await free();
      throw error;
    }
    return {
      stop: async () => {
        try {
          await native.stop();
          if (!native.uri) throw new Error('The recorder left no file.');
          return native.uri;
        } finally {
          await free();
        }
      },
    };
  },
};
