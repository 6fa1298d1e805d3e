import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import type { StepParameter } from '../requestTypes';

/** Inputs keep no value of their own: they show `value`, and the parameter's default where there is none. */
export interface InputProps {
  parameter: StepParameter;
  value: unknown;
  setValue: (value: unknown) => void;
  /** Only where the value breaks a rule. */
  validation?: FieldValidation;
  /** What the other fields hold, by key. */
  inputValues: ReadonlyMap<string, unknown>;
}
