import { View } from 'react-native';
import { BANNERS_SPACE, ReanimatedCarousel } from './ReanimatedCarousel';
import type { Banner } from './RenderItem';

interface Props {
  data?: readonly Banner[];
  /** Their pictures aren't loaded yet, and their space is empty. */
  isWaiting?: boolean;
}

/** Shows those of the bank's announcements that are banners. Without any it takes no space. */
export const AnimatedHotbar = ({ data, isWaiting = false }: Props) => {
  const banners = data?.filter(({ displayMode, config }) => displayMode === 'HOT_BAR' && config?.hotBarImageUrl) ?? [];
  if (!banners.length) return null;
  return isWaiting ? <View style={BANNERS_SPACE} /> : <ReanimatedCarousel data={banners} />;
};
