import { MESSAGES_INFO } from './endpoints';
import { HttpService } from './HttpService';

export const MessagesApi = {
  getMessagesInfo: () => HttpService.get<{ totalUnread: number }>(MESSAGES_INFO),
};
