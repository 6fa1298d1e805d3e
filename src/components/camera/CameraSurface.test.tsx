import { NavigationContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';
import type { ContextType } from 'react';
import { AppState } from 'react-native';
import { session } from '@/core/session';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { CameraSurface } from './CameraSurface';

jest.mock('@/platform/rights', () => ({ rights: { status: async () => ({ status: 'granted', canAskAgain: true }) } }));

let isFocused = true;
const listeners = new Map<string, () => void>();
const navigation = {
  isFocused: () => isFocused,
  addListener: (event: string, listener: () => void) => {
    listeners.set(event, listener);
    return () => listeners.delete(event);
  },
} as unknown as ContextType<typeof NavigationContext>;

const turn = (event: 'focus' | 'blur') => () => {
  isFocused = event === 'focus';
  listeners.get(event)?.();
};

it.each([
  ['the lock', session.lock, () => session.open()],
  ['another screen', turn('blur'), turn('focus')],
])('releases the camera under %s, and opens it again afterwards', async (_, cover, uncover) => {
  const cameras = () => screen.UNSAFE_queryAllByType(CameraView).length;
  AppState.currentState = 'active';
  session.open('0012345679');
  drawWithStore(
    <NavigationContext value={navigation}>
      <CameraSurface />
    </NavigationContext>,
  );
  await act(async () => {});
  expect(cameras()).toBe(1);

  await act(async () => cover());
  expect(cameras()).toBe(0);
  await act(async () => uncover());
  expect(cameras()).toBe(1);
});
