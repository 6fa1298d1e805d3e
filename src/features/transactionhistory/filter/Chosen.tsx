import { SelectedItem } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { recordsIn } from '@/core/util/records';
import type { FilterValue } from './fields';
import { TagStrip } from './TagsFilter';

/** The value of a "CUSTOM" field: tags, or an account with its logo and owner. */
export const Chosen = ({ value }: { value: NonNullable<FilterValue> }) => {
  const tags = useAppSelector((state) => state.tags.tags);
  const groups = useAppSelector((state) => state.contacts.destinationContacts);
  if (Array.isArray(value)) {
    return <TagStrip tags={value.map((name) => tags.find((tag) => tag.name === name) ?? { name })} />;
  }
  const contact = groups
    .flatMap(({ data, avatarId }) => recordsIn(data).map((account) => ({ ...account, avatarId })))
    .find(({ number }) => number === value);
  return (
    <SelectedItem
      number={String(value)}
      type={contact?.contactType}
      title2={contact?.title}
      avatarId={contact?.avatarId}
      logo={contact?.bank?.logo?.data}
      mimeType={contact?.bank?.logo?.mimeType}
    />
  );
};
