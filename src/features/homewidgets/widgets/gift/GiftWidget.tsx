import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomImage, type SheetHandle } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { useAppSelector } from '@/core/statestore/store';
import { mayBeDone } from '@/core/util/permissions';
import { GiftModalActions } from '@/features/gifts';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { LazyPart } from '../../frame/LazyPart';
import { WidgetLayout } from '../../frame/WidgetLayout';
import { Tile, TileSkeleton } from '../../tile/Tile';
import { TileText } from '../../tile/TileText';
import { Wind } from './Wind';

interface GiftData {
  giftMessage?: string | null;
}

const GIFT_PERMISSIONS = [
  PERMISSION_KEYS.HISTORY_DIGITAL_PRESENT,
  PERMISSION_KEYS.RECEIVE_DIGITAL_PRESENT,
  PERMISSION_KEYS.SEND_DIGITAL_PRESENT,
];

/** Larger texts would run into the picture. */
const UNDER_PICTURE = { color: Colors.light, customFontSizeRatio: 1 };

const GiftWidgetLayout = ({ data }: { data: GiftData }) => {
  const title = useAppSelector((state) => state.digitalGift.digitalPresent.title);
  const mayOpen = useAppSelector((state) => mayBeDone(GIFT_PERMISSIONS, state.user.permissions, true));
  const sheet = useRef<SheetHandle>(undefined);
  // The sheet's code is loaded at the first press, not with Home.
  const [isWanted, setWanted] = useState(false);
  const open = () => (sheet.current ? sheet.current.present() : setWanted(true));

  return (
    <>
      <Tile onPress={mayOpen ? open : undefined} style={styles.tile} pressedStyle={styles.pressed}>
        <LinearGradient colors={['rgb(127,202,160)', 'rgb(0,113,49)']} style={StyleSheet.absoluteFill} />
        <Wind />
        <CustomImage source={Images.giftPresent} width={250} height={150} style={styles.present} />
        <TileText textMessage={title || 'تاوروکادو'} fontSize={FontSize.small} {...UNDER_PICTURE} />
        <TileText textMessage={data.giftMessage || 'هدیه دیجیتال'} fontFamily={VazirFont.thin} {...UNDER_PICTURE} />
      </Tile>
      {isWanted && (
        <LazyPart>
          <GiftModalActions
            getModalRef={(handle) => {
              sheet.current = handle;
              handle.present();
            }}
          />
        </LazyPart>
      )}
    </>
  );
};

export const GiftWidget = () => (
  <WidgetLayout<GiftData> type={WIDGETS_TYPES.DIGITAL_PRESENT} Content={GiftWidgetLayout} Skeleton={TileSkeleton} />
);

const styles = StyleSheet.create({
  tile: { justifyContent: 'flex-end', paddingBottom: INNER_CARD_SPACE.medium, backgroundColor: Colors.primary },
  pressed: { opacity: 0.9 },
  present: { position: 'absolute', top: 0 },
});
