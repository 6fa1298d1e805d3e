import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components';
import { BUTTON_TYPES } from '@/core/constants/inputs';
import { SPACE_AROUND } from '@/theme/sizes';
import type { LandingPage } from './types';

const haveSubmit = ({ externalWebpage, internalWebpage, internalPage, internalFunction }: LandingPage) =>
  Boolean(externalWebpage || internalWebpage || internalPage || internalFunction);

export const haveButtons = (page: LandingPage) => haveSubmit(page) || Boolean(page.hasCancelButton);

interface Props {
  landingPageResponse: LandingPage;
  onSubmit: () => unknown;
  close: () => void;
  /** True if there is another slide to read first. */
  hasSlide?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Buttons = ({ landingPageResponse, onSubmit, close, hasSlide = false, style }: Props) => {
  const { buttonLabel, hasCancelButton, cancelButtonLabel } = landingPageResponse;
  return (
    <View style={[styles.row, style]}>
      {haveSubmit(landingPageResponse) && (
        <Button
          buttonLabel={hasSlide ? 'بعدی' : buttonLabel || 'بازکردن'}
          onSubmit={onSubmit}
          wrapperStyle={styles.button}
        />
      )}
      {hasCancelButton && (
        <Button
          type={BUTTON_TYPES.secondary}
          buttonLabel={cancelButtonLabel || 'بستن'}
          onSubmit={close}
          wrapperStyle={styles.button}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: SPACE_AROUND.medium,
    paddingHorizontal: SPACE_AROUND.medium,
    paddingBottom: SPACE_AROUND.medium,
  },
  button: { flex: 1 },
});
