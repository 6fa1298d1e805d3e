import { rights } from '@/platform/rights';
import type { Right, RightTo } from '@/platform/rights/types';
import { getCameraAndMicrophonePermission } from './deviceRights';

jest.mock('@/platform/rights', () => ({ rights: { status: jest.fn(), request: jest.fn(), openSettings: jest.fn() } }));

const answers =
  (status: Record<string, Right['status']>) =>
  async (to: RightTo): Promise<Right> => ({
    status: status[to] ?? 'undetermined',
    canAskAgain: true,
  });

it.each([
  ['asks nobody when both are given', { camera: 'granted', microphone: 'granted' }, {}, ['granted']],
  [
    'asks for what is missing',
    { camera: 'granted' },
    { camera: 'granted', microphone: 'granted' },
    ['asked', 'granted'],
  ],
  [
    'leads to the settings when one is refused',
    {},
    { camera: 'denied', microphone: 'granted' },
    ['asked', 'denied', 'settings'],
  ],
  ['does nothing when the customer turned away from a question', {}, { camera: 'granted' }, ['asked']],
] as const)('%s', async (_, before, after, steps) => {
  const seen: string[] = [];
  jest.mocked(rights.status).mockImplementation(answers(before));
  jest.mocked(rights.request).mockImplementation(answers(after));
  jest.mocked(rights.openSettings).mockImplementation(async () => void seen.push('settings'));

  let asked: Promise<void> | undefined;
  await getCameraAndMicrophonePermission(
    (request) => {
      seen.push('asked');
      asked = request();
    },
    () => seen.push('granted'),
    () => seen.push('denied'),
  );
  await asked;
  expect(seen).toEqual(steps);
});
