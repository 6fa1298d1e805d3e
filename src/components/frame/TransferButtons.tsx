import { StyleSheet } from 'react-native';
import { Button } from '@/components/button/Button';
import { GrayButton } from '@/components/button/GrayButton';
import type { MainButtonProps } from '@/components/button/MainButton';
import { EditButton } from '@/components/control/EditButton';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';

export interface FormButtonsProps extends Pick<MainButtonProps, 'buttonLabel' | 'final' | 'checkValidation'> {
  hasButton?: boolean;
  onPress?: () => unknown;
  /** Shows a second button, three dots that stand for further actions. It shares nothing. */
  share?: boolean;
  /** Called by the second button. */
  onShare?: () => void;
  /** The second button is a house in place of the three dots. */
  customSideButton?: boolean;
}

export interface ReceiptButtonsProps {
  /** Called by the button that leads back to Home. */
  onPress?: () => unknown;
  onShare?: () => void;
  noShareButton?: boolean;
  /** The receipt has been opened from a history. */
  hasBack?: boolean;
}

/** The space that a tour's text leaves above a button. */
const ABOVE_BUTTONS = 60;

export const FormButtons = ({
  hasButton = false,
  buttonLabel,
  final,
  onPress,
  checkValidation,
  share = false,
  onShare,
  customSideButton = false,
  loading,
}: FormButtonsProps & { loading: boolean }) => (
  <>
    {hasButton && (
      <TourGuideAuxiliaryStep elementName="button" tooltipBottomOffset={ABOVE_BUTTONS}>
        <Button
          final={final}
          buttonLabel={buttonLabel}
          checkValidation={checkValidation}
          onSubmit={onPress}
          isLoading={loading}
          wrapperStyle={styles.main}
        />
      </TourGuideAuxiliaryStep>
    )}
    {share && (
      <TourGuideAuxiliaryStep elementName="moreOptions" tooltipBottomOffset={ABOVE_BUTTONS}>
        {customSideButton ? (
          <GrayButton icon="Home" iconSize={26} onPress={onShare} style={styles.more} accessibilityLabel="خانه" />
        ) : (
          <EditButton isButton onPress={onShare} style={[Common.editButton, styles.more]} />
        )}
      </TourGuideAuxiliaryStep>
    )}
  </>
);

export const ReceiptButtons = ({ onPress, onShare, noShareButton = false, hasBack = false }: ReceiptButtonsProps) => (
  <>
    {/* The second tap on the button that paid mustn't take the proof away. */}
    <GrayButton final={!hasBack} label="بازگشت به خانه" onPress={onPress} style={styles.main} />
    {!noShareButton && (
      <TourGuideAuxiliaryStep elementName="moreOptions" tooltipBottomOffset={ABOVE_BUTTONS}>
        <GrayButton
          icon="Share"
          iconSize={26}
          iconColor={Colors.light}
          background={Colors.button}
          underlayColor="rgba(0, 120, 52, .25)"
          onPress={onShare}
          style={styles.share}
          accessibilityLabel="اشتراک‌گذاری"
        />
      </TourGuideAuxiliaryStep>
    )}
  </>
);

const styles = StyleSheet.create({
  main: { flex: 4 },
  more: { marginStart: SPACE_AROUND.medium, paddingHorizontal: SPACE_AROUND.medium },
  share: { flex: 1, marginStart: SPACE_AROUND.xSmall },
});
