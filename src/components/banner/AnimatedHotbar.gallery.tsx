/*
 * Sample states for the banner stack: several banners, which can take turns at the front, and a
 * single one, which has nothing to slide to.
 */
import { AnimatedHotbar } from './AnimatedHotbar';

/**
 * Display mode and picture are both filled in, because `AnimatedHotbar` filters out a row that
 * lacks either.
 */
const banner = (id: number, title: string, color: string) => ({
  id,
  title,
  color,
  displayMode: 'HOT_BAR',
  config: { hotBarImageUrl: `${id}` },
  externalWebpage: `/#banner-${id}`,
});

export const states = {
  several: () => (
    <AnimatedHotbar
      data={[
        banner(3, 'هدیه نوروزی', '#14b573'),
        banner(2, 'وام ازدواج', '#2e78bd'),
        banner(1, 'کارت هدیه', '#f3af31'),
      ]}
    />
  ),
  one: () => <AnimatedHotbar data={[banner(3, 'هدیه نوروزی', '#14b573')]} />,
};
