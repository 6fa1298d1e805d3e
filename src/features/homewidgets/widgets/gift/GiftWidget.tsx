import { LinearGradient } from 'expo-linear-gradient';
import { createContext, use, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomImage, type SheetHandle } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { useAppSelector } from '@/core/statestore/store';
import { mayBeDone } from '@/core/util/permissions';
import { GiftModalActions } from '@/features/gifts';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { Opening } from '../../frame/Opening';
import { useLazySheet } from '../../frame/useLazySheet';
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

/** A larger font size would leave no space for the picture. */
const UNDER_PICTURE = { color: Colors.light, customFontSizeRatio: 1 };

const Actions = createContext({ open: () => {}, isOpening: false });

const GiftWidgetLayout = ({ data }: { data: GiftData }) => {
  const title = useAppSelector((state) => state.digitalGift.digitalPresent.title);
  const mayOpen = useAppSelector((state) => mayBeDone(GIFT_PERMISSIONS, state.user.permissions, true));
  const { open, isOpening } = use(Actions);

  return (
    <Tile onPress={mayOpen ? open : undefined} style={styles.tile} pressedStyle={styles.pressed}>
      <LinearGradient colors={['rgb(127,202,160)', 'rgb(0,113,49)']} style={StyleSheet.absoluteFill} />
      <Wind />
      <View style={styles.room}>
        <CustomImage source={Images.giftPresent} width={250} height="135%" style={styles.present} />
      </View>
      <TileText textMessage={title || 'تاوروکادو'} fontSize={FontSize.small} {...UNDER_PICTURE} />
      <TileText textMessage={data.giftMessage || 'هدیه دیجیتال'} thin numberOfLines={2} {...UNDER_PICTURE} />
      {isOpening && <Opening />}
    </Tile>
  );
};

/**
 * The sheets are outside the tile: receiving a gift reloads the tile, and if that fails, the gift must stay visible.
 */
export const GiftWidget = () => {
  const sheet = useRef<SheetHandle>(undefined);
  // The sheet's code is loaded at the first press, not with Home.
  const [isWanted, setWanted] = useState(false);
  const [open, isOpening] = useLazySheet(GiftModalActions, () =>
    sheet.current ? sheet.current.present() : setWanted(true),
  );

  return (
    <Actions value={{ open: () => void open(), isOpening }}>
      <WidgetLayout<GiftData> type={WIDGETS_TYPES.DIGITAL_PRESENT} Content={GiftWidgetLayout} Skeleton={TileSkeleton} />
      {isWanted && (
        <GiftModalActions
          getModalRef={(handle) => {
            sheet.current = handle;
            handle.present();
          }}
        />
      )}
    </Actions>
  );
};

const styles = StyleSheet.create({
  tile: { paddingBottom: INNER_CARD_SPACE.medium, backgroundColor: Colors.primary },
  pressed: { opacity: 0.9 },
  room: { flex: 1, alignSelf: 'stretch', alignItems: 'center' },
  // The lower quarter of the picture is empty, so the text can cover it.
  present: { position: 'absolute', top: 0 },
});
