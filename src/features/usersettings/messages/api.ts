/*
 * Defines the requests for the inbox and the shapes of their answers: pages of messages, one
 * message in full, a status change and the number of unread ones.
 */
import type { RelatedRecord } from '@/core/navigation/relatedAction';
import { changing } from '@/core/net/changes';
import { MESSAGES, MESSAGES_INFO, pathTo } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import type { ServerDate } from '@/core/util/dates';

/**
 * The list and the details share these fields. Each may be missing, so whoever displays them needs
 * a fallback.
 */
interface Content {
  title?: string | null;
  description?: string | null;
  createdDate?: ServerDate;
}

export interface Message extends Content {
  /**
   * Identifies the message in the path of the detail request, and serves as the row's key in the
   * list.
   */
  uniqueId: string;
  readAt?: ServerDate;
}

export interface MessageDetail extends Content {
  /** What the message opens. */
  data?: RelatedRecord | null;
}

export const MessagesApi = {
  /** The first page is 1. */
  getMessages: (params: { page: number }) =>
    HttpService.get<{ messages?: Message[]; hasMoreData?: boolean }>(MESSAGES, { params, none: {} }),

  /** Also marks the message as read. */
  getMessageDetail: (uniqueId: string) => HttpService.get<MessageDetail | null>(pathTo(MESSAGES, uniqueId)),

  changeMessageStatus: (body: object) => changing(HttpService.put(MESSAGES, body)),

  getMessagesInfo: () => HttpService.get<{ totalUnread?: number } | null>(MESSAGES_INFO, { none: null }),
};
