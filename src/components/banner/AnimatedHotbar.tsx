import { ReanimatedCarousel } from './ReanimatedCarousel';
import type { Banner } from './RenderItem';

/** Shows those of the bank's announcements that are banners. Without any it takes no space. */
export const AnimatedHotbar = ({ data }: { data?: readonly Banner[] }) => {
  const banners = data?.filter(({ displayMode, config }) => displayMode === 'HOT_BAR' && config?.hotBarImageUrl) ?? [];
  return banners.length ? <ReanimatedCarousel data={banners} /> : null;
};
