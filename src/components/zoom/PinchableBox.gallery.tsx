/*
 * Gallery example of `PinchableBox` in a box of fixed height.
 */
import { View } from 'react-native';
import { Images } from '@/theme/images';
import { PinchableBox } from './PinchableBox';

const source = Images.idFront;
/**
 * An image source can also be a number, which has no `uri`.
 */
const uri = typeof source === 'object' && 'uri' in source ? (source.uri ?? '') : '';

export const states = {
  picture: () => (
    <View style={{ height: 300 }}>
      <PinchableBox imageUri={uri} accessibilityLabel="کارت ملی" />
    </View>
  ),
};
