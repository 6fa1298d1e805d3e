// The newer `Contact.presentPicker` gives an id only, and an iPhone would want the right to all contacts to read it.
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
