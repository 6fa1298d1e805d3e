import { attribution } from '@/platform/attribution';
import { startAttribution } from './attribution';

let mockSignature = '';
jest.mock('@/core/settings', () => ({
  ADTRACR_ANDROID_TOKEN: 'android',
  ADTRACR_IOS_TOKEN: 'ios',
  SECURITY_ID: 'id',
  INFO_ONE: '1',
  INFO_TWO: '2',
  INFO_THREE: '3',
  INFO_FOUR: '4',
  get SDK_SIGNATURE() {
    return mockSignature;
  },
}));

test('without a service the device has no advertising id', async () => expect(await attribution.adId()).toBeNull());

test.each([
  ['true', ['id', '1', '2', '3', '4']],
  ['True', undefined],
])('with SDK_SIGNATURE=%s the secret of the attribution service is %j', (signature, appSecret) => {
  mockSignature = signature;
  const start = jest.fn();
  attribution.sendTo({ start, setPushToken: jest.fn(), track: jest.fn(), deviceId: jest.fn(), stop: jest.fn() });
  startAttribution();
  expect(start.mock.calls).toEqual([[{ appToken: 'ios', environment: 'sandbox', appSecret }]]);
});
