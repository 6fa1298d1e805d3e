import { links } from '@/platform/links';
import { showToast } from './toast';

/** Opens an address that the customer has pressed, in the app that is made for it, and says so when there is none. */
export const openOutside = (address: string): Promise<boolean> =>
  links.open(address).then(
    () => true,
    () => {
      showToast('لینک باز نشد', 'برنامه‌ای برای باز کردن این لینک پیدا نشد.');
      return false;
    },
  );
