import { StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { CustomImage } from '@/components/image/CustomImage';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  imageSource?: ImageSourcePropType;
  width?: number;
  height?: number;
  emptyMessage?: string;
  description?: string;
  /** Shows a button under the texts. */
  button?: boolean;
  buttonLable?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A card that is shown while there is no data for it. */
export const EmptyWidgets = ({
  imageSource,
  width = 131,
  height = 61,
  emptyMessage,
  description,
  button = false,
  buttonLable,
  onPress,
  style,
}: Props) => (
  <View style={[Common.cardContainer, styles.card, style]}>
    {imageSource && <CustomImage source={imageSource} width={width} height={height} />}
    {!!emptyMessage && <CustomText textMessage={emptyMessage} fontSize={FontSize.xSmall} centred />}
    {!!description && (
      <CustomText textMessage={description} color={Colors.lightDark} thin fontSize={FontSize.xxSmall} centred />
    )}
    {button && (
      <Press onPress={onPress} wide>
        <CustomText {...SmallPrint} textMessage={buttonLable} />
      </Press>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: INNER_CARD_SPACE.xSmall, paddingVertical: SPACE_AROUND.medium },
});
