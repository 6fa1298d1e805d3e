import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AnimatedHotbar, Boundary, useIsCovered } from '@/components';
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

/** The page opens a little later, so that the customer sees the screen first. */
const PAUSE_MS = 500;

/**
 * Opens the page once, and only over this screen: by the time the answer comes, the customer may be on another one, or
 * typing in a sheet.
 */
const OverScreen = ({ page }: { page: LandingPage }) => {
  const isFocused = useIsFocused();
  const isCovered = useIsCovered();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!isFocused || isCovered || isOpen) return undefined;
    const timer = setTimeout(() => setIsOpen(session.isOpen()), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isFocused, isCovered, isOpen]);

  if (!isOpen) return null;
  return (
    <NotLoaded value={Nothing}>
      <Page page={page} />
    </NotLoaded>
  );
};

/**
 * The bank's announcements: banners in this place, and over the screen the newest page that the customer hasn't dealt
 * with.
 */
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
