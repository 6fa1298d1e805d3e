// Functions that make the fields and steps of the request forms.
import type { Field, Option, Step } from '../books/requestforms';

/**
 * Spread it into a new object to add further rules, as it is shared by many fields.
 */
export const REQUIRED = { REQUIRED: true } as const;

export const base64 = (svg: string) => Buffer.from(svg).toString('base64');
export const drawing = (svg: string) => ({ data: base64(svg), mimeType: 'image/svg+xml' });
/**
 * Codes come out as strings, and integer-like keys are listed first in ascending order, whatever
 * order they were written in.
 */
export const options = (names: Record<string, string>): Option[] =>
  Object.entries(names).map(([code, value]) => ({ code, value }));

export const GO_ON = [
  { type: 'SUBMIT', title: 'ادامه' },
  { type: 'CANCEL', title: 'انصراف' },
] satisfies Step['actions'];
/**
 * Relies on SUBMIT being first in GO_ON.
 */
export const ONE_TAP = GO_ON.slice(0, 1);

/**
 * Returns a flat list: the set's own field, then its members, tied to it by under. Without a
 * stepId the set isn't editable.
 */
export const fieldSet = (key: string, label: string, fields: Field[], stepId?: number): Field[] => [
  { key, type: 'FIELD_SET', label, config: stepId ? { editable: true, stepId } : undefined },
  ...fields.map((field) => ({ ...field, under: key })),
];

/**
 * The key is fixed, so the answer is found under deposit whatever the label.
 */
export const deposit = (label: string): Field => ({
  key: 'deposit',
  type: 'SINGLE_SELECT',
  viewMode: 'DEPOSIT',
  label,
  rules: REQUIRED,
});
