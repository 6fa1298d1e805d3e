import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/button/Button';
import { CloseButton } from '@/components/button/CloseButton';
import { EditButton } from '@/components/control/EditButton';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { goHome } from '@/core/navigation/goHome';
import { goBack } from '@/core/navigation/navigation';
import { setCommandVoiceData } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { getTransferType } from '@/core/statestore/transfer/actions';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';
import { BackArrow } from './BackArrow';
import { BarRow } from './BarRow';
import { BarTitle } from './BarTitle';
import { GreenHeader } from './GreenHeader';

export interface TransferBarProps {
  /** Any truthy value shows the title bar. An element is also rendered in it, under the title. */
  header?: ReactNode;
  /** False leaves out the element that `header` holds. */
  headerContent?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  headerTitle?: string;
  headerIcon?: IconName;
  headerComponent?: ReactNode;
  hasBack?: boolean;
  /** Called instead of leaving the page. */
  onBackPress?: () => void;
  rightIcon?: IconName;
  /** Shows a button that cancels the whole transfer. */
  hasCancel?: boolean;
  leftIcon?: IconName;
  leftIconFunctions?: () => void;
  /** What a screen reader says in place of the icon. */
  leftIconLabel?: string;
  hasEdit?: boolean;
  onEditPress?: () => void;
}

/** The title bar of `TransferLayout`. Its buttons also forget the transfer that was ordered by voice. */
export const TransferBar = ({
  header,
  headerContent = true,
  headerStyle = Common.shadow,
  headerTitle,
  headerIcon,
  headerComponent,
  hasBack = false,
  onBackPress,
  rightIcon,
  hasCancel = false,
  leftIcon,
  leftIconFunctions,
  leftIconLabel,
  hasEdit = false,
  onEditPress,
}: TransferBarProps) => {
  const dispatch = useAppDispatch();

  const cancel = () => {
    goHome();
    dispatch(getTransferType('ALL'));
    dispatch(setCommandVoiceData({}));
  };

  const leave = () => {
    dispatch(setCommandVoiceData({}));
    goBack();
  };

  const back = hasBack && (
    <TourGuideAuxiliaryStep elementName="rightElement" maskOffset={SPACE_AROUND.small}>
      <BackArrow onPress={onBackPress ?? leave} icon={rightIcon} />
    </TourGuideAuxiliaryStep>
  );

  const left = (
    <>
      {hasEdit && <EditButton isButton onPress={onEditPress} color={Colors.light} />}
      {leftIcon ? (
        <Button
          type="ICON"
          icon={leftIcon}
          color={Colors.light}
          tourGuideElementKeys="leftElement"
          onPress={leftIconFunctions}
          accessibilityLabel={leftIconLabel}
        />
      ) : (
        hasCancel && <CloseButton name="Close" size={20} color={Colors.light} stroke={Colors.light} onPress={cancel} />
      )}
    </>
  );

  return (
    <View style={[styles.header, headerStyle]}>
      <GreenHeader>
        <BarRow start={back} end={left}>
          <BarTitle title={headerTitle} icon={headerIcon} />
          {headerComponent}
        </BarRow>
      </GreenHeader>
      {headerContent && <View style={styles.area}>{header}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.light, zIndex: 1 },
  area: {
    paddingHorizontal: SPACE_AROUND.large,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.shadow,
  },
});
