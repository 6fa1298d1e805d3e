import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ActionSheet } from '@/components/dialog/ActionSheet';
import type { ActionSheetHandle } from '@/components/dialog/actionSheet.types';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { TourGuideElements } from '@/components/tour/TourGuideElements';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLocked } from '@/core/hooks/useLocked';
import { contactPicker } from '@/platform/contactpicker';
import type { Contact } from '@/platform/contactpicker/types';
import { pickContact } from './pickContact';

interface Props {
  /**
   * Called with the number, without dashes and white space. It isn't called when the customer cancels, so a number that
   * was typed before stays.
   */
  onPress: (number: string) => void;
  /** False if another control is so close that the enlarged touch area would cover it. */
  wide?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Keeps the leading "+" at the left of the number in a right-to-left text. */
const leftToRight = (number: string) => `\u202a${number}\u202c`;

/** A button that fills a field from the phone's contacts. Renders nothing in a browser without access to contacts. */
export const ContactsNumber = ({ onPress, wide = true, style }: Props) => {
  const isMounted = useIsMounted();
  const chooser = useRef<ActionSheetHandle>(null);
  const [contact, setContact] = useState<Contact>();
  useEffect(() => {
    if (contact) chooser.current?.show();
  }, [contact]);

  const pick = useLocked(async () => {
    const picked = await pickContact();
    const [first, second] = picked?.numbers ?? [];
    if (!isMounted.current || !first) return;
    if (second) setContact(picked);
    else onPress(first);
  });

  if (!contactPicker.isAvailable()) return null;
  const numbers = contact?.numbers ?? [];
  return (
    <>
      <TourGuideAuxiliaryStep elementName={TourGuideElements.topUp.contacts}>
        <Press wide={wide} testID="contacts" aria-label="مخاطبین" onPress={() => pick()} style={style}>
          <Svg name="Contacts" size={20} />
        </Press>
      </TourGuideAuxiliaryStep>
      <ActionSheet
        title={contact?.name}
        options={[...numbers.map(leftToRight), 'لغو']}
        cancelButtonIndex={numbers.length}
        functions={numbers.map((number) => () => onPress(number))}
        getRef={(handle) => {
          chooser.current = handle;
        }}
      />
    </>
  );
};
