import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AnimatedHotbar, Boundary, useIsCovered, useIsTouring } from '@/components';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { announcements } from '@/core/net/announcements';
import { session } from '@/core/session';
import { useLoad } from '@/core/hooks/useLoad';
import { LandingApi } from './LandingApi';
import { readPages } from './readPages';
import { choosePage, readSeenPages } from './seenPages';
import type { LandingPage } from './types';

const Page = lazyScreen(() => import('./LandingPage'));

const load = async () => {
  const { data } = await LandingApi.getMyLandingPages();
  const pages = readPages(data);
  return { pages, chosen: pages.length > 0 ? choosePage(pages, await readSeenPages()) : undefined };
};

/** The page opens a little later, so that the customer sees the screen first. */
const PAUSE_MS = 500;

/**
 * Opens the page once, and only over this screen: by the time the answer comes, the customer may be on another one,
 * typing in a sheet, or reading a tour.
 */
const OverScreen = ({ page }: { page: LandingPage }) => {
  const isFocused = useIsFocused();
  const isCovered = useIsCovered();
  const isTouring = useIsTouring();
  const [isOpen, setIsOpen] = useState(false);
  const mayOpen = isFocused && !isCovered && !isTouring && !isOpen;
  useEffect(() => {
    if (!mayOpen) return undefined;
    let isCurrent = true;
    // While the page's code is on its way, something else may open.
    const open = () => void Page.prepare().then((isLoaded) => isCurrent && setIsOpen(isLoaded && session.isOpen()));
    const timer = setTimeout(open, PAUSE_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [mayOpen]);

  return isOpen && <Page page={page} />;
};

const Late = ({ hasBanners }: { hasBanners: boolean }) => {
  const { data } = useLoad(load);
  return (
    <>
      <Boundary>{data && !hasBanners && <AnimatedHotbar data={data.pages} />}</Boundary>
      <Boundary>{data?.chosen && <OverScreen page={data.chosen} />}</Boundary>
    </>
  );
};

const readKnown = () => {
  const known = announcements.known();
  return known === undefined ? undefined : readPages(known);
};

/**
 * The bank's announcements: banners in this place, and over the screen the newest page that the customer hasn't dealt
 * with. While `isWaiting`, nothing is requested, but the banners that are known already have their space.
 */
export const LandingPageModal = ({ isWaiting = false }: { isWaiting?: boolean }) => {
  const [known] = useState(readKnown);
  return (
    <>
      <Boundary>{known && <AnimatedHotbar data={known} isWaiting={isWaiting} />}</Boundary>
      {!isWaiting && <Late hasBanners={known !== undefined} />}
    </>
  );
};
