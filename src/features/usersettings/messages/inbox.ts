import { groupData, type DayGroup } from '@/core/util/dayGroups';
import { holdsText } from '@/core/util/digits';
import type { Message } from './api';

/** A new message moves the last one of each page to the next page, where it would appear again. */
export const withoutRepeats = (messages: readonly Message[]) => {
  const seen = new Set<string>();
  return messages.filter(({ uniqueId }) => !seen.has(uniqueId) && seen.add(uniqueId));
};

/** The messages that contain the text, grouped by day. */
export const groupedMessages = (messages: readonly Message[], search: string): DayGroup<Message>[] =>
  groupData(
    messages.filter(({ title, description }) => holdsText(title, search) || holdsText(description, search)),
    'createdDate',
  );
