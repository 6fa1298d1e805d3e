import { useCallback } from 'react';
import { useWindowDimensions } from 'react-native';
import { openBanner } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { fileAddress } from '@/core/net/address';
import { getPublicJson } from '@/core/net/getPublicJson';
import { useAppSelector } from '@/core/statestore/store';
import { useLoad } from '@/core/hooks/useLoad';
import type { AnimationData } from '@/theme/animations';
import { LandingApi } from './LandingApi';
import { rememberSeen } from './seenPages';
import type { LandingPage } from './types';

/** What popups and sheets have in common. */
export const useLandingPage = (page: LandingPage, close: () => void) => {
  const fileToken = useAppSelector((state) => state.user.fileToken);
  const screenHeight = useWindowDimensions().height;
  const { lottieUrl } = page;

  const loadAnimation = useCallback(async () => {
    const address = lottieUrl ? fileAddress('file', lottieUrl, fileToken) : undefined;
    return address ? getPublicJson<AnimationData>(address) : undefined;
  }, [lottieUrl, fileToken]);
  const { data: animation } = useLoad(loadAnimation);

  /** Leads where the page wants, after which it has done its work. One that leads nowhere stays. */
  const follow = async () => {
    if (!(await openBanner(page))) return;
    rememberSeen(page.id);
    close();
    // The HTTP client tells of a failure; the device remembers in any case.
    LandingApi.seenLandingPage(page.id).catch(() => undefined);
  };

  const percent = parseFloat(page.modal?.snapPoint?.[0] ?? '');
  return {
    animation,
    follow,
    logSubmit: () => generatingAnalyticEvent(eventNames.landingSubmitAction),
    /** Points; none where the bank names no height for the page. */
    pictureHeight: percent > 0 ? (percent / 100) * screenHeight * 0.6 : undefined,
  };
};
