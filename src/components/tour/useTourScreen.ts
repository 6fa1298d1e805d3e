import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { getCurrentRoute } from '@/core/navigation/navigation';

/**
 * The name of the screen to which a component belongs. For a component in a sheet, it is the screen on which the sheet
 * was opened.
 */
export const useTourScreen = (screen?: string): string | undefined => {
  const own = useContext(NavigationRouteContext)?.name;
  const [openAtFirst] = useState(getCurrentRoute);
  return screen ?? own ?? openAtFirst;
};
