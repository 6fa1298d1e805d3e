import { Camera } from 'expo-camera';
import * as Contacts from 'expo-contacts';
import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';
import type { Right, Rights, RightTo } from './types';

const SYSTEM: Record<RightTo, Record<'status' | 'request', () => Promise<Right>>> = {
  camera: { status: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  microphone: { status: Camera.getMicrophonePermissionsAsync, request: Camera.requestMicrophonePermissionsAsync },
  contacts: { status: Contacts.getPermissionsAsync, request: Contacts.requestPermissionsAsync },
  notifications: { status: Notifications.getPermissionsAsync, request: () => Notifications.requestPermissionsAsync() },
};

const outline = ({ status, canAskAgain }: Right): Right => ({ status, canAskAgain });

export const rights: Rights = {
  status: async (to) => outline(await SYSTEM[to].status()),
  request: async (to) => outline(await SYSTEM[to].request()),
  openSettings: () => Linking.openSettings(),
};
