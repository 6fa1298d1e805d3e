/*
 * Draws the form in one sheet and the picker of a single field in a second sheet. `present` copies
 * the fields' values into a draft, so nothing that is typed, picked or cleared reaches the parent
 * before the button is pressed. Fields of type "INPUT" write to the draft directly; a press on
 * another field opens the picker, whose choice is stored under that field's key. `apply` then
 * closes the form and hands over the whole draft.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonSheet, CommonInput, FlatListHeader, TitledSheet, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { Chosen } from './Chosen';
import { FILTER_TYPE, inCards, shownText, type FilterField, type FilterValue, type FilterValues } from './fields';
import { Picker } from './Picker';

export type FilteringHandle = Pick<SheetHandle, 'present'>;

interface Props {
  ref: Ref<FilteringHandle>;
  /** Says what is filtered. */
  subtitle: string;
  /** The fields. Their values are read whenever the form opens. */
  filterData: readonly FilterField[];
  /** Called with the values of all fields, which aren't validated. */
  onFilter: (values: FilterValues) => void;
}

/** The filter form of a list of transactions, in a sheet. */
export const Filtering = ({ ref, subtitle, filterData, onFilter }: Props) => {
  const [values, setValues] = useState<FilterValues>({});
  // The field whose picker is shown. It isn't cleared when the sheet closes, so the title and the
  // contents stay until another field is pressed.
  const [open, setOpen] = useState<FilterField>();
  const form = useRef<SheetHandle>(null);
  const sheet = useRef<SheetHandle>(null);

  // Without a dependency list the handle is renewed on every render, so `present` reads the
  // current `filterData`.
  useImperativeHandle(ref, () => ({
    present: () => {
      // A field without a value gets null, so the draft has every key. Fields with `from: 5` and
      // an unset `to` give `{ from: 5, to: null }`, and the null can overwrite an older value when
      // the parent merges the draft into its filter.
      setValues(Object.fromEntries(filterData.map(({ key, value = null }) => [key, value])));
      form.current?.present();
    },
  }));

  const apply = () => {
    form.current?.dismiss();
    onFilter(values);
  };

  // True for "accountNumber" and "destination", whose sheet gets its own background. Tags are
  // "CUSTOM" too, but aren't accounts.
  const listsAccounts = open?.type === FILTER_TYPE.CUSTOM && open.key !== 'tagNames';
  const set = (key: string, value: FilterValue) => setValues((before) => ({ ...before, [key]: value }));

  const drawField = (field: FilterField) => {
    const { key, type, label, icon } = field;
    const value = values[key];
    // Undefined if there is no value, or if a "SELECTIVE" value matches none of the options. The
    // field then stays empty.
    const text = shownText(field, value);
    const isCustom = type === FILTER_TYPE.CUSTOM;
    return (
      <CommonInput
        key={key}
        testID={`filter-${key}`}
        label={label}
        icon={icon}
        value={text ?? ''}
        height={isCustom ? 50 : 44}
        hasClose
        clear={() => set(key, null)}
        onChangeText={(typed) => set(key, typed)}
        pressable={type !== FILTER_TYPE.INPUT}
        onPress={() => {
          // The second sheet takes its title, layout and picker from `open`, so the field has to
          // be set whenever the sheet is presented.
          setOpen(field);
          sheet.current?.present();
        }}
        customTemplate={isCustom && value && text ? <Chosen value={value} /> : undefined}
      />
    );
  };

  return (
    <>
      <ButtonSheet
        sheet={form}
        title="فیلترها"
        subtitle={subtitle}
        height="90%"
        buttonLabel="اعمال فیلتر"
        onButtonPress={apply}
      >
        {inCards(filterData).map(({ title, fields }) => (
          <View key={title} style={[Common.cardContainer, styles.card]}>
            <FlatListHeader title={title} marginLeft={0} />
            <View style={styles.fields}>{fields.map(drawField)}</View>
          </View>
        ))}
      </ButtonSheet>
      <TitledSheet
        ref={sheet}
        title={open?.label}
        subtitle={open?.description}
        snapPoints={['90%']}
        scrollable={open?.key === 'tagNames'}
        backgroundColor={listsAccounts ? Colors.background : undefined}
      >
        {open && (
          <Picker
            key={open.key}
            field={open}
            onPick={(value) => {
              // The picker is keyed by the field, so its own state starts afresh when another
              // field is opened.
              set(open.key, value);
              sheet.current?.dismiss();
            }}
          />
        )}
      </TitledSheet>
    </>
  );
};

const styles = StyleSheet.create({
  card: { paddingTop: 0, paddingHorizontal: 0, paddingBottom: INNER_CARD_SPACE.large },
  fields: { paddingHorizontal: INNER_CARD_SPACE.large, gap: INNER_CARD_SPACE.xSmall },
});
