import { MESSAGES_INFO } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';

export const MessagesApi = {
  getMessagesInfo: () => HttpService.get<{ totalUnread?: number } | null>(MESSAGES_INFO),
};
