import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

export interface HeadingProps {
  title?: string;
  description?: string;
}

export const Heading = ({ title, description }: HeadingProps) => (
  <View style={styles.heading}>
    {!!title && <CustomText role="heading" textMessage={title} fontSize={FontSize.large} centred />}
    {!!description && <CustomText textMessage={description} thin />}
  </View>
);

/** Styles for a list that reaches the screen's edges, so that the shadow of a row isn't cut off while it is dragged. */
export function useListStyles() {
  const inset = useAppSelector((state) => state.app.bottom);
  return { style: styles.list, contentContainerStyle: [styles.rows, { paddingBottom: SPACE_AROUND.large + inset }] };
}

const styles = StyleSheet.create({
  heading: { gap: SPACE_AROUND.small, paddingBottom: SPACE_AROUND.medium },
  list: { marginHorizontal: -SPACE_AROUND.medium },
  rows: { paddingHorizontal: SPACE_AROUND.medium },
});
