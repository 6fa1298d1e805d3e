import { StyleSheet, type PressableProps } from 'react-native';
import { CustomImage } from '@/components/image/CustomImage';
import { Press } from '@/components/press/Press';
import { handleInternalPageNavigate, navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { fileAddress } from '@/core/net/address';
import { useAppSelector } from '@/core/statestore/store';
import type { Id } from '@/core/types/common';
import { links } from '@/platform/links';
import { ROUND } from '@/theme/sizes';

/** What the bank announces on the home screen. */
export interface Banner {
  id: Id;
  title?: string;
  displayMode?: string | null;
  config?: { hotBarImageUrl?: string | null } | null;
  /** Behind the picture. */
  color?: string | null;
  /** Names of screens with "/" between them. */
  internalPage?: string | null;
  /** Opened inside the app. */
  internalWebpage?: string | null;
  /** Opened outside it. */
  externalWebpage?: string | null;
}

export const BANNER_HEIGHT = 56;

/** The first place that is named. An address that is unsafe, or that nothing opens, is passed over. */
export const openBanner = ({ internalPage, internalWebpage, externalWebpage }: Banner) => {
  if (internalPage) handleInternalPageNavigate(internalPage);
  else if (internalWebpage) navigate(ROUTE_NAMES.webView, { uri: internalWebpage });
  else if (externalWebpage) links.open(externalWebpage).catch(() => undefined);
};

interface Props extends Omit<PressableProps, 'style' | 'children' | 'hitSlop' | 'onPress'> {
  item: Banner;
}

/** One banner: a picture that leads somewhere. */
export const RenderItem = ({ item, ...others }: Props) => {
  const fileToken = useAppSelector((state) => state.user.fileToken);
  const picture = item.config?.hotBarImageUrl;
  if (!picture) return null;
  const uri = fileAddress('file', picture, fileToken);
  return (
    <Press
      role="link"
      aria-label={item.title}
      {...others}
      onPress={() => openBanner(item)}
      style={[styles.banner, { backgroundColor: item.color ?? undefined }]}
    >
      <CustomImage source={uri ? { uri } : undefined} width="100%" height={BANNER_HEIGHT} resizeMode="cover" />
    </Press>
  );
};

const styles = StyleSheet.create({
  banner: { height: BANNER_HEIGHT, borderRadius: ROUND.medium, overflow: 'hidden' },
});
