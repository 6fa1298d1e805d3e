import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, type ScrollViewProps } from 'react-native';
import { Button, Frame, type PaymentLayout } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props extends Pick<ComponentProps<typeof PaymentLayout>, 'buttonLabel' | 'final' | 'onPress' | 'loading'> {
  overlay?: ReactNode;
  /** Has to be positioned absolutely, relative to the upper edge of the button's row. */
  aboveButton?: ReactNode;
  onScroll?: ScrollViewProps['onScroll'];
  children: ReactNode;
}

/** A step with scrolling contents and one button below. */
export const StepPage = ({ onPress, loading, overlay, aboveButton, onScroll, children, ...button }: Props) => (
  <Frame
    scroll={{ contentContainerStyle: styles.page, keyboardShouldPersistTaps: 'handled', onScroll }}
    footer={
      <>
        {aboveButton}
        <Button {...button} onSubmit={onPress} isLoading={loading} wrapperStyle={styles.button} />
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
