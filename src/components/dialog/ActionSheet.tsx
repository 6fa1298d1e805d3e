import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/divider/Divider';
import { Press } from '@/components/press/Press';
import { NewModalSheet } from '@/components/sheet/NewModalSheet';
import type { SheetHandle } from '@/components/sheet/types';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { ActionSheetProps } from './actionSheet.types';

const ROW = 56;
const TITLE = 44;

/** A sheet with a few options. */
export const ActionSheet = ({
  options,
  title,
  cancelButtonIndex,
  destructiveButtonIndex,
  functions,
  getRef,
}: ActionSheetProps) => {
  const [sheet, setSheet] = useState<SheetHandle>();
  const choose = (index: number) => {
    sheet?.dismiss();
    void functions?.[index]?.();
  };
  return (
    <NewModalSheet
      getRef={(handle) => {
        setSheet(handle);
        getRef?.({ show: handle.present });
      }}
      accessibilityLabel={title}
      indicator={false}
      snapPoints={[2 * SPACE_AROUND.medium + (title ? TITLE : 0) + options.length * ROW]}
      index={0}
    >
      <View style={styles.contents}>
        {title ? (
          <View style={styles.title}>
            <CustomText role="heading" textMessage={title} thin numberOfLines={2} />
          </View>
        ) : null}
        <View style={styles.options}>
          {options.map((option, index) => (
            <Fragment key={option}>
              {index > 0 && <Divider backgroundColor={Colors.background} left={SPACE_AROUND.medium} />}
              <Press
                final={index === destructiveButtonIndex && index !== cancelButtonIndex}
                onPress={() => choose(index)}
                style={styles.option}
              >
                <CustomText
                  textMessage={option}
                  color={index === cancelButtonIndex ? Colors.danger : Colors.dark}
                  fontSize={FontSize.xSmall}
                />
              </Press>
            </Fragment>
          ))}
        </View>
      </View>
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  contents: { padding: SPACE_AROUND.medium },
  title: { height: TITLE },
  options: { borderRadius: ROUND.medium, backgroundColor: Colors.background, overflow: 'hidden' },
  option: { height: ROW, justifyContent: 'center', paddingHorizontal: SPACE_AROUND.medium },
});
