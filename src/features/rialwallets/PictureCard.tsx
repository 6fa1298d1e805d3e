import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { CustomImage, FormContainer, Press } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  picture?: ImageSourcePropType;
  width: number;
  height: number;
  onPress: () => void;
  children: ReactNode;
}

/** A card with a picture that overlaps its upper edge. */
export const PictureCard = ({ picture, width, height, onPress, children }: Props) => (
  <Press onPress={onPress} style={{ paddingTop: height / 2 }}>
    <FormContainer style={styles.card}>
      <View style={[styles.picture, { height, marginTop: -height / 2 - SPACE_AROUND.medium }]}>
        {picture && <CustomImage source={picture} width={width} height={height} />}
      </View>
      {children}
    </FormContainer>
  </Press>
);

const styles = StyleSheet.create({
  card: { gap: SPACE_AROUND.small },
  picture: { alignItems: 'center', marginBottom: -SPACE_AROUND.small },
});
