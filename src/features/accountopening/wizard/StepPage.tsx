import type { ReactNode } from 'react';
import { StyleSheet, type ScrollViewProps } from 'react-native';
import { Button, Frame } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  buttonLabel: string;
  /** The button is `final`: see `Press`. */
  final?: boolean;
  onPress: () => unknown;
  loading?: boolean;
  overlay?: ReactNode;
  /** Has to be positioned absolutely, relative to the upper edge of the button's row. */
  aboveButton?: ReactNode;
  onScroll?: ScrollViewProps['onScroll'];
  children: ReactNode;
}

/** A step with scrolling contents and one button below. */
export const StepPage = ({ buttonLabel, final, onPress, loading, overlay, aboveButton, onScroll, children }: Props) => (
  <Frame
    scroll={{ contentContainerStyle: styles.page, keyboardShouldPersistTaps: 'handled', onScroll }}
    footer={
      <>
        {aboveButton}
        <Button
          final={final}
          buttonLabel={buttonLabel}
          onSubmit={onPress}
          isLoading={loading}
          wrapperStyle={styles.button}
        />
      </>
    }
    overlay={overlay}
  >
    {children}
  </Frame>
);

const styles = StyleSheet.create({
  page: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  button: { flex: 1 },
});
