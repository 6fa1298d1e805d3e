/*
 * Draws the tokens in the first record of the widget's data as a carousel, or a captioned picture
 * when there are none. Pressing either asks `onWidgetPress` for an address and opens it in the web
 * view. That page can hand back a key, which goes to `savePublicKey`, and can ask for the widget's
 * data to be loaded again. Saves and reloads share one promise chain, so a reload waits for the
 * saves queued before it.
 */
import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CustomImage } from '@/components';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { reportUnlessTold } from '@/core/net/errors';
import { useAppDispatch } from '@/core/statestore/store';
import { readableOn } from '@/core/util/colors';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { WidgetLayout, type WidgetContent } from '../../frame/WidgetLayout';
import { Slide, Tile, TileCarousel, TileSkeleton } from '../../tile/Tile';
import { TileNumber, TileText } from '../../tile/TileText';
import { savePublicKey } from './savePublicKey';

/**
 * A slide leaves out a missing logo or label, while a missing balance becomes an empty text. A
 * balance of 0 is still shown as "0".
 */
interface Token {
  logo?: { data?: string | null } | null;
  label?: string | null;
  balance?: string | number | null;
  color?: string | null;
}

const COLOR = '#242752';

const TokenSlide = ({ token: { logo, label, balance, color }, onPress }: { token: Token; onPress: () => void }) => {
  // The token's colour is used for the ink, not for the background. An empty colour falls back to
  // the dark one just as null does.
  const ink = readableOn(Colors.light, color || Colors.dark);
  return (
    <Slide onPress={onPress} style={styles.token}>
      <View style={styles.place}>
        {!!logo?.data && (
          <Image source={{ uri: `data:image/png;base64,${logo.data}` }} resizeMode="contain" style={styles.logo} />
        )}
      </View>
      {!!label && <TileText textMessage={label} color={ink} />}
      <TileNumber text={String(balance ?? '')} color={ink} fontFamily={IranSans.bold} fontSize={FontSize.medium} />
    </Slide>
  );
};

export const KuknosTemplate = ({ data, getData, onWidgetPress, widgetID }: WidgetContent<{ tokens?: Token[] }[]>) => {
  const dispatch = useAppDispatch();
  // The chain is kept in a ref so that a new render doesn't start another one. If keys A and B
  // arrive together, B's save begins after A's has ended and so reads a list that already has A.
  const saving = useRef(Promise.resolve());

  const onMessage = (key: string) => {
    if (widgetID === undefined) return;
    // Since `catch` ends each link, a failed save is reported and the chain goes on: later keys
    // are still saved, and a waiting reload still runs.
    saving.current = saving.current.then(() => dispatch(savePublicKey(widgetID, key))).catch(reportUnlessTold);
  };
  const open = async () => {
    const uri = await onWidgetPress();
    if (!uri) return;
    navigate(ROUTE_NAMES.webView, {
      uri,
      backgroundColor: Colors.primary,
      cacheEnabled: true,
      onMessage,
      // The new wallet's key has to be saved first: data that were loaded before would lack its tokens.
      customMethods: () => void saving.current.then(() => getData()),
    });
  };
  const press = () => void open();

  // Tokens of a second or later record are not shown.
  const tokens = recordsIn(recordsIn(data)[0]?.tokens);
  return tokens.length > 0 ? (
    <TileCarousel items={tokens} renderItem={(token) => <TokenSlide token={token} onPress={press} />} />
  ) : (
    <Tile onPress={press} style={styles.empty}>
      <CustomImage source={Images.kuknosEmpty} width="100%" height="90%" style={styles.picture} />
      <TileText textMessage="کیف پول ققنوس" color={COLOR} fontSize={FontSize.small} style={styles.caption} />
    </Tile>
  );
};

/**
 * The tokens of the customer's wallets on the Kuknos network. When a wallet is created, its web page posts back the
 * key.
 */
export const Kuknos = () => (
  <WidgetLayout type={WIDGETS_TYPES.KUKNOS_WALLET} Content={KuknosTemplate} Skeleton={TileSkeleton} />
);

const styles = StyleSheet.create({
  token: { paddingTop: INNER_CARD_SPACE.large, paddingBottom: INNER_CARD_SPACE.medium },
  place: { flex: 1, alignSelf: 'stretch', marginBottom: INNER_CARD_SPACE.xSmall },
  logo: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  empty: { justifyContent: 'flex-end' },
  picture: { position: 'absolute', top: INNER_CARD_SPACE.xSmall },
  caption: { marginBottom: INNER_CARD_SPACE.medium },
});
