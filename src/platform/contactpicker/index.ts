// The newer `Contact.presentPicker` gives only an id, and to read that contact iPhones need access to all contacts.
import { presentContactPickerAsync } from 'expo-contacts/legacy';
import type { ContactPicker } from './types';

export const contactPicker: ContactPicker = {
  isAvailable: () => true,
  pick: async () => {
    const contact = await presentContactPickerAsync();
    if (!contact) return undefined;
    return { name: contact.name ?? '', numbers: contact.phoneNumbers?.flatMap(({ number }) => number ?? []) ?? [] };
  },
};
