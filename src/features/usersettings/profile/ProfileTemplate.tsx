/*
 * Draws the profile page from the user record in the store: a header with the blurred avatar, the
 * round portrait over its lower edge, the name and the card of facts from infoRows. The parent
 * owns the picture requests and passes in only the loading flag and the function that opens its
 * choices. While the record is in doubt, the avatar is hidden and RecordInDoubt takes the place of
 * the card.
 */
import { ActivityIndicator, Image, ScrollView, StyleSheet, View } from 'react-native';
import {
  Avatar,
  BackArrow,
  CustomText,
  Press,
  Svg,
  TourGuideAuxiliary,
  TourGuideAuxiliaryStep,
  TourGuideElements,
} from '@/components';
import { fileAddress } from '@/core/net/address';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { barHeight, INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { RecordInDoubt } from '../RecordInDoubt';
import { TitledCard } from '../TitledCard';
import { infoRows } from './infoRows';

interface Props {
  /**
   * Replaces the portrait by a spinner, blocks its press and holds back RecordInDoubt until the
   * running request has ended.
   */
  isLoading: boolean;
  openActionSheet: () => void;
}

/**
 * The height without the top inset, which is added when drawing: an inset of 40 gives a header of
 * 132.
 */
const HEADER = 92;
/**
 * The portrait moves up by half of this, 40, so that its centre lies on the header's lower edge.
 * The picture inside is asked for at 4 less, 76, which leaves a light rim of 2 all round.
 */
const AVATAR = 80;

/**
 * The first row of the card is highlighted by its position, so it is the customer number when
 * there is one and otherwise the national code or foreign id.
 */
export const ProfileTemplate = ({ isLoading, openActionSheet }: Props) => {
  const user = useAppSelector((state) => state.user);
  const top = useAppSelector((state) => state.app.top);
  const bottom = useAppSelector((state) => state.app.bottom);
  const { fileToken, firstName, lastName, isInDoubt } = user;
  // The picture of a record in doubt may be outdated, so none is shown. Header and portrait both
  // go by this value, not by user.avatarId.
  const avatarId = isInDoubt ? null : user.avatarId;
  // Without an avatar there is no address, and the header stays plain grey.
  const uri = avatarId ? fileAddress('avatar', avatarId, fileToken) : undefined;

  return (
    <View style={styles.page}>
      <TourGuideAuxiliary />
      <View style={[styles.header, { height: HEADER + top }]}>
        {uri && <Image source={{ uri }} blurRadius={20} resizeMode="cover" style={styles.ground} />}
        <View style={[styles.bar, { height: barHeight(top), paddingTop: top }]}>
          <BackArrow />
        </View>
      </View>
      <View style={styles.portrait}>
        <TourGuideAuxiliaryStep elementName={TourGuideElements.profile.profileImage} borderRadius={AVATAR / 2}>
          <Press onPress={openActionSheet} disabled={isLoading} wide aria-label="ویرایش عکس" style={styles.circle}>
            {isLoading ? (
              <ActivityIndicator color={Colors.primary} />
            ) : (
              <Avatar
                avatarId={avatarId}
                size={AVATAR - 4}
                originSize={3 * AVATAR}
                svgSize={48}
                color={Colors.lightDark}
              />
            )}
          </Press>
        </TourGuideAuxiliaryStep>
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: SPACE_AROUND.medium + bottom }]}
      >
        {firstName && lastName ? (
          <CustomText role="heading" textMessage={`${firstName} ${lastName}`} fontSize={FontSize.medium} centred />
        ) : null}
        {isInDoubt ? (
          !isLoading && <RecordInDoubt />
        ) : (
          <TitledCard title="مشخصات">
            {infoRows(user).map(({ label, value, icon }, index) => (
              <View key={icon} style={styles.row}>
                <Svg name={icon} size={20} color={Colors.lightDark} />
                <CustomText {...SmallPrint} textMessage={label} style={styles.label} />
                <CustomText
                  textMessage={String(value ?? '')}
                  fontFamily={IranSans.medium}
                  color={index === 0 ? Colors.primary : Colors.dark}
                />
              </View>
            ))}
          </TitledCard>
        )}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  header: { overflow: 'hidden', backgroundColor: Colors.lightDark },
  // The grey background shows through the picture, so that the white arrow is visible on a pale picture too.
  ground: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0, opacity: 0.5 },
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACE_AROUND.medium },
  portrait: { alignSelf: 'center', marginTop: -AVATAR / 2 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    backgroundColor: Colors.light,
  },
  content: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.medium,
    minHeight: 48,
    paddingHorizontal: INNER_CARD_SPACE.large,
  },
  label: { flex: 1, alignItems: 'flex-start' },
});
