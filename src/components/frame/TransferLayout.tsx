import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/button/Button';
import { CloseButton } from '@/components/button/CloseButton';
import { GrayButton } from '@/components/button/GrayButton';
import { EditButton } from '@/components/control/EditButton';
import { LoadingInteraction } from '@/components/lottie/LoadingInteraction';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { goBack, navigate } from '@/core/navigation/navigation';
import { setCommandVoiceData } from '@/core/statestore/app/actions';
import { getTransferType } from '@/core/statestore/transfer/actions';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';
import { BackArrow } from './BackArrow';
import { BarRow } from './BarRow';
import { BarTitle } from './BarTitle';
import { Frame } from './Frame';
import { GreenHeader } from './GreenHeader';

interface Props {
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
  scrollable?: boolean;
  hasButton?: boolean;
  buttonLabel?: string;
  onPress?: () => unknown;
  checkValidation?: () => boolean;
  share?: boolean;
  onShare?: () => void;
  customSideButton?: boolean;
  screen?: 'receipt';
  noShareButton?: boolean;
  hasTab?: boolean;
  loading?: boolean;
  children?: ReactNode;
}

/** The least space between the focused field and the buttons above the keyboard. */
const FIELD_GAP = 40;
const ABOVE_BUTTONS = 60;

/** The layout of the pages on which money is sent, and of their receipts. */
export const TransferLayout = ({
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
  scrollable = true,
  hasButton = false,
  buttonLabel,
  onPress,
  checkValidation,
  share = false,
  onShare,
  customSideButton = false,
  screen,
  noShareButton = false,
  hasTab = false,
  loading = false,
  children,
}: Props) => {
  const dispatch = useDispatch();

  const cancel = () => {
    navigate('TabScreens', { screen: 'Home' });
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

  const bar = header && (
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

  const footer = (hasButton || share || screen) && (
    <>
      {hasButton && (
        <TourGuideAuxiliaryStep elementName="button" tooltipBottomOffset={ABOVE_BUTTONS}>
          <Button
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
      {screen === 'receipt' && (
        <>
          <GrayButton label="بازگشت به خانه" onPress={onPress} style={styles.main} />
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
      )}
    </>
  );

  return (
    <Frame
      bar={bar}
      scroll={scrollable && { bottomOffset: FIELD_GAP }}
      footer={footer}
      hasTab={hasTab}
      overlay={<LoadingInteraction loading={loading} />}
    >
      {children}
    </Frame>
  );
};

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.light, zIndex: 1 },
  area: {
    paddingHorizontal: SPACE_AROUND.large,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.shadow,
  },
  main: { flex: 4 },
  more: { marginStart: SPACE_AROUND.medium, paddingHorizontal: SPACE_AROUND.medium },
  share: { flex: 1, marginStart: SPACE_AROUND.xSmall },
});
