/*
 * Offers two select fields that show the current choice and open a list to change it. Both fall
 * back to the parameter's default while nothing is entered, and both are disabled without options.
 * They store different things: the menu a single code, the tags a list of whole options.
 */
import { ChoiceField, DataList } from '@/components';
import { recordsIn } from '@/core/util/records';
import { TagsFilter, TagStrip } from '@/features/transactionhistory';
import { Colors } from '@/theme/colors';
import { INPUT_TYPE } from '../enums';
import { isBlank } from '../form/values';
import type { Option } from '../requestTypes';
import { choiceNotesOf } from './notes';
import type { InputProps } from './types';

/** A field in which one option is chosen from a menu. */
export const MenuSelect = (props: InputProps) => {
  const { parameter, value, setValue } = props;
  const options = recordsIn(parameter.options);
  // Codes are compared as strings, so a held "3" finds an option with code 3. If none matches, the
  // field looks empty.
  const held = isBlank(value) ? parameter.defaultValue?.value : value;
  return (
    <ChoiceField
      {...choiceNotesOf(props)}
      value={options.find(({ code }) => String(code) === String(held))?.value ?? ''}
      disable={options.length === 0}
      onChoose={setValue}
      clear={setValue}
    >
      {(choose) => (
        <DataList
          data={options.map((option) => ({ id: option.code, title: option.value }))}
          onPress={({ id }) => choose(id)}
        />
      )}
    </ChoiceField>
  );
};

/**
 * Adds the name that the tag components show and keeps the rest of the option, so a stored tag
 * still has its code.
 */
const tagsOf = (options: unknown) =>
  recordsIn(options as Option[]).map((option) => ({ ...option, name: option.value ?? '' }));

/** A field in which one or several options are chosen as tags. Its value is the list of those options. */
export const TagsSelect = (props: InputProps) => {
  const { parameter, value, setValue } = props;
  const multiple = parameter.type === INPUT_TYPE.MULTI_SELECT;
  const tags = tagsOf(parameter.options);
  // An emptied field holds '' and shows the default tags again, whereas an empty list counts as an
  // entry and stays empty. The default's text is the last resort, used if there is neither an
  // entry nor a default tag. With several choices each change goes straight to setValue; a single
  // choice goes through the field's own choose.
  const chosen = tagsOf(value || parameter.defaultValue?.value);
  return (
    <ChoiceField
      {...choiceNotesOf(props)}
      description={undefined}
      value={chosen.map(({ name }) => name).join('، ') || (value ? '' : parameter.defaultValue?.text)}
      customTemplate={chosen.length > 0 ? <TagStrip tags={chosen} /> : undefined}
      backgroundColor={Colors.background}
      disable={tags.length === 0}
      onChoose={setValue}
      clear={() => setValue('')}
    >
      {(choose) => (
        <TagsFilter
          tags={tags}
          initial={chosen}
          multiple={multiple}
          button={false}
          onSelectTag={multiple ? setValue : choose}
        />
      )}
    </ChoiceField>
  );
};
