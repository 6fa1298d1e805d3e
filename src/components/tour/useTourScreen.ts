import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { getCurrentRoute } from '@/core/navigation/navigation';

/** The screen that a component belongs to. What stands in a sheet belongs to the screen on which the sheet was opened. */
export const useTourScreen = (screen?: string): string | undefined => {
  const own = useContext(NavigationRouteContext)?.name;
  const [openAtFirst] = useState(getCurrentRoute);
  return screen ?? own ?? openAtFirst;
};
