import type { PasswordStepParams } from '../types';

export interface IdentityCheckProps {
  /** How far the check had come when the customer signed in. */
  params: PasswordStepParams;
  /** The bank knows now who the customer is, and the customer has been told: the password is next. */
  onPassed: () => void;
}
