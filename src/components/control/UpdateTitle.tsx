import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { CommonInput } from '@/components/input/CommonInput';
import { CustomText } from '@/components/text/CustomText';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  title?: string;
  description?: string;
  label?: string;
  placeholder?: string;
  /** The initial text. */
  titleValue?: string;
  maxLength?: number;
  disable?: boolean;
  /** Called with the trimmed text, on mount and after each change. */
  getTitle?: (text: string) => void;
}

/** A form inside a sheet that changes the title of an account or another item. */
export const UpdateTitle = ({
  title,
  description,
  label,
  placeholder,
  titleValue = '',
  maxLength = 30,
  disable,
  getTitle,
}: Props) => {
  const [text, setText] = useState(titleValue);
  const report = useEffectEvent(() => getTitle?.(text.trim()));
  useEffect(() => report(), [text]);

  return (
    <View style={{ gap: INNER_CARD_SPACE.large }}>
      {title ? <CustomText role="heading" textMessage={title} fontSize={FontSize.large} centred /> : null}
      {description ? <CustomText textMessage={description} thin /> : null}
      <CommonInput
        label={label}
        placeholder={placeholder}
        value={text}
        onChangeText={setText}
        maxLength={maxLength}
        disable={disable}
        hasIcon={false}
        hasClose
      />
    </View>
  );
};
