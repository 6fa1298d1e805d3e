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
const unseen = new Set<Filing>();
session.onCustomerForgotten(() => unseen.clear());

const unseenOf = (serviceId: Id) => [...unseen].filter(({ service }) => service === String(serviceId));

/** Whether another new request may be a second one. */
export const mayBeFiledAlready = (serviceId: Id) => unseenOf(serviceId).length > 0;

/** For the first step of a new request. `isSeen` tells whether the customer learns from the answer that it is filed. */
export const filing = async <Answer>(serviceId: Id, saving: Promise<Answer>, isSeen: (answer: Answer) => boolean) => {
  const own: Filing = { service: String(serviceId), isOnItsWay: true };
  unseen.add(own);
  try {
    const answer = await saving;
    if (isSeen(answer)) unseen.delete(own);
    return answer;
  } catch (error) {
    // Unlike `mayHaveBeenDone`, this counts an answer that came after a long absence: the request was sent.
    if (!(error instanceof HttpError) || isRefusal(error)) unseen.delete(own);
    throw error;
  } finally {
    own.isOnItsWay = false;
  }
};

/** For the list of requests, whenever a current one is shown. What is still on its way is missing in it. */
export const noteSeen = (serviceId: Id) => {
  for (const filed of unseenOf(serviceId)) if (!filed.isOnItsWay) unseen.delete(filed);
};
