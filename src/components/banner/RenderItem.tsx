import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { CustomImage } from '@/components/image/CustomImage';
import { Press } from '@/components/press/Press';
import { runRelatedAction } from '@/core/navigation/relatedAction';
import { fileAddress } from '@/core/net/address';
import { useAppSelector } from '@/core/statestore/store';
import type { Id } from '@/core/types/common';
import { ROUND } from '@/theme/sizes';

/** What the bank announces on the home screen. */
export interface Banner {
  id: Id;
  title?: string;
  displayMode?: string | null;
  config?: { hotBarImageUrl?: string | null } | null;
  /** The background behind the picture. */
  color?: string | null;
  /** Names of screens with "/" between them. */
  internalPage?: string | null;
  /** A web page that is opened inside the app. */
  internalWebpage?: string | null;
  /** A web page that is opened outside the app. */
  externalWebpage?: string | null;
}

export const BANNER_HEIGHT = 56;

/** Opens the first target that is set. False when an address couldn't be opened. */
export const openBanner = ({ internalPage, internalWebpage, externalWebpage }: Banner) => {
  if (internalPage) return runRelatedAction({ internalPage });
  return runRelatedAction(internalWebpage ? { internalUrl: internalWebpage } : { externalUrl: externalWebpage });
};

interface Props extends Omit<ComponentProps<typeof Press>, 'style' | 'children' | 'onPress'> {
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
      aria-label={item.title || 'اطلاعیه بانک'}
      {...others}
      onPress={() => void openBanner(item)}
      style={[styles.banner, { backgroundColor: item.color ?? undefined }]}
    >
      <CustomImage source={uri ? { uri } : undefined} width="100%" height={BANNER_HEIGHT} resizeMode="cover" />
    </Press>
  );
};

const styles = StyleSheet.create({
  banner: { height: BANNER_HEIGHT, borderRadius: ROUND.medium, overflow: 'hidden' },
});
