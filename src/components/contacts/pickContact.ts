import { IS_IOS } from '@/core/constants/device';
import { contactPicker } from '@/platform/contactpicker';
import type { Contact } from '@/platform/contactpicker/types';
import { dialog } from '@/platform/dialog';
import { rights } from '@/platform/rights';

/** Dashes, white space, and the direction marks that address books put around numbers. */
const FILLERS = /[-\s\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;

async function askForContacts() {
  // The contact picker of iPhones passes on the one chosen contact without any permission.
  if (IS_IOS) return true;
  const before = await rights.status('contacts');
  if (before.status === 'granted') return true;

  const refusedOnce = before.status === 'denied' && before.canAskAgain;
  const why = { title: 'مخاطبین', message: 'برای انجام این کار به تاورو دسترسی لازم را می‌دهید؟', confirm: 'تایید' };
  if (refusedOnce && !(await dialog.ask(why))) return false;

  const { status, canAskAgain } = await rights.request('contacts');
  if (status === 'granted' || canAskAgain) return status === 'granted';
  const toSettings = await dialog.ask({
    title: 'مجوز دسترسی به مخاطبین :',
    message: 'جهت دسترسی به مخاطبین نیاز هست تا از طریق تنظیمات گوشی خود اقدام نمائید',
    confirm: 'تنظیمات',
    cancel: 'لغو',
  });
  if (toSettings) await rights.openSettings();
  return false;
}

/**
 * The picked contact, each of its numbers once. Undefined after a cancel, a refusal or a failure: the number can still
 * be typed.
 */
export async function pickContact(): Promise<Contact | undefined> {
  try {
    const contact = (await askForContacts()) ? await contactPicker.pick() : undefined;
    const numbers = contact?.numbers.map((number) => number.replace(FILLERS, '')).filter(Boolean);
    return contact && { name: contact.name, numbers: [...new Set(numbers)] };
  } catch {
    return undefined;
  }
}
