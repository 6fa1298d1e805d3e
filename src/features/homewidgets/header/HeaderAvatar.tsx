import { Avatar, Press } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';

/** The customer's picture. It opens the settings. */
export const HeaderAvatar = () => {
  const avatarId = useAppSelector((state) => state.user.avatarId);
  const open = () => {
    navigate(ROUTE_NAMES.settings);
    generatingAnalyticEvent(eventNames.setting);
  };
  return (
    <Press onPress={open} wide aria-label="تنظیمات">
      <Avatar
        avatarId={avatarId}
        size={24}
        svgSize={18}
        fillSvg
        color={Colors.light}
        backgroundColor="transparent"
        borderColor={Colors.light}
        borderWidth={1}
      />
    </Press>
  );
};
