import { useCallback } from 'react';
import { useWindowDimensions } from 'react-native';
import { openBanner } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { fileAddress } from '@/core/net/address';
import { reportUnlessTold } from '@/core/net/errors';
import { getPublicJson } from '@/core/net/getPublicJson';
import { useAppSelector } from '@/core/statestore/store';
import { useLoad } from '@/core/hooks/useLoad';
import type { AnimationData } from '@/theme/animations';
import { LandingApi } from './LandingApi';
import { rememberSeen } from './seenPages';
import type { LandingPage } from './types';

/** What the popup and the sheet of an announcement have in common. */
export const useLandingPage = (page: LandingPage, close: () => void) => {
  const fileToken = useAppSelector((state) => state.user.fileToken);
  const screenHeight = useWindowDimensions().height;
  const { lottieUrl } = page;

  const loadAnimation = useCallback(async () => {
    const address = lottieUrl ? fileAddress('file', lottieUrl, fileToken) : undefined;
    return address ? getPublicJson<AnimationData>(address) : undefined;
  }, [lottieUrl, fileToken]);
  const { data: animation, loading } = useLoad(loadAnimation);

  /** Opens the page's target. The announcement closes even if that fails: its button may be the only way out. */
  const follow = async () => {
    rememberSeen(page.id);
    try {
      await openBanner(page);
    } finally {
      close();
      LandingApi.seenLandingPage(page.id).catch(reportUnlessTold);
    }
  };

  const percent = parseFloat(page.modal?.snapPoint?.[0] ?? '');
  return {
    animation,
    isAnimationDue: loading && Boolean(lottieUrl),
    follow,
    logSubmit: () => generatingAnalyticEvent(eventNames.landingSubmitAction),
    /** In points; undefined for a page without a height. */
    pictureHeight: percent > 0 ? (percent / 100) * screenHeight * 0.6 : undefined,
  };
};
