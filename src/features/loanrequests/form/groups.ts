import { INPUT_TYPE, VIEW_TYPE } from '../enums';
import type { StepParameter } from '../requestTypes';

export interface FormGroup {
  /** The id of the field set; 0 for the top level. */
  id: number;
  title: string;
  order: number;
  config: StepParameter['config'];
  data: StepParameter[];
}

const orderOf = ({ order }: StepParameter) => order ?? Number.MAX_SAFE_INTEGER;

/** The fields, grouped by their field sets, which are never nested. A group without fields is left out. */
export function getFormGroups(parameters: readonly StepParameter[]): FormGroup[] {
  const fields = parameters.filter(({ type }) => type !== INPUT_TYPE.FIELD_SET).sort((a, b) => orderOf(a) - orderOf(b));
  return [...new Set(fields.map(({ parentId }) => parentId ?? 0))]
    .map((id) => {
      const fieldSet = id === 0 ? undefined : parameters.find((parameter) => parameter.id === id);
      return {
        id,
        title: fieldSet ? fieldSet.label || String(id) : '',
        order: fieldSet ? fieldSet.order || id : 0,
        config: fieldSet?.config,
        data: fields.filter(({ parentId }) => (parentId ?? 0) === id),
      };
    })
    .sort((a, b) => a.order - b.order || a.id - b.id);
}

const OWN_CARDS: readonly unknown[] = [VIEW_TYPE.LIST, VIEW_TYPE.SEPARATED_SELECT, VIEW_TYPE.LIST_LINK];

/** Whether the group is shown in a card. Lists, documents and links have cards of their own. */
export function standsInCard({ data: [first, ...others] }: FormGroup): boolean {
  if (first?.type === INPUT_TYPE.PDF || first?.type === INPUT_TYPE.LINK) return false;
  return others.length > 0 || !(OWN_CARDS.includes(first?.viewMode) || first?.type === INPUT_TYPE.HIDDEN);
}
