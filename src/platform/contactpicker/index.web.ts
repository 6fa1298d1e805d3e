import type { ContactPicker } from './types';

interface ContactsManager {
  select(fields: readonly ('name' | 'tel')[]): Promise<{ name?: string[]; tel?: string[] }[]>;
}

/** Chrome on Android has one. */
const manager = () => (navigator as { contacts?: ContactsManager }).contacts;

export const contactPicker: ContactPicker = {
  isAvailable: () => manager() !== undefined,
  pick: async () => {
    const [contact] = (await manager()?.select(['name', 'tel'])) ?? [];
    return contact && { name: contact.name?.[0] ?? '', numbers: contact.tel ?? [] };
  },
};
