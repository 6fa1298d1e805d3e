import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IsAllowed } from '@/components/allowed/IsAllowed';
import { EditButton } from '@/components/control/EditButton';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import type { PermissionKeys } from '@/core/util/permissions';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  title?: string;
  children?: ReactNode;
  /** True for the header of a section in a scrolling list, which includes the space above the section's card. */
  isSectionList?: boolean;
  /** Moves the bar to the card's edge, from which the card's contents are 16 away. */
  marginLeft?: number;
  style?: StyleProp<ViewStyle>;
  /** Shows a button at the other end of the bar. */
  hasSecondSection?: boolean;
  secondTitle?: string;
  hasIcon?: boolean;
  iconName?: IconName;
  onPress?: () => void;
  hasEditButton?: boolean;
  onEditPress?: () => void;
  /** A customer without it sees neither the icon nor the edit button. */
  editPermission?: PermissionKeys;
  /** What a screen reader says for an icon without a title. */
  accessibilityLabel?: string;
}

/** The title of a card or of a section of a list, on a pale green background. */
export const FlatListHeader = ({
  title,
  children,
  isSectionList = false,
  marginLeft = isSectionList ? 0 : -SPACE_AROUND.medium,
  style,
  hasSecondSection = false,
  secondTitle,
  hasIcon = false,
  iconName,
  onPress,
  hasEditButton = false,
  onEditPress,
  editPermission,
  accessibilityLabel = secondTitle ?? title,
}: Props) => {
  const icon = hasIcon && (
    <IsAllowed mustHave={editPermission}>
      <Svg name={iconName} size={16} color={Colors.secondary} />
    </IsAllowed>
  );
  const press = (contents: ReactNode) => (
    <Press onPress={onPress} wide aria-label={accessibilityLabel} style={styles.press}>
      {contents}
    </Press>
  );
  return (
    <>
      {isSectionList && <View style={styles.gap} />}
      <View
        onStartShouldSetResponder={() => true}
        style={[styles.bar, !isSectionList && styles.inCard, { marginStart: marginLeft }, style]}
      >
        {!!title && <CustomText role="heading" textMessage={title} color={Colors.secondary} style={styles.title} />}
        {children}
        {hasSecondSection && (
          <View style={styles.end}>
            {secondTitle
              ? press(
                  <>
                    <CustomText textMessage={secondTitle} color={Colors.secondary} />
                    {icon}
                  </>,
                )
              : hasIcon && <IsAllowed mustHave={editPermission}>{press(icon)}</IsAllowed>}
            {hasEditButton && (
              <IsAllowed mustHave={editPermission}>
                <EditButton isButton color={Colors.secondary} onPress={onEditPress} />
              </IsAllowed>
            )}
          </View>
        )}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  gap: { height: SPACE_AROUND.large, marginBottom: -SPACE_AROUND.medium, backgroundColor: Colors.background },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    backgroundColor: Colors.headerList,
    borderTopStartRadius: ROUND.medium,
    borderTopEndRadius: ROUND.medium,
  },
  inCard: { marginBottom: INNER_CARD_SPACE.medium },
  title: { marginStart: SPACE_AROUND.medium, flexShrink: 1 },
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE_AROUND.medium,
    marginStart: 'auto',
    marginEnd: SPACE_AROUND.medium,
  },
  press: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xxSmall },
});
