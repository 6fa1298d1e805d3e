import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import type { StepParameter } from '../requestTypes';

/** Inputs have no state of their own: they show `value`, or the parameter's default if there is none. */
export interface InputProps {
  parameter: StepParameter;
  value: unknown;
  setValue: (value: unknown) => void;
  /** To choose an option files the form. */
  final?: boolean;
  /** Set only if the value breaks a rule. */
  validation?: FieldValidation;
  /** The values of the other fields, by key. */
  inputValues: ReadonlyMap<string, unknown>;
}
