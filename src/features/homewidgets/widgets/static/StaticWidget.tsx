/*
 * Shows a tile with a picture from the server and opens the configured target when it is pressed.
 * The state of the picture controls both what is drawn and whether a press counts. One possible
 * target is the sheet for issuing a card, which is mounted only when it is first wanted and is
 * then presented from an effect.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Bar, type SheetHandle } from '@/components';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { TAVORO_URL } from '@/core/settings';
import { IssueCardActions } from '@/features/cardaccounts';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SMALL_WIDGET_HEIGHT } from '@/theme/sizes';
import { Opening } from '../../frame/Opening';
import { useLazySheet } from '../../frame/useLazySheet';
import { WidgetLayout, type WidgetContent } from '../../frame/WidgetLayout';
import { Tile } from '../../tile/Tile';
import { TileText } from '../../tile/TileText';
import { openTarget } from './openTarget';

/**
 * As high as the tile without its padding above and below.
 */
const Shimmer = () => <Bar width="100%" height={SMALL_WIDGET_HEIGHT - 2 * INNER_CARD_SPACE.large} />;

const StaticSkeleton = () => (
  <Tile style={styles.padded}>
    <Shimmer />
  </Tile>
);

/** If the picture of the tile can't be loaded, its title is shown instead, and the tile still opens its service. */
const StaticTemplate = ({ details }: WidgetContent<unknown>) => {
  const { backgroundImage, staticConfig, title } = details ?? {};
  // Without a picture the state starts at `missing`. No `Image` is then mounted, so no event would
  // ever end a `loading` state.
  const [picture, setPicture] = useState<'loading' | 'loaded' | 'missing'>(backgroundImage ? 'loading' : 'missing');
  const issueSheet = useRef<SheetHandle>(null);
  // A counter and not a flag: a second request turns 1 into 2, so the effect runs again and
  // presents the sheet that is already mounted.
  const [timesWanted, setTimesWanted] = useState(0);
  const [openIssue, isOpening] = useLazySheet(IssueCardActions, () => setTimesWanted((times) => times + 1));
  // The ref is filled only once the sheet has been mounted, so presenting has to wait until after
  // that render. At 0 there is no sheet yet.
  useEffect(() => {
    if (timesWanted > 0) issueSheet.current?.present();
  }, [timesWanted]);
  // `useCallback`, since a browser loads the picture again whenever one of these changes.
  const onLoad = useCallback(() => setPicture('loaded'), []);
  const onError = useCallback(() => setPicture('missing'), []);

  // Presses are ignored until the picture has loaded or failed. The callback is for a target that
  // needs the sheet.
  const onPress = () => picture !== 'loading' && openTarget(staticConfig, () => void openIssue());

  return (
    <>
      <Tile onPress={onPress} style={styles.padded}>
        {picture === 'loading' && <Shimmer />}
        {picture === 'missing' ? (
          <TileText textMessage={title} fontSize={FontSize.small} numberOfLines={3} />
        ) : (
          <Image
            source={{ uri: `${TAVORO_URL}${backgroundImage}` }}
            aria-label={title}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
            {...{ onLoad, onError }}
          />
        )}
        {isOpening && <Opening />}
      </Tile>
      {timesWanted > 0 && <IssueCardActions modalRef={issueSheet} />}
    </>
  );
};

/** A picture from the bank that opens a target chosen by the bank. */
export const StaticWidget = () => (
  <WidgetLayout type={WIDGETS_TYPES.STATIC} Content={StaticTemplate} Skeleton={StaticSkeleton} />
);

const styles = StyleSheet.create({
  padded: { padding: INNER_CARD_SPACE.large },
});
