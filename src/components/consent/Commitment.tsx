import type { ComponentType } from 'react';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { Consent, type ConsentItem, type ConsentProps } from './Consent';

interface Props extends ConsentProps {
  /** Called with the ticked items, before `showToggleButton`. */
  onPress?: (selected: ConsentItem[]) => void;
  /** Rendered in place of `text`. */
  CustomTextTemplate?: ComponentType;
}

/** Confirms that the customer has read some rules and accepts them. */
export const Commitment = ({ CustomTextTemplate, style, ...consent }: Props) => (
  <Consent {...consent} backgroundColor={Colors.shadow} style={[{ margin: SPACE_AROUND.small }, style]}>
    {CustomTextTemplate && <CustomTextTemplate />}
  </Consent>
);
