import type { StyleProp, ViewStyle } from 'react-native';
import { Press, Svg, TourGuideAuxiliaryStep, TourGuideElements } from '@/components';
import { useAppSelector } from '@/core/statestore/store';

interface Props {
  /** Not called if the customer's number isn't known, so that a typed number stays. */
  onPress: (number: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A button that fills a field with the customer's own mobile number. */
export const UserPhoneNumber = ({ onPress, style }: Props) => {
  const phoneNumber = useAppSelector((state) => state.user.phoneNumber);
  return (
    <TourGuideAuxiliaryStep elementName={TourGuideElements.topUp.userPhoneNumber}>
      <Press aria-label="شماره خودم" onPress={() => phoneNumber && onPress(phoneNumber)} style={style}>
        <Svg name="SimCard" size={20} />
      </Press>
    </TourGuideAuxiliaryStep>
  );
};
