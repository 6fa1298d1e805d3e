/*
 * Splits the text at each "?" and draws the pieces and phrases in turn inside one CustomText, so
 * that they wrap as a single paragraph.
 */
import { Fragment } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { FontSize } from '@/theme/fonts';
import { CustomText } from './CustomText';
import { Phrase } from './Phrase';

interface Props {
  /** Each "?" is replaced by the next phrase of `textHighLights`. */
  text: string;
  textHighLights: readonly { text: string; onPress?: () => void }[];
  boldStyle?: StyleProp<TextStyle>;
  fontFamily?: string;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A paragraph with highlighted phrases, which can be links. */
export const TextWithHighLight = ({ text, textHighLights, boldStyle, fontSize = FontSize.xSmall, ...look }: Props) => (
  <CustomText fontSize={fontSize} {...look}>
    {text.split('?').map((piece, position) => {
      // Matched by position: "a ? b" gives "a " and " b", and the first phrase follows "a ". The
      // last piece has no phrase unless there is one more than there are marks; a missing phrase
      // just leaves its "?" out.
      const phrase = textHighLights[position];
      return (
        <Fragment key={position}>
          {piece}
          {phrase && (
            <Phrase onPress={phrase.onPress} style={boldStyle}>
              {phrase.text}
            </Phrase>
          )}
        </Fragment>
      );
    })}
  </CustomText>
);
