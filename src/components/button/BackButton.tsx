/*
 * Floats a row over the top of a page, with a back press on one side and an optional element on
 * the other. The safe area inset lies inside the press, so it moves the word or arrow below the
 * status bar and also enlarges the area that reacts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { goBack } from '@/core/navigation/navigation';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ARROW_BACK, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** An arrow in place of the word. */
  backArrow?: boolean;
  /**
   * Decides whether `editTemplate` is rendered; a template passed without it is ignored.
   */
  hasEdit?: boolean;
  /**
   * Rendered as it is, outside the back press, so it handles its own presses.
   */
  editTemplate?: ReactNode;
}

/** The back button of a page that has a picture at the top. */
export const BackButton = ({ backArrow = false, hasEdit = false, editTemplate }: Props) => (
  <View style={styles.row}>
    <Press onPress={goBack} wide aria-label="بازگشت">
      <SafeAreaView edges={['top']}>
        {backArrow ? (
          <Svg name="ArrowRight" size={ARROW_BACK} fill={Colors.light} stroke="none" />
        ) : (
          <CustomText textMessage="بازگشت" color={Colors.light} thin fontSize={FontSize.medium} />
        )}
      </SafeAreaView>
    </Press>
    {hasEdit ? editTemplate : <View />}
  </View>
);

/**
 * Absolute, so the row takes no space and the picture can begin at the very top. The `zIndex`
 * keeps it above siblings that are drawn later.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: SPACE_AROUND.medium,
    start: 0,
    end: 0,
    marginHorizontal: SPACE_AROUND.medium,
    flexDirection: 'row',
    justifyContent: 'space-between',
    zIndex: 1,
  },
});
