import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/image/Avatar';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** The page that contains this component, for the usage statistics. */
  start?: string;
  style?: StyleProp<ViewStyle>;
}

/** The customer's name and picture, with a link to the profile page. */
export const AccessToProfile = ({ start = '', style }: Props) => {
  const { avatarId, firstName, lastName, phoneNumber, cif } = useAppSelector((state) => state.user);

  const openProfile = () => {
    navigate(ROUTE_NAMES.profile);
    generatingAnalyticEvent(eventNames.profile, { start });
  };

  return (
    <Press onPress={openProfile} style={[Common.shadow, styles.row, style]}>
      <View style={styles.customer}>
        <Avatar avatarId={avatarId} size={40} svgSize={20} />
        <View style={styles.names}>
          <CustomText textMessage={firstName && lastName ? `${firstName} ${lastName}` : phoneNumber} />
          {cif ? (
            <CustomText textMessage={`شماره مشتری: ${cif}`} color={Colors.lightDark} thin fontSize={FontSize.xxSmall} />
          ) : null}
        </View>
      </View>
      <CustomText
        textMessage="جزئیات حساب کاربری"
        color={Colors.primary}
        fontSize={FontSize.xxSmall}
        style={styles.link}
      />
    </Press>
  );
};

const styles = StyleSheet.create({
  row: {
    ...Common.rowDirection,
    // A long name takes the whole row, and the link moves below it.
    flexWrap: 'wrap',
    columnGap: SPACE_AROUND.medium,
    rowGap: SPACE_AROUND.xSmall,
    backgroundColor: Colors.light,
    paddingHorizontal: SPACE_AROUND.large,
    paddingVertical: SPACE_AROUND.medium,
  },
  customer: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.medium },
  names: { flexShrink: 1 },
  link: { marginStart: 'auto' },
});
