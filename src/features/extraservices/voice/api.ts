import { SPEECH_TO_COMMAND } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import type { VoiceCommand } from '@/core/types/user';

export const SpeechToCommandApi = {
  /** The recording is the form's "file". */
  speechToCommand: (formData: FormData) =>
    HttpService.post<VoiceCommand | null>(SPEECH_TO_COMMAND, formData, {
      headers: { 'content-type': 'multipart/form-data' },
    }),
};
