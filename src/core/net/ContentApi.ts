import { FEEDBACK, page, pathTo, SERVICES } from './endpoints';
import { HttpService } from './HttpService';

/** An entry of the services tab. It opens the first of its targets that is set. */
export interface ServiceItem {
  title?: string;
  body?: string;
  /** PNG pictures in Base64. */
  icon?: string;
  background?: string;
  badge?: string | number | boolean;
  external_webpage?: string;
  internal_webpage?: string;
  internal_page?: string;
  internal_function?: string;
  static?: string;
}

export const ContentApi = {
  /** Sends what the customer thinks of the app. */
  getFeedback: (body: { body: string }) => HttpService.post<unknown>(FEEDBACK, body),

  getServices: () => HttpService.get<ServiceItem[]>(SERVICES, { none: [] }),

  /** The page is HTML. */
  getStaticPages: (title: string) => HttpService.get<{ body?: string }>(pathTo(page, title)),
};
