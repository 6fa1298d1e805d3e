import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AnimatedHotbar, Boundary } from '@/components';
import { lazyScreen, NotLoaded } from '@/core/navigation/lazyScreen';
import { session } from '@/core/session';
import { useLoad } from '@/core/hooks/useLoad';
import { LandingApi } from './LandingApi';
import { readPages } from './readPages';
import { choosePage, readSeenPages } from './seenPages';
import type { LandingPage } from './types';

const Page = lazyScreen(() => import('./LandingPage'));
const Nothing = () => null;

const load = async () => {
  const { data } = await LandingApi.getMyLandingPages();
  const pages = readPages(data);
  return { pages, chosen: pages.length > 0 ? choosePage(pages, await readSeenPages()) : undefined };
};

/** The customer sees the screen first. */
const PAUSE_MS = 500;

/** Opens the page once, over this screen and no other: the answer may come when the customer is busy elsewhere. */
const OverScreen = ({ page }: { page: LandingPage }) => {
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!isFocused || isOpen) return undefined;
    const timer = setTimeout(() => setIsOpen(session.isOpen()), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isFocused, isOpen]);

  if (!isOpen) return null;
  return (
    <NotLoaded value={Nothing}>
      <Page page={page} />
    </NotLoaded>
  );
};

/** What the bank announces: banners in this place, and the newest page over the screen. */
export const LandingPageModal = () => {
  const { data } = useLoad(load);
  return (
    <>
      <Boundary>
        <AnimatedHotbar data={data?.pages} />
      </Boundary>
      <Boundary>{data?.chosen && <OverScreen page={data.chosen} />}</Boundary>
    </>
  );
};
