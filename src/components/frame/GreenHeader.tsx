import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IsAllowed } from '@/components/allowed/IsAllowed';
import { CloseButton } from '@/components/button/CloseButton';
import { EditButton } from '@/components/control/EditButton';
import { DepositNumberSkeleton } from '@/components/rows/HeaderSkeletons';
import { useAppSelector } from '@/core/statestore/store';
import { isPale, lightenColor } from '@/core/util/colors';
import type { PermissionKeys } from '@/core/util/permissions';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { ARROW_BACK, barHeight, SPACE_AROUND } from '@/theme/sizes';
import { BackArrow } from './BackArrow';
import { BarGround } from './BarGround';
import { BarRow } from './BarRow';
import { BarTitle } from './BarTitle';
import { DarkStatusBar } from './DarkStatusBar';

interface Props {
  headerTitle?: string;
  headerSubtitle?: string;
  headerIcon?: IconName;
  /** Shows a placeholder for the title. */
  loading?: boolean;
  hasBack?: boolean;
  /** Called instead of going back one screen. */
  onBackPress?: () => void;
  backIcon?: IconName;
  size?: number;
  hasCancel?: boolean;
  onCancelPress?: () => void;
  leftIcon?: IconName;
  /** What a screen reader says for the icon; needed for icons without a default text. */
  leftIconLabel?: string;
  leftElementPermission?: PermissionKeys;
  /** Shows `leftElement` in place of the edit and the close button. */
  hasLeftElement?: boolean;
  leftElement?: ReactNode;
  /** The space to reserve for an element that is wider than one icon, so that a long title doesn't overlap it. */
  leftElementWidth?: number;
  hasEdit?: boolean;
  onEditPress?: () => void;
  color?: string;
  backgroundColor?: string;
  writingDirection?: 'rtl' | 'ltr';
  height?: number;
  /** Custom contents, in place of the title and the buttons. */
  children?: ReactNode;
}

// How much lighter the icons are than the title: little enough that they stay visible on a white bar.
const LIGHTER = 19;

const SPOKEN: Partial<Record<IconName, string>> = {
  Close: 'بستن',
  BillDirectDebitNoColor: 'پرداخت خودکار قبض',
  InfoCircle: 'راهنما',
};

/** The title bar of a page. */
export const GreenHeader = ({
  headerTitle,
  headerSubtitle,
  headerIcon,
  loading = false,
  hasBack = false,
  onBackPress,
  backIcon,
  size = ARROW_BACK,
  hasCancel = false,
  onCancelPress,
  leftIcon = 'Close',
  leftIconLabel = SPOKEN[leftIcon],
  leftElementPermission,
  hasLeftElement = false,
  leftElement,
  leftElementWidth,
  hasEdit = false,
  onEditPress,
  color = Colors.light,
  backgroundColor,
  writingDirection,
  height,
  children,
}: Props) => {
  const top = useAppSelector((state) => state.app.top);
  const measured = useAppSelector((state) => state.app.heightHeader);
  const iconColor = lightenColor(color, LIGHTER);

  const left = hasLeftElement ? (
    leftElement
  ) : (
    <>
      {hasEdit && !loading && <EditButton isButton onPress={onEditPress} color={iconColor} />}
      {hasCancel && (
        <IsAllowed mustHave={leftElementPermission}>
          <CloseButton
            name={leftIcon}
            size={size - 4}
            color={iconColor}
            stroke={iconColor}
            onPress={onCancelPress}
            accessibilityLabel={leftIconLabel}
          />
        </IsAllowed>
      )}
    </>
  );

  return (
    <View style={[styles.bar, { minHeight: measured || height || barHeight(top), paddingTop: top }]}>
      <BarGround color={backgroundColor} />
      {backgroundColor !== undefined && isPale(backgroundColor) && <DarkStatusBar />}
      {children ?? (
        <BarRow
          start={hasBack && <BackArrow onPress={onBackPress} icon={backIcon} size={size} color={iconColor} />}
          end={left}
          endWidth={leftElementWidth}
        >
          {loading ? (
            <DepositNumberSkeleton />
          ) : (
            <BarTitle
              title={headerTitle}
              subtitle={headerSubtitle}
              icon={headerIcon}
              color={color}
              writingDirection={writingDirection}
            />
          )}
        </BarRow>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { justifyContent: 'center', paddingHorizontal: SPACE_AROUND.medium },
});
