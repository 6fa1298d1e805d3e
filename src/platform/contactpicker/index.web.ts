/*
 * Offers the browser's contact picker where `navigator` has `contacts`, and reduces the chosen
 * entry to its first name and its telephone numbers.
 */
import type { ContactPicker } from './types';

interface ContactsManager {
  select(fields: readonly ('name' | 'tel')[]): Promise<{ name?: string[]; tel?: string[] }[]>;
}

/** The browser's contact picker, which only Chrome on Android has. */
const manager = () => (navigator as { contacts?: ContactsManager }).contacts;

export const contactPicker: ContactPicker = {
  isAvailable: () => manager() !== undefined,
  pick: async () => {
    // Without a manager, or with an empty selection, `contact` is undefined and so is the result.
    const [contact] = (await manager()?.select(['name', 'tel'])) ?? [];
    return contact && { name: contact.name?.[0] ?? '', numbers: contact.tel ?? [] };
  },
};
