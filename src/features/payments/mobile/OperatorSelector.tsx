import { StyleSheet, View } from 'react-native';
import { CustomText, Label, Press } from '@/components';
import { operatorName } from '@/core/util/operatorName';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { DISABLE_OPACITY, INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { OperatorImage } from './OperatorImage';

const COLORS: Partial<Record<string, string>> = { MCI: '#03c7d0', IRANCELL: '#ffba00', RIGHTEL: '#ab0077' };
const LABEL = 'انتخاب اپراتور';

interface Props {
  operators: string[];
  selected?: string;
  changeOperator: (operator: string) => void;
}

/** Asks for the operator: a number that was moved to another operator keeps its old prefix. */
export const OperatorSelector = ({ operators, selected, changeOperator }: Props) =>
  operators.length > 0 && (
    <View role="radiogroup" aria-label={LABEL}>
      <Label label={LABEL} />
      <View style={styles.logos}>
        {operators.map((operator) => {
          const isSelected = operator === selected;
          return (
            <Press
              key={operator}
              role="radio"
              aria-checked={isSelected}
              aria-label={operatorName(operator) ?? operator}
              disabled={!selected}
              onPress={() => changeOperator(operator)}
              style={[styles.ring, isSelected && { borderColor: COLORS[operator] ?? Colors.primary }]}
            >
              <OperatorImage source={operator} size={40} style={!isSelected && styles.resting} />
            </Press>
          );
        })}
      </View>
      <CustomText
        textMessage="در صورت ترابرد سیم کارت ، لطفا اپراتور مورد نظر را انتخاب کنید"
        thin
        fontSize={FontSize.xxSmall}
        style={styles.hint}
      />
    </View>
  );

const styles = StyleSheet.create({
  logos: { flexDirection: 'row', justifyContent: 'center', gap: SPACE_AROUND.large },
  ring: { padding: 2, borderWidth: 2, borderColor: 'transparent', borderRadius: 999 },
  resting: { opacity: DISABLE_OPACITY },
  hint: { marginStart: INNER_CARD_SPACE.xSmall, marginTop: INNER_CARD_SPACE.xSmall },
});
