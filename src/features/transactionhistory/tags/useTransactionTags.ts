import { useRef, useState } from 'react';
import { COLORS_TAG_KEYS } from '@/core/constants/tagColors';
import { useLocked } from '@/core/hooks/useLocked';
import { mayHaveBeenDone, reportUnlessTold } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { getSuggestedTags } from '@/core/statestore/tags/actions';
import { fetchSuggestedTagApi } from '@/core/statestore/tags/fetchSuggestedTagApi';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import type { Tag } from '@/core/types/transaction';
import { isSameText } from '@/core/util/digits';
import { recordsIn } from '@/core/util/records';
import { TagsApi } from '../api';
import { checkTagLimitation } from './tagLimit';

export interface NewTag {
  name: string | null;
  color: string;
}

const namesOf = (tags: readonly Tag[]) => tags.map(({ name }) => name);

const eachNameOnce = (tags: readonly Tag[]) =>
  tags.filter((tag, index) => tags.findIndex(({ name }) => name === tag.name) === index);

/** Rises with every save, on whichever page. */
let saveCount = 0;

interface Saves {
  /** What `saveCount` was when this page last knew the transaction's tags. */
  count: number;
  queue: Promise<void>;
  newest: readonly Tag[];
  /** The tags that the bank has. Undefined after a save whose answer was lost. */
  atBank: readonly Tag[] | undefined;
}

/**
 * The tags of one transaction: those that are shown, those to choose from, and the selection that isn't saved yet.
 * `readTags` loads the transaction's tags from the bank.
 */
export function useTransactionTags(referenceKey: Id, tags: readonly Tag[], readTags: () => Promise<readonly Tag[]>) {
  const dispatch = useAppDispatch();
  const customers = useAppSelector((state) => state.tags.tags);
  const [shown, setShown] = useState(tags);
  const [created, setCreated] = useState<readonly Tag[]>([]);
  const [chosen, setChosen] = useState(() => namesOf(tags));
  const [reading, setReading] = useState<'underWay' | 'failed'>();
  const saves = useRef<Saves>({ count: saveCount, queue: Promise.resolve(), newest: tags, atBank: tags });

  // A save replaces all tags, so the transaction's own are listed even if the customer's list lacks them.
  const list = eachNameOnce([...created, ...recordsIn(customers), ...tags]).map((tag) => ({
    ...tag,
    selected: chosen.includes(tag.name),
  }));

  const [isLoading, setLoading] = useState(false);
  const load = () => {
    setLoading(true);
    void dispatch(fetchSuggestedTagApi())
      .catch(reportUnlessTold)
      .finally(() => setLoading(false));
  };

  const toggle = (name: string) =>
    setChosen((names) => (names.includes(name) ? names.filter((other) => other !== name) : [...names, name]));

  /** Resolves with true if the tag was created, and rejects if the request fails. */
  const create = async ({ name, color }: NewTag) => {
    if (!name?.trim()) {
      showToast('خطا', 'عنوان برچسب را وارد کنید.');
      return false;
    }
    if (list.some((tag) => isSameText(tag.name, name))) {
      showToast('خطا در ایجاد برچست', 'برچست ایجاد شده در لیست برچسب‌ها موجود است.');
      return false;
    }
    await TagsApi.createTag({ name, color }).catch((error: unknown) => {
      // If the answer was lost, or the bank refuses a name that already exists, the bank may have a tag that is missing
      // in the list.
      quietly(load);
      throw error;
    });
    const tag = { id: `new:${name}`, name, color };
    setCreated((before) => [tag, ...before]);
    setChosen((names) => [...names, name]);
    dispatch((_, getState) => dispatch(getSuggestedTags(eachNameOnce([tag, ...recordsIn(getState().tags.tags)]))));
    return true;
  };

  /** Shows the tags that the bank has. After a lost answer they have to be loaded. */
  const takeBack = async () => {
    const { newest } = saves.current;
    try {
      if (!saves.current.atBank) setReading('underWay');
      const atBank = (saves.current.atBank ??= await quietly(readTags));
      if (saves.current.newest !== newest) return;
      setReading(undefined);
      setShown(atBank);
      setChosen(namesOf(atBank));
    } catch (error) {
      reportUnlessTold(error);
      if (saves.current.newest === newest) setReading('failed');
    }
  };

  const send = async (choice: readonly Tag[]) => {
    try {
      const body = choice.map(({ name, color }) => ({ color: color || COLORS_TAG_KEYS.gray, name }));
      await TagsApi.appendTagToTransaction(referenceKey, { tags: body });
      saves.current.atBank = choice;
    } catch (error) {
      reportUnlessTold(error);
      if (mayHaveBeenDone(error)) saves.current.atBank = undefined;
      if (saves.current.newest === choice) await takeBack();
    } finally {
      saves.current.count = ++saveCount;
    }
  };

  // Requests run one after another, or an older selection could reach the bank last.
  const inTurn = (step: () => Promise<void>) => {
    saves.current.queue = saves.current.queue.then(step);
  };

  /**
   * Shows the selection at once, and takes it back if the bank doesn't save it. Returns false if too many tags are
   * selected.
   */
  const save = () => {
    const choice = list.filter(({ selected }) => selected).map(({ id, name, color }) => ({ id, name, color }));
    if (!checkTagLimitation(choice)) return false;
    setShown(choice);
    setReading(undefined);
    saves.current.newest = choice;
    inTurn(() => send(choice));
    return true;
  };

  /**
   * For the return to this page: the same transaction may have got other tags on a page above it, which the next save
   * here would remove.
   */
  const refresh = useLocked(() => {
    if (saves.current.count === saveCount) return;
    saves.current.count = saveCount;
    saves.current.atBank = undefined;
    inTurn(takeBack);
  });

  return { refresh, shown, reading, readAgain: () => inTurn(takeBack), list, load, isLoading, toggle, create, save };
}

export type TransactionTags = ReturnType<typeof useTransactionTags>;
