import type { ComponentProps, ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { SPACE_AROUND } from '@/theme/sizes';
import { TitledSheet } from './TitledSheet';
import type { SheetHandle } from './types';

export type SheetRef = RefObject<SheetHandle | null>;

interface Props extends Omit<ComponentProps<typeof TitledSheet>, 'ref' | 'title' | 'snapPoints' | 'footer'> {
  sheet: SheetRef;
  title: string;
  /** Part of the screen, or points where a short screen's part would hide the text behind the button. */
  height: number | `${number}%`;
  buttonLabel?: string;
  onButtonPress: () => unknown;
  disabled?: boolean;
  /** Stands after the button. */
  secondButton?: ReactNode;
}

/** A sheet with a title above and one button below. */
export const ButtonSheet = ({
  sheet,
  height,
  buttonLabel = 'تایید',
  onButtonPress,
  disabled,
  secondButton,
  ...titled
}: Props) => (
  <TitledSheet
    {...titled}
    ref={sheet}
    snapPoints={[height]}
    footer={
      <View style={styles.buttons}>
        <Button
          buttonLabel={buttonLabel}
          onSubmit={onButtonPress}
          disabled={disabled}
          isLoading={titled.busy}
          wrapperStyle={styles.button}
        />
        {secondButton}
      </View>
    }
  />
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: SPACE_AROUND.small },
  button: { flex: 3 },
});
