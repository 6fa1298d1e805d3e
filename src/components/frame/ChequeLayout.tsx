import type { ReactNode, Ref } from 'react';
import { StyleSheet, type ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/button/Button';
import { GrayButton } from '@/components/button/GrayButton';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';
import { Frame } from './Frame';
import { GreenHeader } from './GreenHeader';

interface Props {
  title?: string;
  hasBack?: boolean;
  /** Shows the close icon. */
  hasCancel?: boolean;
  /** In place of going to the menu of cheques. */
  hasCancelPress?: () => void;
  /** Gives the place of the close icon to `leftElement`. */
  hasLeftElement?: boolean;
  leftElement?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  scrollViewRef?: Ref<ScrollView | null>;
  /** Shows the footer. */
  button?: boolean;
  hasPrimaryButton?: boolean;
  buttonLabel?: string;
  primaryIcon?: IconName;
  disabled?: boolean;
  /** The main button waits. */
  loading?: boolean;
  onPress?: () => unknown;
  hasSecondButton?: boolean;
  secondButtonLabel?: string;
  secondButtonIcon?: IconName;
  /** For screen readers, where the icon stands alone. */
  secondButtonAccessibilityLabel?: string;
  onSecondPress?: () => void;
  grayButtonStyle?: StyleProp<ViewStyle>;
  /** The whole page waits. */
  layoutLoading?: boolean;
  children?: ReactNode;
}

const toChequeMenu = () => navigate(ROUTE_NAMES.cheque);

/** The frame of the cheque pages and of the steps of a gift: a main button, and a quiet one beside it. */
export const ChequeLayout = ({
  title,
  hasBack,
  hasCancel = true,
  hasCancelPress = toChequeMenu,
  hasLeftElement,
  leftElement,
  contentStyle,
  scrollViewRef,
  button = false,
  hasPrimaryButton = true,
  buttonLabel,
  primaryIcon,
  disabled,
  loading,
  onPress,
  hasSecondButton = false,
  secondButtonLabel,
  secondButtonIcon = 'Close',
  secondButtonAccessibilityLabel,
  onSecondPress,
  grayButtonStyle,
  layoutLoading = false,
  children,
}: Props) => (
  <Frame
    bar={
      <GreenHeader
        headerTitle={title}
        hasBack={hasBack}
        hasCancel={hasCancel}
        onCancelPress={hasCancelPress}
        hasLeftElement={hasLeftElement}
        leftElement={leftElement}
      />
    }
    scroll={{
      ref: scrollViewRef,
      bottomOffset: SPACE_AROUND.small,
      contentContainerStyle: [styles.content, contentStyle],
    }}
    footer={
      button && (
        <>
          {hasPrimaryButton && (
            <Button
              buttonLabel={buttonLabel}
              icon={primaryIcon}
              disabled={disabled}
              isLoading={loading}
              onSubmit={onPress}
              wrapperStyle={styles.main}
            />
          )}
          {hasSecondButton && (
            <GrayButton
              label={secondButtonLabel}
              accessibilityLabel={secondButtonAccessibilityLabel}
              icon={secondButtonIcon}
              // The cross fills its whole box, unlike the other icons.
              iconSize={secondButtonIcon === 'Close' ? 12 : 24}
              iconColor={Colors.lightDark}
              onPress={onSecondPress}
              style={[styles.second, hasPrimaryButton && styles.beside, grayButtonStyle]}
            />
          )}
        </>
      )
    }
    loading={layoutLoading}
  >
    {children}
  </Frame>
);

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium },
  main: { flex: 3 },
  second: { flexGrow: 1, paddingHorizontal: SPACE_AROUND.small },
  beside: { flexGrow: 0, minWidth: '25%', marginStart: SPACE_AROUND.xSmall },
});
