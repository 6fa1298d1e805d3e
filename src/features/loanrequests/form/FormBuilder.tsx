/*
 * Draws a step's fields in their groups and holds no state of its own. Each render gathers the
 * values of the inputs, calculates the formulas from them and groups the results with the other
 * fields. `inputFor` then chooses a component for each field, and what the customer enters goes up
 * through `setValue`, whose new `formValues` bring the next render.
 */
import { StyleSheet, View } from 'react-native';
import { Boundary, FlatListHeader } from '@/components';
import type { Id } from '@/core/types/common';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { INPUT_TYPE } from '../enums';
import { inputFor } from '../inputs/inputFor';
import type { StepParameter } from '../requestTypes';
import { updateParameters } from './formulas';
import { getFormGroups, standsInCard } from './groups';
import { inputValuesOf, type FormValues } from './values';

interface Props {
  parameters: readonly StepParameter[];
  formValues: FormValues;
  /**
   * By the field's key, as `validateForm` returns them, whereas `formValues` is looked up by the
   * field's id.
   */
  validations: ReadonlyMap<string, FieldValidation>;
  formType: string;
  /** To choose an option files the form. */
  final: boolean;
  setValue: (parameter: StepParameter, value: unknown) => void;
  editStep: (stepId: Id) => void;
}

export const FormBuilder = ({ parameters, formValues, validations, formType, final, setValue, editStep }: Props) => {
  const formulas = parameters.filter(({ type }) => type === INPUT_TYPE.FORMULA);
  const others = parameters.filter(({ type }) => type !== INPUT_TYPE.FORMULA);
  const inputValues = inputValuesOf(others, formValues);

  const draw = (parameter: StepParameter) => {
    const Input = inputFor(parameter, formType);
    // An empty array vanishes in the `flatMap` below, so a field without a component leaves no
    // gap.
    if (!Input) return [];
    return (
      <Boundary key={`${parameter.key}-${parameter.id}`}>
        <Input
          parameter={parameter}
          final={final}
          value={formValues[parameter.id]?.value}
          setValue={(value) => setValue(parameter, value)}
          validation={validations.get(parameter.key)}
          inputValues={inputValues}
        />
      </Boundary>
    );
  };

  // `others` is passed instead of `parameters`, so that a raw formula isn't grouped beside its own
  // result.
  return getFormGroups([...updateParameters(others, inputValues, formulas), ...others]).map((group) => {
    const { id, title, config, data } = group;
    const inputs = data.flatMap(draw);
    // A group whose fields all lack a component is left out with its title, instead of leaving an
    // empty card.
    if (inputs.length === 0) return null;
    // Undefined hides the edit button. The comparisons below are with `undefined`, so a step with
    // the id 0 can still be edited.
    const stepId = config?.editable ? config.stepId : undefined;
    // A title is enough for the card's background, but the padding is only for groups that
    // `standsInCard` accepts.
    const inCard = standsInCard(group);
    return (
      <View key={id} style={(inCard || !!title) && styles.card}>
        {!!title && (
          <FlatListHeader
            title={title}
            marginLeft={0}
            hasSecondSection={stepId !== undefined}
            secondTitle="ویرایش"
            accessibilityLabel={`ویرایش ${title}`}
            hasIcon
            iconName="Edit"
            onPress={() => stepId !== undefined && editStep(stepId)}
            style={styles.title}
          />
        )}
        <View style={[Common.spaced, inCard && styles.padded]}>{inputs}</View>
      </View>
    );
  });
};

const styles = StyleSheet.create({
  card: { ...Common.shadow, backgroundColor: Colors.light, borderRadius: ROUND.medium },
  title: { marginBottom: 0 },
  padded: { padding: INNER_CARD_SPACE.large },
});
