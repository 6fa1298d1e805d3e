import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { CustomImage, FormContainer, Press } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  picture?: ImageSourcePropType;
  size: number;
  onPress: () => void;
  children: ReactNode;
}

/** A card whose picture stands on its upper edge. */
export const PictureCard = ({ picture, size, onPress, children }: Props) => (
  <Press onPress={onPress} style={{ paddingTop: size / 2 }}>
    <FormContainer style={styles.card}>
      <View style={[styles.picture, { height: size, marginTop: -size / 2 - SPACE_AROUND.medium }]}>
        {picture && <CustomImage source={picture} width={size} height={size} />}
      </View>
      {children}
    </FormContainer>
  </Press>
);

const styles = StyleSheet.create({
  card: { gap: SPACE_AROUND.small },
  picture: { alignItems: 'center', marginBottom: -SPACE_AROUND.small },
});
