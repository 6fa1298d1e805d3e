/*
 * Checks the step machine of the identity check by playing lists of moves and comparing the step
 * they end at. Further tests cover where a sign-in begins and how the bank's answer and the
 * sign-in data combine into a verdict.
 */
import { checkOf, may, mayCancel, moved, refused, type CheckEvent } from './check';

/**
 * Plays the moves in order from the state of a sign-in without any data, which is the first step.
 * A plain string stands for a move that brings no data.
 */
const after = (...events: (CheckEvent | CheckEvent['move'])[]) =>
  events.map((event) => (typeof event === 'string' ? { move: event } : event)).reduce(moved, checkOf({}));

/**
 * Leads through the introduction, the video and the form to `WAITING`, the step from which the
 * bank's answers are possible.
 */
const SENT = ['begin', 'begin', 'film', 'submit'] as const;
/**
 * The empty object counts as a failure too: it means that there was no answer, and it still opens
 * the way back.
 */
const FAILED = { move: 'fail', failure: {} } as const;

// The late answers show why impossible moves are ignored. In the row with the card, two times
// `back` leads from the camera over the form to the video, where `read` isn't possible, so the
// step stays `TAKING_VIDEO`.
test.each([
  ['the way by video', ['begin', 'begin', 'film', 'photograph', 'read', 'submit'], 'WAITING'],
  ['back to film again', ['begin', 'begin', 'film', 'back'], 'TAKING_VIDEO'],
  ['a film that comes after the customer went back', ['begin', 'begin', 'back', 'film'], 'INTRODUCTION_STEPS'],
  [
    'a card that was read after the customer went back',
    ['begin', 'begin', 'film', 'photograph', 'back', 'back', 'read'],
    'TAKING_VIDEO',
  ],
  ['back while the bank compares', [...SENT, 'back'], 'WAITING'],
  ['back after a failure', [...SENT, FAILED, 'back'], 'CONFIRMATION_FORM'],
  ['the same sent again after a failure', [...SENT, FAILED, 'submit'], 'WAITING'],
  ['a rejection', [...SENT, 'refuse'], 'FAILED_AUTHENTICATION'],
  ['another try after it', [...SENT, 'refuse', 'begin'], 'INTRODUCTION_STEPS'],
  ['anything while the decision is pending', [...SENT, 'wait', 'begin', 'back', 'submit'], 'PENDING_AUTHENTICATION'],
] as const)('%s', (_, events, step) => expect(after(...events).step).toBe(step));

test('what was sent can be taken back only when nothing is being compared', () => {
  const sent = after(...SENT);
  expect([may(sent, 'back'), mayCancel(sent)]).toEqual([false, false]);
  const failed = moved(sent, FAILED);
  expect([may(failed, 'back'), mayCancel(failed)]).toEqual([true, true]);
  // Sending again clears the failure, so the check counts as being compared once more and can't be
  // cancelled.
  expect(mayCancel(moved(failed, { move: 'submit' }))).toBe(false);
});

// A status alone isn't enough to hold the customer up: without a time above 0 the check starts
// from the beginning. In the last row the 600 seconds don't count, because they are read only for
// a rejection.
test.each([
  [{ fastAuthenticationRequestStatus: 'REJECTED', authenticationRemainingTtl: 600 }, 'FAILED_AUTHENTICATION', 600],
  [{ fastAuthenticationRequestStatus: 'REJECTED', authenticationRemainingTtl: 0 }, 'AUTHENTICATION_IN_PERSON', 0],
  [
    { fastAuthenticationRequestStatus: 'PENDING', approximateMinutesToUpdateStatus: 1800 },
    'PENDING_AUTHENTICATION',
    1800,
  ],
  [{ fastAuthenticationRequestStatus: 'PENDING' }, 'AUTHENTICATION_IN_PERSON', 0],
  [{ fastAuthenticationRequestStatus: null, authenticationRemainingTtl: 600 }, 'AUTHENTICATION_IN_PERSON', 0],
] as const)('a sign-in with %j begins at %s', (params, step, seconds) =>
  expect(checkOf(params)).toMatchObject({ step, verdict: { seconds } }),
);

const SIGNED_IN = { fastAuthenticationRequestStatus: 'REJECTED', authenticationRemainingTtl: 600 } as const;

// The answer gives a pending time in minutes, so 90 becomes 90 * 60 = 5400 seconds. The sign-in's
// times are taken as they are.
test.each([
  ['the answer', { status: 'REJECTED', nextFastAuthenticationRemainingTtl: 300 }, SIGNED_IN, 'REJECTED', 300],
  ['the answer', { status: 'PENDING', approximateMinutesToUpdateStatus: 90 }, SIGNED_IN, 'PENDING', 5400],
  ['the sign-in, of which the answer says nothing', {}, SIGNED_IN, 'REJECTED', 600],
  ['neither, so the customer may try again', { status: null }, {}, 'REJECTED', 0],
] as const)(
  'after a video that was not accepted counts what is known from %s: %j',
  (_, answer, signIn, status, seconds) => {
    // Starts from `WAITING`, since `wait` and `refuse` would change nothing at other steps.
    const check = moved(after(...SENT), refused({ accepted: false, ...answer }, signIn));
    const step = status === 'PENDING' ? 'PENDING_AUTHENTICATION' : 'FAILED_AUTHENTICATION';
    expect(check).toMatchObject({ step, verdict: { status, seconds } });
  },
);
