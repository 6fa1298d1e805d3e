import type { ReactNode, Ref } from 'react';
import { StyleSheet, type ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/button/Button';
import { GrayButton } from '@/components/button/GrayButton';
import type { MainButtonProps } from '@/components/button/MainButton';
import { returnTo } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';
import { Frame } from './Frame';
import { GreenHeader } from './GreenHeader';

interface Props extends Pick<MainButtonProps, 'buttonLabel' | 'final' | 'disabled'> {
  title?: string;
  hasBack?: boolean;
  /** Shows the close icon. */
  hasCancel?: boolean;
  /** Called when the page is closed. Without it, the menu of cheques opens. */
  hasCancelPress?: () => void;
  /** Shows `leftElement` in place of the close icon. */
  hasLeftElement?: boolean;
  leftElement?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  scrollViewRef?: Ref<ScrollView | null>;
  /** Shows the footer. */
  button?: boolean;
  hasPrimaryButton?: boolean;
  primaryIcon?: IconName;
  /** The main button shows that it is loading. */
  loading?: boolean;
  onPress?: () => unknown;
  hasSecondButton?: boolean;
  secondButtonLabel?: string;
  secondButtonIcon?: IconName;
  /** For screen readers, when the button has only an icon. */
  secondButtonAccessibilityLabel?: string;
  onSecondPress?: () => void;
  grayButtonStyle?: StyleProp<ViewStyle>;
  /** The whole page shows that it is loading. */
  layoutLoading?: boolean;
  children?: ReactNode;
}

const toChequeMenu = () => returnTo(ROUTE_NAMES.cheque);

/** The layout of the cheque pages and of the steps of sending a gift: a main button and a secondary one beside it. */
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
  primaryIcon,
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
  ...main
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
      bottomOffset: SPACE_AROUND.large,
      contentContainerStyle: [styles.content, contentStyle],
    }}
    footer={
      button && (
        <>
          {hasPrimaryButton && (
            <Button {...main} icon={primaryIcon} isLoading={loading} onSubmit={onPress} wrapperStyle={styles.main} />
          )}
          {hasSecondButton && (
            <GrayButton
              label={secondButtonLabel}
              accessibilityLabel={secondButtonAccessibilityLabel}
              icon={secondButtonIcon}
              // The cross icon fills its whole box, unlike the other icons, so it is made smaller.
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
