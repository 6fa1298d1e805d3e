import { CommonInput, DataList } from '@/components';
import { recordsIn } from '@/core/util/records';
import { TagsFilter, TagStrip } from '@/features/transactionhistory';
import { Colors } from '@/theme/colors';
import { INPUT_TYPE } from '../enums';
import { isBlank } from '../form/values';
import type { Option } from '../requestTypes';
import { FieldSheet, useFieldSheet } from './FieldSheet';
import { notesOf } from './notes';
import type { InputProps } from './types';

/** One option from a menu. */
export const MenuSelect = (props: InputProps) => {
  const { parameter, value, setValue } = props;
  const { sheet, open, close } = useFieldSheet();
  const options = recordsIn(parameter.options);
  const held = isBlank(value) ? parameter.defaultValue?.value : value;
  return (
    <>
      <CommonInput
        {...notesOf(props)}
        pressable
        onPress={open}
        value={options.find(({ code }) => String(code) === String(held))?.value ?? ''}
        iconColor={Colors.primary}
        hasClose
        clear={setValue}
      />
      {options.length > 0 && (
        <FieldSheet sheet={sheet} title={parameter.label}>
          <DataList
            data={options.map((option) => ({ id: option.code, title: option.value }))}
            onPress={({ id }) => {
              setValue(id);
              close();
            }}
          />
        </FieldSheet>
      )}
    </>
  );
};

const tagsOf = (options: unknown) =>
  recordsIn(options as Option[]).map((option) => ({ ...option, name: option.value ?? '' }));

/** One or several options as tags. Its value is the list of those options. */
export const TagsSelect = (props: InputProps) => {
  const { parameter, value, setValue } = props;
  const { sheet, open, close } = useFieldSheet();
  const multiple = parameter.type === INPUT_TYPE.MULTI_SELECT;
  const tags = tagsOf(parameter.options);
  const chosen = tagsOf(value || parameter.defaultValue?.value);
  return (
    <>
      <CommonInput
        {...notesOf(props)}
        description={undefined}
        pressable
        onPress={open}
        value={chosen.map(({ name }) => name).join('، ') || (value ? '' : parameter.defaultValue?.text)}
        customTemplate={chosen.length > 0 ? <TagStrip tags={chosen} /> : undefined}
        backgroundColor={Colors.background}
        iconColor={Colors.primary}
        hasClose
        clear={() => setValue('')}
      />
      {tags.length > 0 && (
        <FieldSheet sheet={sheet} title={parameter.label}>
          <TagsFilter
            tags={tags}
            initial={chosen}
            multiple={multiple}
            button={false}
            onSelectTag={(selected) => {
              setValue(selected);
              if (!multiple) close();
            }}
          />
        </FieldSheet>
      )}
    </>
  );
};
