import { useCallback, useEffect, useRef, useState } from 'react';
import type { ContactType } from '@/core/constants/transfers';
import { useCurrent } from '@/core/hooks/useCurrent';
import { useReturn } from '@/core/hooks/useReturn';
import { noteDoubt } from '@/core/net/changes';
import { reportUnlessTold } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import type { Id } from '@/core/types/common';
import { recordsIn } from '@/core/util/records';
import { ContactsApi } from '../api';
import type { NewContact, SavedContact } from '../types';

type Change = (items: SavedContact[]) => SavedContact[];

const retitled =
  ({ id, title }: SavedContact): Change =>
  (items) =>
    items.map((item) => (item.id === id ? { ...item, title } : item));

const without =
  ({ id }: SavedContact): Change =>
  (items) =>
    items.filter((item) => item.id !== id);

const withItem =
  (item: SavedContact, index = Infinity): Change =>
  (items) =>
    items.some(({ id }) => id === item.id) ? items : [...items.slice(0, index), item, ...items.slice(index)];

/**
 * The customer's saved bills, numbers, loans or plates, as the bank has them: a renamed one goes back with everything
 * that it came with. `items` is undefined until they are loaded.
 */
export function useSavedItems(contactType: ContactType, subType?: string) {
  const { data, isWithheld, loading, failed, reload } = useCurrent(
    useCallback(
      async () =>
        recordsIn((await ContactsApi.getContacts({ contactType, subType })).data).filter(({ number }) => number),
      [contactType, subType],
    ),
  );
  // Another page may have renamed or deleted an item.
  useReturn(reload);

  const [edited, setEdited] = useState<{ of: typeof data; items: SavedContact[] }>();
  if (data && edited?.of !== data) setEdited({ of: data, items: data });
  const items = data && edited?.items;
  const apply = (change: Change) => setEdited((before) => before && { ...before, items: change(before.items) });

  const newest = useRef(new Map<Id, Change>()).current;
  const wasRefused = useRef(false);
  const isLoading = useRef(loading);
  useEffect(() => {
    isLoading.current = loading;
  }, [loading]);

  /** After each change: a list that is on its way may be from before it, and would take it back. */
  const replaceOldList = () => void ((wasRefused.current || isLoading.current) && quietly(reload));

  /** Shows a change at once, and takes it back if the bank refuses it. */
  const attempt = (id: Id, request: Promise<unknown>, change: Change, undo: Change) => {
    newest.set(id, change);
    apply(change);
    // The answer to an earlier title must not replace the one that was typed after it.
    const settle = (result: Change) => newest.get(id) === change && apply(result);
    return (
      request
        .catch(noteDoubt)
        .then(
          // Applied again, since a list that was loaded meanwhile may be from before the change.
          () => settle(change),
          (error: unknown) => {
            settle(undo);
            reportUnlessTold(error);
            wasRefused.current = true;
          },
        )
        // If an earlier change is refused too, `undo` brings back a title that the bank never had. So the list is asked for.
        .then(replaceOldList)
    );
  };

  return {
    items,
    isWithheld,
    failed: failed && !loading,
    reload,
    add: async (contact: NewContact) => {
      const { data: added } = await ContactsApi.addContact(contact).catch(noteDoubt);
      if (!items || added?.id === undefined) return void reload();
      apply(withItem(added));
      replaceOldList();
    },
    rename: (item: SavedContact, title: string) => {
      const renamed = { ...item, title };
      return attempt(item.id, ContactsApi.updateContacts(renamed, item.id), retitled(renamed), retitled(item));
    },
    remove: (item: SavedContact) => {
      const index = items?.findIndex(({ id }) => id === item.id);
      return attempt(item.id, ContactsApi.deleteContacts(item.id), without(item), withItem(item, index));
    },
  };
}

export type SavedItems = ReturnType<typeof useSavedItems>;
