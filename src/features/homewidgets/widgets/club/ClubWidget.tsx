import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomImage, EditButton, ServerIcon } from '@/components';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { getClubWidgetsData } from '@/core/statestore/club/actions';
import { useAppDispatch } from '@/core/statestore/store';
import type { ClubPoints } from '@/core/types/widget';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { WidgetLayout, type WidgetContent } from '../../frame/WidgetLayout';
import { Tile, TileSkeleton } from '../../tile/Tile';
import { TileNumber, TileText } from '../../tile/TileText';

const UNIT_WIDTH = 40;

const ClubEmpty = () => (
  <>
    <CustomImage source={Images.emptyClub} width={58} height={48} style={styles.emptyPicture} />
    <TileText textMessage="با تراکنش صاحب ستاره شوید" numberOfLines={2} />
    <TileText
      textMessage="تراکنش بیشتر و ستاره خوش رنگ تر"
      color={Colors.lightDark}
      thin
      fontSize={FontSize.xxSmall}
      numberOfLines={2}
    />
  </>
);

export const ClubWidgetTemplate = ({ data, details }: WidgetContent<ClubPoints[]>) => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(getClubWidgetsData(data)), [data, dispatch]);

  const point = recordsIn(data)[0]?.point;
  return (
    <Tile style={styles.tile}>
      {point === undefined || point === null ? (
        <ClubEmpty />
      ) : (
        <>
          <ServerIcon value={details?.icon} size={64} />
          <View style={styles.points}>
            <TileNumber text={String(point)} fontSize={FontSize.xLarge} beside={UNIT_WIDTH} />
            <TileText textMessage="امتیاز" color={Colors.lightDark} thin />
          </View>
        </>
      )}
      <EditButton style={styles.dots} />
    </Tile>
  );
};

/** The customer's loyalty points. */
export const ClubWidget = () => (
  <WidgetLayout type={WIDGETS_TYPES.CLUB} Content={ClubWidgetTemplate} Skeleton={TileSkeleton} />
);

const styles = StyleSheet.create({
  tile: { paddingBottom: INNER_CARD_SPACE.xSmall },
  emptyPicture: { marginBottom: INNER_CARD_SPACE.xSmall },
  points: { flexDirection: 'row', alignItems: 'baseline', gap: INNER_CARD_SPACE.xxxSmall, marginTop: 15 },
  dots: { position: 'absolute', bottom: 14, end: INNER_CARD_SPACE.large },
});
