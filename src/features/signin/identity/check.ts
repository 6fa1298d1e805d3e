import type { FormFile } from '@/platform/files/types';
import type { ComparisonAnswer, IdentityStatus, PasswordStepParams } from '../types';
import type { StepName } from './steps';

/** The bank's latest decision. */
export interface Verdict {
  status?: IdentityStatus | null;
  /** How long a rejected customer has to wait before the next try, or how long a pending check will take. */
  seconds: number;
  reason?: string | null;
}

export interface Check {
  step: StepName;
  /** The video in which the customer reads a sentence. */
  video?: FormFile;
  /** Typed, or read from a photo of the card. */
  nationalCodeSerial?: string;
  birthDay?: string;
  verdict: Verdict;
  /** The comparison has failed without a decision. `status` is missing if there was no answer. */
  failure?: { status?: number; message?: string };
  /** The bank has confirmed the customer's identity. */
  passed?: boolean;
}

type Move = 'begin' | 'film' | 'write' | 'photograph' | 'read' | 'submit' | 'fail' | 'wait' | 'refuse' | 'back';
type Moves = Partial<Record<Move, StepName>>;

const MOVES: Record<StepName, Moves> = {
  AUTHENTICATION_IN_PERSON: { begin: 'INTRODUCTION_STEPS' },
  INTRODUCTION_STEPS: { begin: 'TAKING_VIDEO' },
  TAKING_VIDEO: { film: 'CONFIRMATION_FORM', back: 'INTRODUCTION_STEPS' },
  CONFIRMATION_FORM: {
    write: 'CONFIRMATION_FORM',
    photograph: 'TAKE_BACK_CARD_PIC',
    submit: 'WAITING',
    back: 'TAKING_VIDEO',
  },
  TAKE_BACK_CARD_PIC: { read: 'CONFIRMATION_FORM', back: 'CONFIRMATION_FORM' },
  WAITING: { wait: 'PENDING_AUTHENTICATION', refuse: 'FAILED_AUTHENTICATION', fail: 'WAITING' },
  FAILED_AUTHENTICATION: { begin: 'INTRODUCTION_STEPS' },
  PENDING_AUTHENTICATION: {},
};

/** After a failure the same data can be sent again, or changed. */
const AFTER_FAILURE: Moves = { submit: 'WAITING', back: 'CONFIRMATION_FORM' };

const movesFrom = ({ step, failure }: Check) => (failure ? AFTER_FAILURE : MOVES[step]);

export type CheckEvent = { move: Move | 'pass' } & Partial<Omit<Check, 'step'>>;

/**
 * The state after a move, together with the data that it brings. A move that isn't possible now, such as a late answer,
 * changes nothing. Only "pass" is possible at any step.
 */
export function moved(check: Check, { move, ...news }: CheckEvent): Check {
  if (move === 'pass') return { ...check, passed: true };
  const step = movesFrom(check)[move];
  return step ? { ...check, failure: undefined, ...news, step } : check;
}

export const may = (check: Check, move: Move) => move in movesFrom(check);

/** While the bank is comparing, the check can't be cancelled. */
export const mayCancel = ({ step, failure }: Check) => step !== 'WAITING' || failure !== undefined;

/** The first step, depending on the state of the identity check at the time of the sign-in. */
export function checkOf({ fastAuthenticationRequestStatus: status, ...times }: PasswordStepParams): Check {
  const seconds =
    (status === 'REJECTED' ? times.authenticationRemainingTtl : times.approximateMinutesToUpdateStatus) ?? 0;
  const waits = seconds > 0;
  const step =
    waits && status === 'PENDING'
      ? 'PENDING_AUTHENTICATION'
      : waits && status === 'REJECTED'
        ? 'FAILED_AUTHENTICATION'
        : 'AUTHENTICATION_IN_PERSON';
  return { step, verdict: { status, seconds } };
}

/**
 * What follows if the bank hasn't accepted the video. What its answer leaves out is taken from the sign-in. Whoever isn't
 * told to wait for a decision is rejected, and may try again after a while.
 */
export function refused(answer: ComparisonAnswer, signIn: PasswordStepParams): CheckEvent {
  const isPending = (answer.status || signIn.fastAuthenticationRequestStatus) === 'PENDING';
  const status = isPending ? 'PENDING' : answer.status === 'ACCEPTED' ? 'ACCEPTED' : 'REJECTED';
  const minutes = answer.approximateMinutesToUpdateStatus;
  const { verdict } = checkOf({
    fastAuthenticationRequestStatus: status,
    authenticationRemainingTtl: answer.nextFastAuthenticationRemainingTtl ?? signIn.authenticationRemainingTtl,
    approximateMinutesToUpdateStatus: minutes ? minutes * 60 : signIn.approximateMinutesToUpdateStatus,
  });
  return { move: isPending ? 'wait' : 'refuse', verdict: { ...verdict, reason: answer.rejectReason } };
}
