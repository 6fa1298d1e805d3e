import type { ComponentProps, ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import type { MainButtonProps } from '@/components/button/MainButton';
import { SPACE_AROUND } from '@/theme/sizes';
import { TitledSheet } from './TitledSheet';
import type { SheetHandle } from './types';

export type SheetRef = RefObject<SheetHandle | null>;

interface Props
  extends
    Omit<ComponentProps<typeof TitledSheet>, 'ref' | 'title' | 'snapPoints' | 'footer'>,
    Pick<MainButtonProps, 'buttonLabel' | 'final' | 'disabled'> {
  sheet: SheetRef;
  title: string;
  /**
   * In percent of the screen, or in points if on a small screen the percentage would leave too little space for the
   * text.
   */
  height: number | `${number}%`;
  onButtonPress: () => unknown;
  /** Rendered after the button. */
  secondButton?: ReactNode;
}

/** A sheet with a title at the top and a button at the bottom. */
export const ButtonSheet = ({
  sheet,
  height,
  buttonLabel = 'تایید',
  final,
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
          final={final}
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
