import {
  ADTRACR_ANDROID_TOKEN,
  ADTRACR_IOS_TOKEN,
  INFO_FOUR,
  INFO_ONE,
  INFO_THREE,
  INFO_TWO,
  SDK_SIGNATURE,
  SECURITY_ID,
} from '@/core/settings';
import { attribution } from '@/platform/attribution';
import { os } from '@/platform/os';

export const startAttribution = () => {
  attribution.start({
    appToken: os === 'ios' ? ADTRACR_IOS_TOKEN : ADTRACR_ANDROID_TOKEN,
    environment: 'sandbox',
    ...(SDK_SIGNATURE === 'true' && { appSecret: [SECURITY_ID, INFO_ONE, INFO_TWO, INFO_THREE, INFO_FOUR] }),
  });
  return attribution.stop;
};
