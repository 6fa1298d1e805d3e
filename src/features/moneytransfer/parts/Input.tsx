import type { ComponentProps } from 'react';
import { Button, CloseButton, CommonInput, CustomText, TourGuideAuxiliaryStep, TourGuideElements } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { useKeyboardSwitch } from './useKeyboardSwitch';

interface Props extends Pick<ComponentProps<typeof CommonInput>, 'maskOptions' | 'placeholder' | 'autoFocus'> {
  title?: string;
  value: string;
  /** Gets the text with the separators of its mask. */
  onChangeText: (text: string) => void;
  editable?: boolean;
  haveUnit?: boolean;
  showPlaceHolder?: boolean;
  /** False hides the switch between the two keyboards. */
  hasKeyboardType?: boolean;
}

const TOUR = TourGuideElements.transfer.destinationModal;

/** A masked field for a number, whose keyboard can be switched to letters. */
export const Input = ({
  title,
  placeholder,
  showPlaceHolder = false,
  editable = true,
  haveUnit = false,
  hasKeyboardType = true,
  ...typing
}: Props) => {
  const { field, isNumeric, changeKeyboard } = useKeyboardSwitch();

  return (
    <CommonInput
      {...typing}
      getRef={field}
      label={title}
      aria-label={title ?? placeholder}
      placeholder={showPlaceHolder ? placeholder : undefined}
      icon="ArrowLeft2"
      height={50}
      maskInput
      keyboardType={isNumeric ? 'numeric' : 'default'}
      disable={!editable}
      inputContainerStyle={{ gap: INNER_CARD_SPACE.small, paddingEnd: INNER_CARD_SPACE.small }}
      leftIcon={
        <>
          {haveUnit && <CustomText textMessage="ریال" color={Colors.lightDark} fontSize={FontSize.xSmall} />}
          {!!typing.value && <CloseButton disabled={!editable} onPress={() => typing.onChangeText('')} />}
          {hasKeyboardType && (
            <TourGuideAuxiliaryStep elementName={TOUR.changeKeyboard} tourKey={TOUR.tourKey}>
              <Button
                type="ICON"
                icon={isNumeric ? 'CharacterKeyboard' : 'NumberKeyboard'}
                color={Colors.lightDark}
                onPress={changeKeyboard}
                accessibilityLabel={isNumeric ? 'صفحه‌کلید حروف' : 'صفحه‌کلید اعداد'}
              />
            </TourGuideAuxiliaryStep>
          )}
        </>
      }
    />
  );
};
