import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { ListPair } from '@/core/types/common';
import type { Contact, DestinationGroup } from '@/core/types/contact';
import type { VoiceCommand } from '@/core/types/user';
import { recordsIn } from '@/core/util/records';
import type { SourceRecord } from '../account';
import { withContacts } from './groups';

type Named = VoiceCommand['sources'];

const isNamed = (named: Named, { id }: { id?: unknown }) => recordsIn(named).some(({ contact }) => contact.id === id);

/** The saved destinations that match the voice command; if only one does, that contact alone. */
export function filterDestinationBasedOnVoiceCommand(groups: DestinationGroup[], { destinations }: VoiceCommand) {
  const found = withContacts(groups, ({ data }) => data.filter((contact) => isNamed(destinations, contact)));
  const [first, second] = found.flatMap(({ data }) => data);
  return first && !second ? first : found;
}

/** Keeps only the accounts that match the voice command. A list without a match stays complete. */
export function filterSourcesBasedOnVoiceCommand<Item extends SourceRecord>(
  { favoriteItems, otherItems }: ListPair<Item>,
  { sources }: VoiceCommand,
): ListPair<Item> {
  const named = (items: Item[]) => {
    const found = items.filter((item) => isNamed(sources, item));
    return found.length > 0 ? found : items;
  };
  return { favoriteItems: named(favoriteItems), otherItems: named(otherItems) };
}

/**
 * Opens the screen where the customer chooses what the voice command doesn't say. If the destination is still to be
 * chosen, nothing opens, and the possible destinations are returned.
 */
export function selectWhichScreenBasedOnVoiceCommand(
  voiceData: VoiceCommand,
  destination: Contact | DestinationGroup[],
) {
  const [source, another] = recordsIn(voiceData.sources);
  if (Array.isArray(destination) || !source) return { destination, source: source?.contact };
  if (another) {
    navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.transfer, params: { destination, voiceData } });
  } else {
    const info = { ...source.contact, accountNumber: source.contact.number };
    navigate(ROUTE_NAMES.amount, { destination, source: { info, type: 'DEPOSIT' }, voiceData });
  }
  return undefined;
}
