/*
 * Example states keyed by caption, each a function returning an element; no avatar gets an id, so
 * they all show the fallback icon.
 */
import { Colors } from '@/theme/colors';
import { Images } from '@/theme/images';
import { Avatar } from './Avatar';
import { CustomImage } from './CustomImage';

export const states = {
  'no picture': () => <Avatar size={40} />,
  filled: () => <Avatar size={40} fillSvg svgSize={24} backgroundColor={Colors.light} />,
  'with a ring': () => <Avatar size={64} svgSize={32} borderWidth={2} borderColor={Colors.primary} />,
  'any picture': () => <CustomImage source={Images.payment} width={120} height={108} />,
};
