import type { Recorder } from './types';

export const recorder: Recorder = {
  start: async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    const turnOff = () => stream.getTracks().forEach((track) => track.stop());
    try {
      // Each browser records in a format of its own, which the file's type tells.
      const media = new MediaRecorder(stream);
      const parts: Blob[] = [];
      media.ondataavailable = ({ data }) => parts.push(data);
      // The recorder also stops by itself, for example when the microphone is unplugged.
      const stopped = new Promise((resolve) => (media.onstop = resolve));
      media.start();
      return {
        stop: async () => {
          if (media.state !== 'inactive') media.stop();
          turnOff();
          await stopped;
          const sound = new Blob(parts, { type: parts[0]?.type });
          if (sound.size === 0) throw new Error('Nothing was recorded.');
          return URL.createObjectURL(sound);
        },
      };
    } catch (error) {
      turnOff();
      throw error;
    }
  },
};
