import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressBeside } from '@/components/press/PressBeside';
import { CustomText } from '@/components/text/CustomText';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { DefaultCheckBox } from './DefaultCheckBox';

/** What the callbacks get. Only `selected`, the new state, is of use to screens. */
export interface ConsentItem {
  name: 'test';
  selected: boolean;
  id: 1;
  value: 1;
}

export interface ConsentProps {
  /** Controlled by the screen: the checkbox has no state of its own. */
  selected?: boolean;
  showToggleButton: (item: ConsentItem) => void;
  text?: string;
  style?: StyleProp<ViewStyle>;
}

interface Props extends ConsentProps {
  backgroundColor?: string;
  onPress?: (selected: ConsentItem[]) => void;
  /** Shown in place of the text. A press on it doesn't tick the box. */
  children?: ReactNode;
}

/** A checkbox and the text that the customer agrees to by ticking it. */
export const Consent = ({
  selected = false,
  showToggleButton,
  text = '',
  style,
  backgroundColor,
  onPress,
  children,
}: Props) => {
  const flip = () => {
    const item: ConsentItem = { name: 'test', selected: !selected, id: 1, value: 1 };
    onPress?.(item.selected ? [item] : []);
    showToggleButton(item);
  };

  return (
    <View style={[styles.row, style]}>
      <DefaultCheckBox
        item={{ name: text.trim() || 'شرایط را می‌پذیرم', selected }}
        onPress={flip}
        backgroundColor={backgroundColor}
      />
      {children ? (
        <View style={styles.words}>{children}</View>
      ) : (
        <PressBeside onPress={flip} style={styles.words}>
          <CustomText textMessage={text} thin fontSize={FontSize.small} />
        </PressBeside>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall },
  words: { flex: 1 },
});
