import { LANDING_PAGE } from './endpoints';
import { reportUnlessTold } from './errors';
import { HttpService } from './HttpService';
import { quietly } from './quietly';

const ask = () => HttpService.get<readonly object[]>(LANDING_PAGE, { none: [] });

let asked: ReturnType<typeof ask> | undefined;
let known: readonly object[] | undefined;

/** The bank's announcements. The sign-in asks for them, so that Home can leave space for a banner from the beginning. */
export const announcements = {
  askEarly: () => {
    known = undefined;
    const request = quietly(ask);
    asked = request;
    request
      .then(({ data }) => {
        if (asked === request) known = data;
      })
      .catch((error: unknown) => {
        if (asked === request) asked = undefined;
        reportUnlessTold(error);
      });
  },
  /** Undefined if the answer hadn't come by the time when Home opened. */
  known: () => known,
  load: () => {
    const answer = asked ?? ask();
    asked = undefined;
    return answer;
  },
};
