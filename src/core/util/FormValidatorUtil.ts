interface RuleOf<Field extends string> {
  field: Field;
  /** What the check returns for a valid value. */
  validWhen: boolean;
  /** The field's name in front of the message; may be empty. */
  label: string;
  message: string | MessageFunction['message'];
}

// `message` and `method` are declared as methods, because TypeScript checks the parameters of methods less strictly
// than those of functions. So a rule can use the type of its own form.
interface MessageFunction {
  message(value: string, ...argsAndForm: unknown[]): string;
}
interface CheckFunction {
  /** Gets the value as text, then `args`, then the whole form. */
  method(value: string, ...argsAndForm: unknown[]): boolean;
  args?: readonly unknown[];
}
interface EmptyCheck {
  method: 'isEmpty';
  args?: readonly [];
}
interface LengthCheck {
  method: 'isLength';
  args: readonly [{ min?: number; max?: number }];
}

export type Rule<Field extends string = string> = RuleOf<Field> & (CheckFunction | EmptyCheck | LengthCheck);

/** The rule of a field that must not stay empty. */
export const required = <Field extends string>(field: Field, label: string): Rule<Field> => ({
  field,
  label,
  method: 'isEmpty',
  validWhen: false,
  message: 'الزامی است.',
});

/** Like `required`, for an entry in a form's table of fields. */
export const requiredField = <Field extends string>({ name, label }: { name: Field; label: string }) =>
  required(name, label);

export interface FieldValidation {
  isInvalid: boolean;
  /** Empty while the field is valid. */
  message: string;
}

export type Validation<Field extends string = string> = { isValid: boolean } & Record<Field, FieldValidation>;

/** A field's value as text. Null, undefined, false and zero count as empty. */
const textOf = (value: unknown) => (value ? String(value) : '');

function answer(rule: Rule, value: string, form: object): boolean {
  if (rule.method === 'isEmpty') return value === '';
  if (rule.method === 'isLength') {
    const { min = 0, max = Infinity } = rule.args[0];
    const length = Array.from(value).length;
    return length >= min && length <= max;
  }
  return rule.method(value, ...(rule.args ?? []), form);
}

const messageOf = ({ label, message, args = [] }: Rule, value: string, form: object) =>
  `${label} ${typeof message === 'string' ? message : message(value, ...args, form)}`;

/** Checks a form by a list of rules, made once for the form. The first rule that a field breaks gives its message. */
export class FormValidatorUtil<Field extends string> {
  constructor(private readonly rules: readonly Rule<Field>[] = []) {}

  valid(): Validation<Field> {
    const fields = this.rules.map(({ field }) => [field, { isInvalid: false, message: '' }] as const);
    return { isValid: true, ...Object.fromEntries(fields) } as Validation<Field>;
  }

  validate<Form extends { readonly [Name in Field]?: unknown }>(form: Form): Validation<Field> {
    const result = this.valid();
    for (const rule of this.rules) {
      const { field } = rule;
      const present = Object.hasOwn(form, field);
      // A field that is missing from the form can only break the rule that it must be filled.
      if (present ? result[field].isInvalid : rule.method !== 'isEmpty') continue;
      const value = textOf(form[field]);
      if (present && answer(rule, value, form) === rule.validWhen) continue;
      Object.assign(result, { isValid: false, [field]: { isInvalid: true, message: messageOf(rule, value, form) } });
    }
    return result;
  }
}
