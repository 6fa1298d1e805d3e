import { isRefusal } from '@/core/net/errors';
import { HttpError } from '@/core/net/transport';
import { session } from '@/core/session';
import type { Id } from '@/core/types/common';

interface Filing {
  service: string;
  isOnItsWay: boolean;
}

/**
 * New requests that the bank may have, though the customer hasn't seen them in the list: the first step is still on its
 * way, its answer was lost, or it came after the page had closed.
 */
let unseen: readonly Filing[] = [];
session.onCustomerForgotten(() => {
  unseen = [];
});

const unseenOf = (serviceId: Id) => unseen.filter(({ service }) => service === String(serviceId));
const forget = (seen: readonly Filing[]) => {
  unseen = unseen.filter((filing) => !seen.includes(filing));
};

/** Whether another new request may be a second one. */
export const mayBeFiledAlready = (serviceId: Id) => unseenOf(serviceId).length > 0;

/** For the first step of a new request. `isSeen` tells whether the customer learns from the answer that it is filed. */
export const filing = async <Answer>(serviceId: Id, saving: Promise<Answer>, isSeen: (answer: Answer) => boolean) => {
  const own: Filing = { service: String(serviceId), isOnItsWay: true };
  unseen = [...unseen, own];
  try {
    const answer = await saving;
    if (isSeen(answer)) forget([own]);
    return answer;
  } catch (error) {
    // Unlike `mayHaveBeenDone`, this counts an answer that came after a long absence: the request was sent.
    if (!(error instanceof HttpError) || isRefusal(error)) forget([own]);
    throw error;
  } finally {
    own.isOnItsWay = false;
  }
};

/** For the list of requests: once it has come, it shows what has been filed before. */
export const listing = async <List>(serviceId: Id, load: () => Promise<List>) => {
  const filed = unseenOf(serviceId).filter(({ isOnItsWay }) => !isOnItsWay);
  const list = await load();
  forget(filed);
  return list;
};
