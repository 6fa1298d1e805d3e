import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Button } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';

/** The button at a sheet's foot, clear of the screen's edges. */
export const SheetButton = (button: ComponentProps<typeof Button>) => {
  const inset = useAppSelector((state) => state.app.bottom);
  return (
    <View style={{ padding: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium + inset }}>
      <Button {...button} />
    </View>
  );
};
