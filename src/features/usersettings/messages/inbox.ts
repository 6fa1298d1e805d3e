import { groupData, type DayGroup } from '@/core/util/dayGroups';
import { persianNumberToEnglish } from '@/core/util/digits';
import type { Message } from './api';

/** A new message pushes the last of each page into the next one. */
export const withoutRepeats = (messages: readonly Message[]) => {
  const seen = new Set<string>();
  return messages.filter(({ uniqueId }) => !seen.has(uniqueId) && seen.add(uniqueId));
};

/** The messages that hold the text, by day. Persian and Latin digits look alike here, so they match each other. */
export const groupedMessages = (messages: readonly Message[], search: string): DayGroup<Message>[] => {
  const wanted = persianNumberToEnglish(search);
  const holdsIt = (text?: string | null) => persianNumberToEnglish(text ?? '').includes(wanted);
  return groupData(
    messages.filter(({ title, description }) => holdsIt(title) || holdsIt(description)),
    'createdDate',
  );
};
